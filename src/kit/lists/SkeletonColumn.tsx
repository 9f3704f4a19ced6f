import { StyleSheet, View } from 'react-native';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { ContainerSkeleton } from './ContainerSkeleton';

interface SkeletonColumnProps {
  count: number;
  /** Height of each item. */
  height: number;
  gap?: number;
}

/** Placeholder for a list while it loads. */
export const SkeletonColumn = ({ count, height, gap = SPACING.s }: SkeletonColumnProps) => (
  <View style={[styles.column, { gap }]}>
    {Array.from({ length: count }, (_, index) => (
      <ContainerSkeleton key={index} width={WIDTH_WITH_PADDING} height={height} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
