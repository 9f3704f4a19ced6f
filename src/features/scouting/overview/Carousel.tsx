import { useEffect, useRef, useState } from 'react';
import type { ListRenderItem } from 'react-native';
import { useFlatListViewRef } from '@/hooks/useFlatListViewRef';
import { FlatList } from '@/kit/lists/FlatList';
import { layout } from '@/theme/sizes';

interface CarouselProps<Page> {
  data: readonly Page[];
  keyExtractor: (page: Page, index: number) => string;
  renderItem: ListRenderItem<Page>;
  /** Where it stands. */
  index: number;
  /** Must not depend on what changes. */
  onPageShown: (index: number) => void;
}

/** Pages as wide as the screen, that one swipes through. It follows its index, and tells of its own moves. */
export const Carousel = <Page,>({ data, keyExtractor, renderItem, index, onPageShown }: CarouselProps<Page>) => {
  const list = useRef<FlatList<Page>>(null);
  const [start] = useState(Math.min(index, data.length - 1));
  const shown = useRef(start);
  /** While it moves there by itself, the pages that it passes don't count. */
  const target = useRef<number>(undefined);
  const [onViewableItemsChanged, viewabilityConfig] = useFlatListViewRef((page) => {
    shown.current = page;
    if (target.current !== undefined && target.current !== page) return;
    target.current = undefined;
    onPageShown(page);
  });
  useEffect(() => {
    if (index === (target.current ?? shown.current) || index < 0 || index >= data.length) return;
    target.current = index === shown.current ? undefined : index; // back to where it was it passes none
    list.current?.scrollToIndex({ index, animated: true });
  }, [data.length, index]);
  return (
    <FlatList
      ref={list}
      data={data}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      getItemLayout={(_, place) => ({ length: layout.width, offset: layout.width * place, index: place })}
      initialScrollIndex={start}
      // The others follow one by one: at once, all pages together would hold up the whole screen.
      initialNumToRender={1}
      maxToRenderPerBatch={1}
      onViewableItemsChanged={onViewableItemsChanged}
      viewabilityConfig={viewabilityConfig}
      onScrollBeginDrag={() => {
        if (target.current === undefined) return;
        target.current = undefined;
        onPageShown(shown.current);
      }}
      horizontal
      pagingEnabled
      decelerationRate="fast"
      bounces={false}
      showsHorizontalScrollIndicator={false}
    />
  );
};
