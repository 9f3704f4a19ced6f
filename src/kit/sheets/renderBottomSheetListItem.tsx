import { isExtendedListOption, type ListItem, type OnPressItem, type SelectedItemsSelector } from '@/i18n/listItems';
import { BottomSheetListItem } from './BottomSheetListItem';
import { BottomSheetSectionTitle } from './BottomSheetSectionTitle';
import { BottomSheetSelectAllItem } from './BottomSheetSelectAllItem';

export interface ListRowOptions<Value> {
  /** All items that remain after filtering. Needed to omit the border below the last row of each section. */
  items: readonly ListItem<Value>[];
  onPressItem: OnPressItem<Value>;
  selectedItemSelector?: SelectedItemsSelector<Value>;
  id?: string;
  multiChoice?: boolean;
  /** Called after the user has selected an option, unless `multiChoice` is set. */
  closeBottomSheet?: () => void;
}

/** Returns a `renderItem` function that handles every type of list item. */
export const renderBottomSheetListItem =
  <Value,>({ items, selectedItemSelector, ...rowProps }: ListRowOptions<Value>) =>
  ({ item, index }: { item: ListItem<Value>; index: number }) => {
    if (!item) return null;
    if (isExtendedListOption(item)) {
      const nextItem = items[index + 1];
      const isLast = !nextItem || (!isExtendedListOption(nextItem) && nextItem.type === 'sectionTitle');
      return (
        <BottomSheetListItem {...rowProps} item={item} selectedItemsSelector={selectedItemSelector} isLast={isLast} />
      );
    }
    switch (item.type) {
      case 'sectionTitle':
        return <BottomSheetSectionTitle label={item.label} isFirst={index === 0} />;
      case 'selectAll':
        return <BottomSheetSelectAllItem {...item} />;
      case 'extraComponent':
        return <item.ExtraComponent />;
    }
  };
