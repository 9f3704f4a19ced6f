import { FlashList as PlainList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useRef, type Ref } from 'react';
import './lateRows';
import { listStyles } from './listStyles';
import { Row, RowNet } from './RowNet';

/** The library's list, in which an odd record costs no more than its row, and a press counts while the keyboard is up. */
export const FlashList = <Item,>({ renderItem, ...rest }: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => {
  const { keyExtractor } = rest;
  const isHeld = useRef(false);
  const letGo = () => void (isHeld.current = false);
  return (
    <PlainList
      keyboardShouldPersistTaps="handled"
      onTouchStart={() => void (isHeld.current = true)}
      onTouchEnd={letGo}
      onTouchCancel={letGo}
      onScrollBeginDrag={letGo} // it presses nothing any more
      {...rest}
      contentContainerStyle={[rest.refreshControl && listStyles.pullable, rest.contentContainerStyle]}
      renderItem={(info) => (
        <RowNet item={info.item} id={keyExtractor?.(info.item, info.index)} isHeld={isHeld}>
          <Row render={renderItem} info={info} />
        </RowNet>
      )}
    />
  );
};
