import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';

interface LabeledAverageProps {
  label?: string;
  /** Increases the space between the label and the content. */
  spacious?: boolean;
  children: ReactNode;
}

/** A player's average with a label above it. The children are the badge and, optionally, the bar below it. */
export const LabeledAverage = ({ label, spacious = false, children }: LabeledAverageProps) => (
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
