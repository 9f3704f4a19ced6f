import { StyleSheet, View } from 'react-native';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { ContainerSkeleton } from './ContainerSkeleton';

interface SkeletonColumnProps {
  count: number;
  /** Of each card. */
  height: number;
  gap?: number;
}

/** In place of a list of cards that is still on its way. */
export const SkeletonColumn = ({ count, height, gap = SPACING.s }: SkeletonColumnProps) => (
  <View style={[styles.column, { gap }]}>
    {Array.from({ length: count }, (_, i) => (
      <ContainerSkeleton key={i} width={WIDTH_WITH_PADDING} height={height} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
