import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getLastSubstitution, type Substitution } from '@/utils/substitutions';

interface SubstitutionStyle {
  /** The size of the icon. */
  width: number;
  height: number;
  color: string;
  path: string;
  background: ColorRef;
  border: ColorRef;
  text: ColorRef;
}

const SUBSTITUTION_STYLES: Record<Substitution['kind'], SubstitutionStyle> = {
  on: {
    width: 5,
    height: 4,
    color: '#0A1F12',
    path: 'M2.1.3q.4-.5.8 0l2 2.9q.3.8-.5.8H.6q-.8 0-.5-.8z',
    background: 'qualityScaleVeryGoodQualityContainerBrightFixed',
    border: 'qualityScaleVeryGoodQualityContainerDimFixed',
    text: 'qualityScaleVeryGoodOnBrightQualityContainer',
  },
  off: {
    width: 6,
    height: 4,
    color: '#421000',
    path: 'M3.4 3.7q-.4.5-.8 0L.2.8Q-.1 0 .7 0h4.6q.8 0 .5.8z',
    background: 'qualityScaleVeryBadQualityContainerBrightFixed',
    border: 'qualityScaleVeryBadQualityContainerDimFixed',
    text: 'qualityScaleVeryBadOnBrightQualityContainer',
  },
  injured: {
    width: 5,
    height: 6,
    color: '#FFFFFF',
    path: 'M1.8 1.2q0-.7.7-.7t.7.7v1.1h1.1q.7 0 .7.7t-.7.7H3.2v1.1q0 .7-.7.7t-.7-.7V3.7H.7Q0 3.7 0 3t.7-.7h1.1z',
    background: 'live40',
    border: 'qualityScaleTerribleQualityContainerDimFixed',
    text: 'white',
  },
};

/** A badge on the corner of a player's picture, with the type and the minute of their substitution. */
export const SubTime = ({ stats }: { stats: FootballPlayerStatsByGameRecord }) => {
  const translate = useTranslate();
  const substitution = getLastSubstitution(stats);
  if (!substitution) return null;
  const { width, height, color, path, background, border, text } = SUBSTITUTION_STYLES[substitution.kind];
  return (
    <ThemedView backgroundColorRef={background} borderColorRef={border} style={styles.pill}>
      <SpokenLabel text={translate(`app.events.${substitution.kind}`)}>
        <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
          <Path d={path} fill={color} />
        </Svg>
      </SpokenLabel>
      {!!substitution.minute && (
        <Label size="small" colorRef={text} style={styles.minute}>
          {`${Math.floor(substitution.minute)}′`}
        </Label>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: 1,
    flexDirection: 'row',
    gap: SPACING.xxxs,
    height: SMALL_ICON_WIDTH,
    justifyContent: 'center',
    minWidth: SMALL_ICON_WIDTH,
    paddingHorizontal: 3,
    position: 'absolute',
    right: -SMALL_ICON_WIDTH / 2,
    top: -2,
    zIndex: 100,
  },
  minute: { lineHeight: 12 },
});
