import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** A titled card below the pitch. */
export const MatchSection = ({ title, children }: { title: TextKey; children: ReactNode }) => {
  const t = useT();
  return (
    <View style={styles.section}>
      <Title role="heading" size="small">
        {t(title)}
      </Title>
      <ThemedView style={styles.card}>{children}</ThemedView>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: SPACING.m, marginBottom: SPACING.xl, marginHorizontal: MAIN_CONTAINER_PADDING },
  card: { borderRadius: BORDER_RADIUS.medium, padding: MAIN_CONTAINER_PADDING },
});
