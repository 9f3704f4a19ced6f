import { StyleSheet, View } from 'react-native';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { ThemedView } from '@/kit/themed/ThemedView';
import { layout, MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const title = <ContainerSkeleton height={24} width={0.3 * layout.width} />;
const block = <ContainerSkeleton height={195} width={WIDTH_WITH_PADDING} />;

/** In place of any card sheet, until its answer is there. */
export const CardModalSkeleton = () => (
  <ThemedView style={styles.sheet}>
    <ContainerSkeleton height={330} width={layout.width} />
    <View style={styles.section}>{title}</View>
    <View style={styles.section}>
      {block}
      {title}
      {block}
    </View>
  </ThemedView>
);

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: BORDER_RADIUS.medium,
    borderTopRightRadius: BORDER_RADIUS.medium,
    gap: SPACING.l,
    height: '100%',
    overflow: 'hidden',
  },
  section: { gap: SPACING.xxl, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
