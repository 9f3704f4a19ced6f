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

const LOGO_SIZE = 25;

export const BuiltInLogo = ({ colorRef, mark, isPro }: TournamentIcon) => (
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

/** Returns the file name at the end of a URL, without its three-letter extension. */
const getLogoFileName = (url: string) => url.slice(url.lastIndexOf('/') + 1, -4);

/** The logo of a competition. On iOS, known football competitions have a built-in logo. */
export const TournamentLogo = ({ logoUrl, sport }: TournamentLogoProps) => {
  const icon =
    isIos && sport === Sports.VexaloFootball ? tournamentsIcons.get(getLogoFileName(logoUrl ?? '')) : undefined;
  if (icon) return <BuiltInLogo {...icon} />;
  return logoUrl ? (
    <Image source={logoUrl} recyclingKey={logoUrl} contentFit="contain" style={styles.logo} />
  ) : (
    <View style={styles.logo} />
  );
};

const styles = StyleSheet.create({
  logo: { height: LOGO_SIZE, width: LOGO_SIZE },
  drawn: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    height: LOGO_SIZE,
    justifyContent: 'center',
    width: LOGO_SIZE,
  },
  pro: { borderWidth: 1.5 },
});
