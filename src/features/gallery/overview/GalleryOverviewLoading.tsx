import { StyleSheet, View } from 'react-native';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { QUICK_ACCESS_ITEM_SIZE } from './QuickAccess';
import { SettingsButton } from './SettingsButton';

/** Skeleton of the biography, the quick access tiles and the breakdown. */
export const GalleryOverviewLoading = () => (
  <View style={styles.column}>
    <ContainerSkeleton height={137} width={WIDTH_WITH_PADDING} />
    <View style={styles.settings}>
      <SettingsButton />
    </View>
    <TextSkeleton height={23} maxWidth={60} />
    <View style={styles.tiles}>
      {[1, 2, 3].map((tile) => (
        <ContainerSkeleton key={tile} height={QUICK_ACCESS_ITEM_SIZE} width={QUICK_ACCESS_ITEM_SIZE} />
      ))}
    </View>
    <TextSkeleton height={23} maxWidth={100} />
    <ContainerSkeleton height={351} width={WIDTH_WITH_PADDING} />
  </View>
);

const styles = StyleSheet.create({
  column: { gap: SPACING.m },
  settings: { position: 'absolute', right: SPACING.m, top: SPACING.m },
  tiles: { flexDirection: 'row', gap: SPACING.s, overflow: 'hidden' },
});
