import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/scales';

export interface ScarcityCountsProps {
  counts: readonly { scarcity: UppercaseScarcities; count: number }[];
}

/** How many cards there are of each scarcity; those without a card are left out. */
export const ScarcityCounts = ({ counts }: ScarcityCountsProps) => {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      {counts.map(
        ({ scarcity, count }) =>
          count > 0 && (
            <View
              key={scarcity}
              accessible
              role="img"
              aria-label={`${count} ${translate(`scarcities.${scarcity}`)}`}
              style={styles.scarcity}
            >
              <VexaloCardIcon scarcity={scarcity} />
              <Label size="large" colorRef="onSurfaceVariant">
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
  scarcity: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
