import { isExtendedListOption, type ListItem, type OnPressItem, type SelectedItems } from '@/i18n/listItems';
import { BottomSheetListItem } from './BottomSheetListItem';
import { BottomSheetSectionTitle } from './BottomSheetSectionTitle';
import { BottomSheetSelectAllItem } from './BottomSheetSelectAllItem';

export interface ListRows<Value> {
  /** As they are drawn, after any filtering: a row without another below it has no line. */
  items: readonly ListItem<Value>[];
  onPressItem: OnPressItem<Value>;
  selectedItemSelector?: SelectedItems<Value>;
  id?: string;
  multiChoice?: boolean;
  /** Runs after the press of a single choice. */
  closeBottomSheet?: () => void;
}

/** Draws any row of a list. */
export const renderBottomSheetListItem =
  <Value,>({ items, selectedItemSelector, ...row }: ListRows<Value>) =>
  ({ item, index }: { item: ListItem<Value>; index: number }) => {
    if (!item) return null;
    if (isExtendedListOption(item)) {
      const next = items[index + 1];
      const isLast = !next || (!isExtendedListOption(next) && next.type === 'sectionTitle');
      return <BottomSheetListItem {...row} item={item} selectedItemsSelector={selectedItemSelector} isLast={isLast} />;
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
