import { useEffect, useRef, useState } from 'react';
import type { ListRenderItem } from 'react-native';
import { useFlatListViewRef } from '@/hooks/useFlatListViewRef';
import { FlatList } from '@/kit/lists/FlatList';
import { layout } from '@/theme/sizes';

interface CarouselProps<Page> {
  data: readonly Page[];
  keyExtractor: (page: Page, index: number) => string;
  renderItem: ListRenderItem<Page>;
  /** Index of the page to show. */
  index: number;
  /** Must not use values that change, because the list keeps calling the function from the first render. */
  onPageShown: (index: number) => void;
}

/** Pages that fill the width of the screen. Scrolls to `index` when it changes, and reports which page is shown. */
export const Carousel = <Page,>({ data, keyExtractor, renderItem, index, onPageShown }: CarouselProps<Page>) => {
  const listRef = useRef<FlatList<Page>>(null);
  const [initialIndex] = useState(Math.min(index, data.length - 1));
  const visibleIndex = useRef(initialIndex);
  /** Index of the page to which the carousel is scrolling automatically. The pages in between aren't reported. */
  const targetIndex = useRef<number>(undefined);
  const [onViewableItemsChanged, viewabilityConfig] = useFlatListViewRef((page) => {
    visibleIndex.current = page;
    if (targetIndex.current !== undefined && targetIndex.current !== page) return;
    targetIndex.current = undefined;
    onPageShown(page);
  });
  useEffect(() => {
    if (index === (targetIndex.current ?? visibleIndex.current) || index < 0 || index >= data.length) return;
    // The list doesn't report a page that is already visible, so there is no target to wait for.
    targetIndex.current = index === visibleIndex.current ? undefined : index;
    listRef.current?.scrollToIndex({ index, animated: true });
  }, [data.length, index]);
  return (
    <FlatList
      ref={listRef}
      data={data}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      getItemLayout={(_, pageIndex) => ({ length: layout.width, offset: layout.width * pageIndex, index: pageIndex })}
      initialScrollIndex={initialIndex}
      // Renders the other pages one by one, because rendering all of them at once would block the screen.
      initialNumToRender={1}
      maxToRenderPerBatch={1}
      onViewableItemsChanged={onViewableItemsChanged}
      viewabilityConfig={viewabilityConfig}
      onScrollBeginDrag={() => {
        if (targetIndex.current === undefined) return;
        targetIndex.current = undefined;
        onPageShown(visibleIndex.current);
      }}
      horizontal
      pagingEnabled
      decelerationRate="fast"
      bounces={false}
      showsHorizontalScrollIndicator={false}
    />
  );
};
