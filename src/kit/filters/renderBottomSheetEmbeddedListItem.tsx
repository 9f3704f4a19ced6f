import type { ExtendedListOption, OnPressItem, SelectedItems } from '@/i18n/listItems';
import { BottomSheetEmbeddedListItem } from './BottomSheetEmbeddedListItem';

interface EmbeddedRows<Value> {
  items: readonly ExtendedListOption<Value>[];
  onPressItem: OnPressItem<Value>;
  selectedItemSelector?: SelectedItems<Value>;
  id?: string;
  multiChoice?: boolean;
}

/** Draws the rows of an embedded list that is too long to be drawn whole. */
export const renderBottomSheetEmbeddedListItem =
  <Value,>({ items, selectedItemSelector, ...row }: EmbeddedRows<Value>) =>
  ({ item, index }: { item: ExtendedListOption<Value>; index: number }) => (
    <BottomSheetEmbeddedListItem
      key={String(item.value)} // a finger that is down as other rows come would press the one that takes the place
      {...row}
      item={item}
      selectedItemsSelector={selectedItemSelector}
      isLast={index === items.length - 1}
    />
  );
