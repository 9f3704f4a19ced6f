import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';

interface LabelledAverageProps {
  label?: string;
  /** Leaves more room between the parts. */
  spacious?: boolean;
  children: ReactNode;
}

/** An average's label, its badge and what stands under it. */
export const LabelledAverage = ({ label, spacious = false, children }: LabelledAverageProps) => (
  <View collapsable={false} style={[styles.column, spacious && styles.spacious]}>
    {!!label && (
      <Label size="small" colorRef="onSurfaceVariant" numberOfLines={1}>
        {label}
      </Label>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.xxs },
  spacious: { gap: SPACING.s },
});
