import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface SettingCardProps {
  title?: string;
  description?: string;
  children: ReactNode;
}

/** Card for one or more related settings. */
export const SettingCard = ({ title, description, children }: SettingCardProps) => (
  <ThemedView style={styles.card}>
    {!!title && (
      <Label role="heading" size="large">
        {title}
      </Label>
    )}
    {!!description && <Body colorRef="onSurfaceVariant">{description}</Body>}
    {children}
  </ThemedView>
);

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.large, gap: SPACING.s, padding: SPACING.l },
});
