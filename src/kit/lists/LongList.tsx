import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { FlashList } from './FlashList';

type LongListProps<Item> = Omit<FlashListProps<Item>, 'maintainVisibleContentPosition'> & {
  ref?: Ref<FlashListRef<Item>>;
};

const NOT_KEPT = { disabled: true };

/** `FlashList` for rows that filters or an order replace: by itself it would follow its first row to wherever that goes. */
export const LongList = <Item,>(props: LongListProps<Item>) => (
  <FlashList {...props} maintainVisibleContentPosition={NOT_KEPT} />
);
