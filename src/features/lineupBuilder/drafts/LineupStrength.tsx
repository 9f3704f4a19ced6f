import { StyleSheet, View } from 'react-native';
import { DEFAULT_LUB_STRENGTH_SCALE } from '@/constants/scoreScales';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectLineupStrengthForCurrentLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, ELEVATIONS, SPACING } from '@/theme/sizes';
import {
  getColorRefBrightFixedFromScoreScale,
  getTextColorRefOnSurfaceContainerFromScoreScale,
} from '@/theme/statColors';

const LINEUP_STRENGTH_SIZE = 54;

interface LineupStrengthComponentProps {
  /** The lineup's strength from 0 to 100, or -1 if unknown. */
  score?: number;
  isSmall?: boolean;
}

export const getStrengthText = (score = -1) => (score > 0 ? String(Math.round(score)) : '-');

/** A lineup's strength inside a colored ring. */
export const LineupStrengthComponent = ({ score = -1, isSmall = false }: LineupStrengthComponentProps) => {
  const t = useT();
  const hasScore = score > 0;
  const text = getStrengthText(score);
  const colorRef = hasScore
    ? getTextColorRefOnSurfaceContainerFromScoreScale(score, DEFAULT_LUB_STRENGTH_SCALE)
    : 'onSurfaceVariant';
  return (
    <ThemedView
      aria-label={`${t('lineupBuilder.strength.title')}: ${text}`}
      borderColorRef={
        hasScore ? getColorRefBrightFixedFromScoreScale(score, DEFAULT_LUB_STRENGTH_SCALE) : 'surfaceContainerHighest'
      }
      style={[styles.ring, isSmall && styles.small]}
    >
      {isSmall ? (
        <Label size="small" colorRef={colorRef}>
          {text}
        </Label>
      ) : (
        <Title colorRef={colorRef}>{text}</Title>
      )}
    </ThemedView>
  );
};

interface LineupStrengthProps {
  /** Whether to show a label before the value. */
  isFooter?: boolean;
  /** Defaults to the strength of the selected lineup. */
  strength?: number;
}

export const LineupStrength = ({ isFooter = true, strength }: LineupStrengthProps) => {
  const t = useT();
  const selectedStrength = useAppSelector(selectLineupStrengthForCurrentLineup);
  return (
    <View style={[styles.row, isFooter && styles.footer]}>
      {isFooter && (
        <Label size="small" colorRef="onSurfaceVariant">
          {`${t('lineupBuilder.strength.title')} :`}
        </Label>
      )}
      <LineupStrengthComponent isSmall score={strength ?? selectedStrength} />
    </View>
  );
};

const styles = StyleSheet.create({
  ring: {
    ...ELEVATIONS.small,
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: 7,
    height: LINEUP_STRENGTH_SIZE,
    justifyContent: 'center',
    width: LINEUP_STRENGTH_SIZE,
  },
  small: { borderWidth: 2, height: 24, width: 24 },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, justifyContent: 'center' },
  footer: { marginTop: SPACING.m },
});
