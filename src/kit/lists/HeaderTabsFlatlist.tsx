import { useEffect, useRef, type RefObject } from 'react';
import { StyleSheet, View, type ListRenderItem } from 'react-native';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { FlatList } from './FlatList';

export interface HeaderTabsFlatlistProps<Tab extends { name: string }> {
  data: readonly Tab[];
  renderTabs: ListRenderItem<Tab>;
  /** The tabs spread over the width, and nothing scrolls. */
  fixed?: boolean;
  /** Brings a tab to the middle, once: `scrollComplete` takes the order back. */
  scrollToTabIndex?: number;
  scrollComplete?: () => void;
}

interface ScrollFailure {
  index: number;
  averageItemLength: number;
}

/** For a list that does not know yet where an item lies: goes about there, and asks again. */
export const retryOnScrollToIndexFailed = <Item,>(
  { index, averageItemLength }: ScrollFailure,
  list: RefObject<FlatList<Item> | null>,
) => {
  if (index === -1) return;
  list.current?.scrollToOffset({ offset: averageItemLength * index, animated: true });
  setTimeout(() => list.current?.scrollToIndex({ index, animated: true }), 100);
};

export const HeaderTabsFlatlist = <Tab extends { name: string }>({
  data,
  renderTabs,
  fixed = false,
  scrollToTabIndex = -1,
  scrollComplete,
}: HeaderTabsFlatlistProps<Tab>) => {
  const list = useRef<FlatList<Tab>>(null);
  useEffect(() => {
    if (scrollToTabIndex < 0) return;
    list.current?.scrollToIndex({ index: scrollToTabIndex, animated: true, viewPosition: 0.5 });
    scrollComplete?.();
  }, [scrollToTabIndex, scrollComplete]);
  return (
    <View style={headerTabsFlatlistStyles.tabsContainer}>
      <FlatList
        ref={list}
        role="tablist"
        data={data}
        renderItem={renderTabs}
        keyExtractor={({ name }) => name}
        horizontal
        scrollEnabled={!fixed}
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        ItemSeparatorComponent={fixed ? null : Separator}
        onScrollToIndexFailed={(failure) => retryOnScrollToIndexFailed(failure, list)}
        contentContainerStyle={fixed ? headerTabsFlatlistStyles.fixedContainer : headerTabsFlatlistStyles.listContainer}
      />
    </View>
  );
};

const Separator = () => <View style={headerTabsFlatlistStyles.horizontalSeparator} />;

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
