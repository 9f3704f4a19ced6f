import type { ExtendedListOption, OnPressItem, SelectedItemsSelector } from '@/i18n/listItems';
import { BottomSheetEmbeddedListItem } from './BottomSheetEmbeddedListItem';

interface EmbeddedRowOptions<Value> {
  items: readonly ExtendedListOption<Value>[];
  onPressItem: OnPressItem<Value>;
  selectedItemSelector?: SelectedItemsSelector<Value>;
  id?: string;
  multiChoice?: boolean;
}

/** Returns a `renderItem` function for an embedded list that is too long to render at once. */
export const renderBottomSheetEmbeddedListItem =
  <Value,>({ items, selectedItemSelector, ...rowProps }: EmbeddedRowOptions<Value>) =>
  ({ item, index }: { item: ExtendedListOption<Value>; index: number }) => (
    <BottomSheetEmbeddedListItem
      // Without a key, the list could reuse the row for another item, and an ongoing touch would select that item.
      key={String(item.value)}
      {...rowProps}
      item={item}
      selectedItemsSelector={selectedItemSelector}
      isLast={index === items.length - 1}
    />
  );
