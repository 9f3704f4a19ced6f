import { FlashList as ShopifyFlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useRef, type Ref } from 'react';
import { isHorizontalDrag, isVerticalDrag } from './drags';
import './patchFlashList';
import { listStyles } from './listStyles';
import { RowRenderer, RowErrorBoundary } from './RowErrorBoundary';

/** `FlashList` that keeps working if a row throws, and whose rows can be tapped while the keyboard is open. */
export const FlashList = <Item,>({ renderItem, ...rest }: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => {
  const { keyExtractor } = rest;
  const isTouched = useRef(false);
  const endTouch = () => void (isTouched.current = false);
  return (
    <ShopifyFlashList
      keyboardShouldPersistTaps="handled"
      onMoveShouldSetResponderCapture={rest.horizontal ? isHorizontalDrag : isVerticalDrag}
      onTouchStart={() => void (isTouched.current = true)}
      onTouchEnd={endTouch}
      onTouchCancel={endTouch}
      onScrollBeginDrag={endTouch} // a touch that turns into a scroll can't press a row anymore
      {...rest}
      contentContainerStyle={[rest.refreshControl && listStyles.pullable, rest.contentContainerStyle]}
      renderItem={(info) => (
        <RowErrorBoundary item={info.item} id={keyExtractor?.(info.item, info.index)} isTouched={isTouched}>
          <RowRenderer render={renderItem} info={info} />
        </RowErrorBoundary>
      )}
    />
  );
};
