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
  /** Button next to the title, such as "View all". */
  titleButton?: { title: string; onPress: () => void };
  children: ReactNode;
}

export const TeamSection = ({ title, titleButton, children }: TeamSectionProps) => (
  <View style={styles.section}>
    <View style={styles.title}>
      <ScreenSectionTitle withTopMargin={false} label={upperFirst(title)} />
      {titleButton && (
        <View style={styles.titleButton}>
          <TextButton primary small autoWidth title={upperFirst(titleButton.title)} onPress={titleButton.onPress} />
        </View>
      )}
    </View>
    {children}
  </View>
);

/** Message that replaces a section's content if there is no data. */
export const EmptySection = ({ text, icon }: XSEmptyStateProps) => (
  <ThemedView style={styles.empty}>
    <XSEmptyState icon={icon} text={upperFirst(text)} />
  </ThemedView>
);

const styles = StyleSheet.create({
  section: { gap: SPACING.m, width: WIDTH_WITH_PADDING },
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  titleButton: { marginRight: -SPACING.m }, // aligns the button's text with the edge of the content
  empty: { borderRadius: BORDER_RADIUS.large, padding: SPACING.l },
});
