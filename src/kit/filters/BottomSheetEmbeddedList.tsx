import { StyleSheet, View } from 'react-native';
import type { ExtendedListOption } from '@/i18n/listItems';
import type { OptionRowProps } from '@/kit/sheets/OptionRow';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { WIDTH_WITH_PADDING, BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS } from '@/theme/sizes';
import { BottomSheetEmbeddedListItem } from './BottomSheetEmbeddedListItem';

export interface BottomSheetEmbeddedListProps<Value> extends Omit<OptionRowProps<Value>, 'item' | 'isLast'> {
  items: readonly ExtendedListOption<Value>[];
  /** Stands above the list. */
  label?: string;
  /** As wide as its parent; else as the screen without its margins. */
  fullWidth?: boolean;
}

/** A short list in place, for which no page of its own is worth it. */
export const BottomSheetEmbeddedList = <Value,>({
  items,
  label,
  fullWidth = false,
  ...row
}: BottomSheetEmbeddedListProps<Value>) => (
  <View style={fullWidth ? styles.fullWidth : styles.width}>
    {!!label && <ListSectionTitle label={label} />}
    <View style={styles.list}>
      {items.map((item, index) => (
        <BottomSheetEmbeddedListItem
          key={`${index} ${item.name}`}
          {...row}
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
