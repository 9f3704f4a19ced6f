import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

/** A titled card below the pitch. */
export const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => {
  const translate = useTranslate();
  return (
    <View style={styles.section}>
      <Title role="heading" size="small">
        {upperFirst(translate(title))}
      </Title>
      <ThemedView style={styles.card}>{children}</ThemedView>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: SPACING.m },
  card: { borderRadius: BORDER_RADIUS.medium, padding: MAIN_CONTAINER_PADDING },
});
