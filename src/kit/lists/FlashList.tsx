import { FlashList as PlainList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import './lateRows';
import { listStyles } from './listStyles';
import { Row, RowNet } from './RowNet';

/** The library's list, in which an odd record costs no more than its row, and a press counts while the keyboard is up. */
export const FlashList = <Item,>({ renderItem, ...rest }: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <PlainList
    keyboardShouldPersistTaps="handled"
    {...rest}
    contentContainerStyle={[rest.refreshControl && listStyles.pullable, rest.contentContainerStyle]}
    renderItem={(info) => (
      <RowNet item={info.item}>
        <Row render={renderItem} info={info} />
      </RowNet>
    )}
  />
);
