import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { LongList } from '@/kit/lists/LongList';
import { BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';
import { BottomSheetFooter } from './BottomSheetFooter';
import { useShownPage } from './useShownPage';

interface SheetListProps<Item> extends Pick<
  FlashListProps<Item>,
  'data' | 'getItemType' | 'keyExtractor' | 'ListEmptyComponent' | 'ListHeaderComponent' | 'onEndReached' | 'renderItem'
> {
  ref?: Ref<FlashListRef<Item>>;
  /** Below the rows. */
  end?: ReactNode;
}

/** A long list in a sheet of a fixed height: in one that fits its content, all rows would be drawn at once. */
export const SheetList = <Item,>({ end, ...list }: SheetListProps<Item>) => (
  <View style={styles.window}>
    <LongList
      {...list}
      renderScrollComponent={useBottomSheetScrollableCreator({
        focusHook: useShownPage,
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
  // The sheet's own height is known only after the first layout, in which a list without an end would draw every row.
  window: { flex: 1, maxHeight: BOTTOM_SHEET_MAX_HEIGHT },
});
