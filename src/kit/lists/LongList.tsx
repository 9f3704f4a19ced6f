import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { FlashList } from './FlashList';

type LongListProps<Item> = Omit<FlashListProps<Item>, 'maintainVisibleContentPosition'> & {
  ref?: Ref<FlashListRef<Item>>;
};

const NO_SCROLL_ANCHORING = { disabled: true };

/**
 * `FlashList` for items that can be filtered or sorted. It keeps its scroll position, whereas a plain `FlashList` would
 * scroll along with its first visible row when that row moves.
 */
export const LongList = <Item,>(props: LongListProps<Item>) => (
  <FlashList {...props} maintainVisibleContentPosition={NO_SCROLL_ANCHORING} />
);
