import { StyleSheet, View } from 'react-native';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';

const SKELETON_HEIGHTS = { identity: 226, prices: 256, game: 80 };

export const OverallViewLoading = () => (
  <View style={styles.column}>
    <ContainerSkeleton height={SKELETON_HEIGHTS.identity} width={WIDTH_WITH_PADDING} />
    <View />
    <TextSkeleton height={25} maxWidth={100} />
    <ContainerSkeleton height={SKELETON_HEIGHTS.prices} width={WIDTH_WITH_PADDING} />
    <View />
    <TextSkeleton height={25} maxWidth={100} />
    <ContainerSkeleton height={SKELETON_HEIGHTS.game} width={WIDTH_WITH_PADDING} />
  </View>
);

const styles = StyleSheet.create({ column: { gap: SPACING.m } });
