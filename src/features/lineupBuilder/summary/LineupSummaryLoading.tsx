import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import { LogoColors, QBLoading } from '@/kit/icons/QBLoading';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Shown until the projections for a basketball or baseball lineup have loaded. */
export const LineupSummaryLoading = () => (
  <ThemedView backgroundColorRef="surfaceContainer" style={styles.box}>
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.circle}>
      <QBLoading color={LogoColors.green} />
    </ThemedView>
    <Label size="large" style={styles.text}>
      {useT()('lineupBuilder.summary.loading')}
    </Label>
  </ThemedView>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    gap: SPACING.m,
    height: 220,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xl,
  },
  circle: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 110,
    justifyContent: 'center',
    width: 110,
  },
  text: { textAlign: 'center' },
});
