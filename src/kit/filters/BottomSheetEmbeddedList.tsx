import { StyleSheet, View } from 'react-native';
import type { ExtendedListOption } from '@/i18n/listItems';
import type { OptionRowBaseProps } from '@/kit/sheets/OptionRow';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { WIDTH_WITH_PADDING, BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS } from '@/theme/sizes';
import { BottomSheetEmbeddedListItem } from './BottomSheetEmbeddedListItem';

export interface BottomSheetEmbeddedListProps<Value> extends Omit<OptionRowBaseProps<Value>, 'item' | 'isLast'> {
  items: readonly ExtendedListOption<Value>[];
  /** Title above the list. */
  label?: string;
  /** Whether the list fills its parent. By default, it is as wide as the screen minus its margins. */
  fullWidth?: boolean;
}

/** Short list that is shown on a page with other fields. */
export const BottomSheetEmbeddedList = <Value,>({
  items,
  label,
  fullWidth = false,
  ...rowProps
}: BottomSheetEmbeddedListProps<Value>) => (
  <View style={fullWidth ? styles.fullWidth : styles.width}>
    {!!label && <ListSectionTitle label={label} />}
    <View style={styles.list}>
      {items.map((item, index) => (
        <BottomSheetEmbeddedListItem
          key={`${index} ${item.name}`}
          {...rowProps}
          item={item}
          isLast={index === items.length - 1}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  fullWidth: { width: '100%' },
  width: { width: WIDTH_WITH_PADDING },
  list: { borderRadius: BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS, overflow: 'hidden' },
});
