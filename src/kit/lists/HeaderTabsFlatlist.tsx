import { useEffect, useRef, type RefObject } from 'react';
import { StyleSheet, View, type ListRenderItem } from 'react-native';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { FlatList } from './FlatList';

export interface HeaderTabsFlatlistProps<Tab extends { name: string }> {
  data: readonly Tab[];
  renderTabs: ListRenderItem<Tab>;
  /** Spreads the tabs over the whole width, without scrolling. */
  fixed?: boolean;
  /** Index of the tab to scroll to the center, or -1 to keep the scroll position. */
  scrollToTabIndex?: number;
  scrollComplete?: () => void;
}

interface ScrollToIndexFailure {
  index: number;
  averageItemLength: number;
}

/**
 * Handles a failed `scrollToIndex` to an item that hasn't been measured yet. Scrolls to the item's estimated position,
 * then to the item itself.
 */
export const retryOnScrollToIndexFailed = <Item,>(
  { index, averageItemLength }: ScrollToIndexFailure,
  listRef: RefObject<FlatList<Item> | null>,
) => {
  if (index === -1) return;
  listRef.current?.scrollToOffset({ offset: averageItemLength * index, animated: true });
  setTimeout(() => listRef.current?.scrollToIndex({ index, animated: true }), 100);
};

export const HeaderTabsFlatlist = <Tab extends { name: string }>({
  data,
  renderTabs,
  fixed = false,
  scrollToTabIndex = -1,
  scrollComplete,
}: HeaderTabsFlatlistProps<Tab>) => {
  const listRef = useRef<FlatList<Tab>>(null);
  useEffect(() => {
    if (scrollToTabIndex < 0) return;
    listRef.current?.scrollToIndex({ index: scrollToTabIndex, animated: true, viewPosition: 0.5 });
    scrollComplete?.();
  }, [scrollToTabIndex, scrollComplete]);
  return (
    <View style={headerTabsFlatlistStyles.tabsContainer}>
      <FlatList
        ref={listRef}
        role="tablist"
        data={data}
        renderItem={renderTabs}
        keyExtractor={({ name }) => name}
        horizontal
        scrollEnabled={!fixed}
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        ItemSeparatorComponent={fixed ? null : TabSeparator}
        onScrollToIndexFailed={(failure) => retryOnScrollToIndexFailed(failure, listRef)}
        contentContainerStyle={fixed ? headerTabsFlatlistStyles.fixedContainer : headerTabsFlatlistStyles.listContainer}
      />
    </View>
  );
};

const TabSeparator = () => <View style={headerTabsFlatlistStyles.horizontalSeparator} />;

export const headerTabsFlatlistStyles = StyleSheet.create({
  tabsContainer: { flexDirection: 'row', justifyContent: 'center' },
  listContainer: { alignItems: 'center', paddingHorizontal: MAIN_CONTAINER_PADDING },
  fixedContainer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    width: '100%',
  },
  horizontalSeparator: { width: SPACING.xl },
});
