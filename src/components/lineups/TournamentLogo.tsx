import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { isIos } from '@/platform/operatingSystem';
import { BORDER_RADIUS } from '@/theme/sizes';
import { tournamentsIcons, type TournamentIcon } from './tournamentsIcons';

export interface TournamentLogoProps {
  logoUrl?: string | null;
  sport: Sports;
}

const LENGTH = 25;

export const DrawnLogo = ({ colorRef, mark, isPro }: TournamentIcon) => (
  <ThemedView
    backgroundColorRef={colorRef}
    borderColorRef="graphicPodiumFirstFirst67"
    style={[styles.drawn, isPro && styles.pro]}
  >
    {'icon' in mark ? (
      <Icon name={mark.icon} width={15} colorRef="white" />
    ) : (
      <Label size={mark.code.length > 2 ? 'extraSmall' : 'small'} colorRef="white">
        {mark.code}
      </Label>
    )}
  </ThemedView>
);

/** The file's name, without its folder and ending. */
const getName = (url: string) => url.slice(url.lastIndexOf('/') + 1, -4);

/** The logo of a competition. iPhones draw those of football themselves. */
export const TournamentLogo = ({ logoUrl, sport }: TournamentLogoProps) => {
  const drawn = isIos && sport === Sports.VexaloFootball ? tournamentsIcons.get(getName(logoUrl ?? '')) : undefined;
  if (drawn) return <DrawnLogo {...drawn} />;
  return logoUrl ? (
    <Image source={logoUrl} recyclingKey={logoUrl} contentFit="contain" style={styles.logo} />
  ) : (
    <View style={styles.logo} />
  );
};

const styles = StyleSheet.create({
  logo: { height: LENGTH, width: LENGTH },
  drawn: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    height: LENGTH,
    justifyContent: 'center',
    width: LENGTH,
  },
  pro: { borderWidth: 1.5 },
});
