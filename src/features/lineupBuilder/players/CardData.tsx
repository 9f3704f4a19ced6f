import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { useDisplayableBonus } from '@/hooks/useDisplayableBonus';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { selectHighlighPowerAdjusted } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { isSmallDevice, SPACING } from '@/theme/sizes';

export interface CardDataProps {
  scarcity: string;
  /** Number of cards with the same player and scarcity that the row represents. Omitted if there is only one. */
  duplicates?: number;
  /** Score multiplier as text, such as "1.05". */
  power?: string;
  withLeftMargin?: boolean;
}

/**
 * A card's scarcity, number of copies, and bonus. Must be narrow, because the player's position needs the rest of the
 * row.
 */
export const CardData = ({ scarcity, duplicates, power, withLeftMargin = false }: CardDataProps) => {
  const isPowerHighlighted = useAppSelector(selectHighlighPowerAdjusted);
  const bonus = useDisplayableBonus(power);
  return (
    <View style={[styles.row, withLeftMargin && styles.indented]}>
      <VexaloCardIcon small scarcity={scarcity} />
      <View style={[styles.row, styles.figures]}>
        {!!duplicates && (
          <>
            <Label size="small" colorRef="onSurfaceVariant">
              {`x${duplicates}`}
            </Label>
            {!isSmallDevice && <Divider colorRef="transparentInverseSurfaceLow" height={SPACING.m} />}
          </>
        )}
        {!!power && (
          <Label size="small" colorRef={isPowerHighlighted ? 'primary' : 'onSurfaceVariant'}>
            {bonus}
          </Label>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxxs },
  figures: { gap: SPACING.xxs },
  indented: { marginLeft: SPACING.xxxs },
});
