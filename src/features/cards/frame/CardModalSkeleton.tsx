import { StyleSheet, View } from 'react-native';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { ThemedView } from '@/kit/themed/ThemedView';
import { layout, MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const titleSkeleton = <ContainerSkeleton height={24} width={0.3 * layout.width} />;
const sectionSkeleton = <ContainerSkeleton height={195} width={WIDTH_WITH_PADDING} />;

export const CardModalSkeleton = () => (
  <ThemedView style={styles.sheet}>
    <ContainerSkeleton height={330} width={layout.width} />
    <View style={styles.section}>{titleSkeleton}</View>
    <View style={styles.section}>
      {sectionSkeleton}
      {titleSkeleton}
      {sectionSkeleton}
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
