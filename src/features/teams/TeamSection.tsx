import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/kit/buttons/TextButton';
import { XSEmptyState, type XSEmptyStateProps } from '@/kit/lists/XSEmptyState';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

interface TeamSectionProps {
  title: string;
  /** Leads to more of the same. */
  more?: { title: string; onPress: () => void };
  children: ReactNode;
}

export const TeamSection = ({ title, more, children }: TeamSectionProps) => (
  <View style={styles.section}>
    <View style={styles.title}>
      <ScreenSectionTitle withTopMargin={false} label={upperFirst(title)} />
      {more && (
        <View style={styles.more}>
          <TextButton primary small autoWidth title={upperFirst(more.title)} onPress={more.onPress} />
        </View>
      )}
    </View>
    {children}
  </View>
);

/** In place of a section's content. */
export const EmptySection = ({ text, icon }: XSEmptyStateProps) => (
  <ThemedView style={styles.empty}>
    <XSEmptyState icon={icon} text={upperFirst(text)} />
  </ThemedView>
);

const styles = StyleSheet.create({
  section: { gap: SPACING.m, width: WIDTH_WITH_PADDING },
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  more: { marginRight: -SPACING.m }, // its text ends where the content does
  empty: { borderRadius: BORDER_RADIUS.large, padding: SPACING.l },
});
