import { StyleSheet, View } from 'react-native';
import { DEFAULT_LUB_STRENGTH_SCALE } from '@/constants/scoreScales';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectLineupStrengthForCurrentLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import {
  getColorRefBrightFixedFromScoreScale,
  getTextColorRefOnSurfaceContainerFromScoreScale,
} from '@/theme/figureColors';
import { BORDER_RADIUS, ELEVATIONS, SPACING } from '@/theme/sizes';

const LINEUP_STRENGTH_SIZE = 54;

interface LineupStrengthComponentProps {
  /** From 0 to 100; -1 where it is not known. */
  score?: number;
  isSmall?: boolean;
}

export const getStrengthText = (score = -1) => (score > 0 ? String(Math.round(score)) : '-');

/** How strong a lineup is. */
export const LineupStrengthComponent = ({ score = -1, isSmall = false }: LineupStrengthComponentProps) => {
  const write = useWrite();
  const isKnown = score > 0;
  const text = getStrengthText(score);
  const colorRef = isKnown
    ? getTextColorRefOnSurfaceContainerFromScoreScale(score, DEFAULT_LUB_STRENGTH_SCALE)
    : 'onSurfaceVariant';
  return (
    <ThemedView
      aria-label={`${write('lineupBuilder.strength.title')}: ${text}`}
      borderColorRef={
        isKnown ? getColorRefBrightFixedFromScoreScale(score, DEFAULT_LUB_STRENGTH_SCALE) : 'surfaceContainerHighest'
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
  /** With its name before it. */
  isFooter?: boolean;
  /** Left out, it is that of the selected lineup. */
  strength?: number;
}

export const LineupStrength = ({ isFooter = true, strength }: LineupStrengthProps) => {
  const write = useWrite();
  const selected = useAppSelector(selectLineupStrengthForCurrentLineup);
  return (
    <View style={[styles.row, isFooter && styles.footer]}>
      {isFooter && (
        <Label size="small" colorRef="onSurfaceVariant">
          {`${write('lineupBuilder.strength.title')} :`}
        </Label>
      )}
      <LineupStrengthComponent isSmall score={strength ?? selected} />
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
