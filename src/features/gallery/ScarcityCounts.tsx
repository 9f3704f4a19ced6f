import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';

export interface ScarcityCountsProps {
  counts: readonly { scarcity: UppercaseScarcities; count: number }[];
  /** Makes the icons, text and gaps smaller, for use in small cards. */
  small?: boolean;
}

/** Shows a count for each scarcity, such as the number of cards. Counts of 0 are omitted. */
export const ScarcityCounts = ({ counts, small = false }: ScarcityCountsProps) => {
  const translate = useTranslate();
  return (
    <View style={[styles.row, small && styles.smallRow]}>
      {counts.map(
        ({ scarcity, count }) =>
          count > 0 && (
            <View
              key={scarcity}
              accessible
              role="img"
              aria-label={`${count} ${translate(`scarcities.${scarcity}`)}`}
              style={[styles.scarcity, small && styles.smallScarcity]}
            >
              <VexaloCardIcon small={small} scarcity={scarcity} />
              <Label size={small ? 'small' : 'large'} colorRef="onSurfaceVariant">
                {count}
              </Label>
            </View>
          ),
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m, justifyContent: 'center' },
  smallRow: { columnGap: SPACING.xxs, flexWrap: 'wrap', justifyContent: 'flex-start', rowGap: 0 },
  scarcity: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  smallScarcity: { gap: SPACING.xxxs },
});
