import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { LongList } from '@/kit/lists/LongList';
import { BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS, BOTTOM_SHEET_MAX_HEIGHT, WIDTH_WITH_PADDING } from '@/theme/sizes';
import { BottomSheetFooter } from './BottomSheetFooter';
import { useLockedScrollEvents } from './useLockedScrollEvents';
import { useVisiblePageEffect } from './useVisiblePageEffect';

interface SheetListProps<Item> extends Pick<
  FlashListProps<Item>,
  'data' | 'getItemType' | 'keyExtractor' | 'ListEmptyComponent' | 'ListHeaderComponent' | 'onEndReached' | 'renderItem'
> {
  ref?: Ref<FlashListRef<Item>>;
  /** Shown below the rows. */
  end?: ReactNode;
  /** Adds margins and round corners, as for `BottomSheetEmbeddedList`. */
  embedded?: boolean;
}

/**
 * Long list for a sheet with a fixed height. In a sheet that adapts to its content, all rows would be rendered at once.
 */
export const SheetList = <Item,>({ end, embedded = false, ...listProps }: SheetListProps<Item>) => (
  <View style={[styles.window, embedded && styles.embedded]}>
    <LongList
      {...listProps}
      renderScrollComponent={useBottomSheetScrollableCreator({
        focusHook: useVisiblePageEffect,
        scrollEventsHandlersHook: useLockedScrollEvents,
        enableFooterMarginAdjustment: true,
      })}
      bounces={false}
      ListFooterComponent={
        <>
          {end}
          <BottomSheetFooter />
        </>
      }
    />
  </View>
);

const styles = StyleSheet.create({
  // Limits the height of the list. The sheet's height is unknown during the first layout, so a list without a limit
  // would render every row.
  window: { flex: 1, maxHeight: BOTTOM_SHEET_MAX_HEIGHT },
  embedded: {
    alignSelf: 'center',
    borderRadius: BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS,
    overflow: 'hidden',
    width: WIDTH_WITH_PADDING,
  },
});
