import { Path } from 'react-native-svg';
import { UnknownPlayer } from '@/components/cards/UnknownPlayer';
import { Sports } from '@/constants/sports';
import { useThemeColor } from '@/hooks/useThemeColor';
import { SvgIcon } from '@/kit/icons/SvgIcon';
import type { ColorRef } from '@/theme/themeColors';

const HEAD_PATH = 'M20 7c3.6 0 6.5 3.4 6.5 7.5S23.6 22 20 22s-6.5-3.4-6.5-7.5S16.4 7 20 7z';
/** A football player, with a gap between neck and collar. */
const FOOTBALL_PLAYER_PATH =
  HEAD_PATH +
  'M16.5 23.2a9 9 0 0 0 7 0v2l-3.5 4.3-3.5-4.3z' +
  'M5 40v-1.6c0-6.6 3.9-10.9 10-12.2l5 6.2 5-6.2c6.1 1.3 10 5.6 10 12.2V40z';
/** A basketball player with a headband. */
const BASKETBALL_PLAYER_PATH =
  'M15.2 9.4a6.5 7.5 0 0 1 9.6 0z' +
  'M14.2 10.2h11.6l.6 2.4H13.6z' +
  'M13.6 13.4h12.8a6.5 7.5 0 1 1-12.8 0z' +
  'M16.5 23.2a9 9 0 0 0 7 0v3c0 2.3-1.5 3.9-3.5 3.9s-3.5-1.6-3.5-3.9z' +
  'M5 40v-1.6c0-6.2 3.4-10.3 8.8-11.9.6 3.4 3 5.7 6.2 5.7s5.6-2.3 6.2-5.7c5.4 1.6 8.8 5.7 8.8 11.9V40z';
/** A baseball player with a cap. */
const BASEBALL_PLAYER_PATH =
  'M13.3 12.4a6.7 6.7 0 0 1 13.4 0l4.8 1.2a.7.7 0 0 1-.2 1.4H13.9a.7.7 0 0 1-.7-.7z' +
  'M13.5 15.9h13c-.3 3.5-3.1 6.1-6.5 6.1s-6.2-2.6-6.5-6.1z' +
  'M16.5 23.2a9 9 0 0 0 7 0v2.4c0 1.6-1.5 2.9-3.5 2.9s-3.5-1.3-3.5-2.9z' +
  'M5 40v-1.6c0-6.6 3.9-10.9 10-12.2.8 2.2 2.3 3.6 4.5 3.8V40zM35 40v-1.6c0-6.6-3.9-10.9-10-12.2-.8 2.2-2.3 3.6-4.5 3.8V40z';

export interface UnknownPlayerAvatarProps {
  size: number;
  /** Without a sport, a neutral silhouette is shown, which also suits managers. */
  sport?: Sports;
  /** The color of the football player's silhouette. The other silhouettes have a fixed color. */
  colorRef?: ColorRef;
}

/** The placeholder for a missing picture or an empty place in a lineup. */
export const UnknownPlayerAvatar = ({ size, sport, colorRef = 'outline' }: UnknownPlayerAvatarProps) => {
  const color = useThemeColor(sport === Sports.VexaloFootball ? colorRef : 'outline');
  const paths: Partial<Record<Sports, string>> = {
    [Sports.VexaloFootball]: FOOTBALL_PLAYER_PATH,
    [Sports.VexaloBasketball]: BASKETBALL_PLAYER_PATH,
    [Sports.VexaloBaseball]: BASEBALL_PLAYER_PATH,
  };
  const path = sport && paths[sport];
  if (!path) return <UnknownPlayer width={size} />;
  return (
    <SvgIcon size={40} width={size}>
      <Path d={path} fill={color} />
    </SvgIcon>
  );
};
