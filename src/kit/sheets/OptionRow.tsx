import { StyleSheet, View } from 'react-native';
import type { ExtendedListOption, OnPressItem, SelectedItemsSelector } from '@/i18n/listItems';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { ScarcityDot } from '@/kit/icons/ScarcityDot';
import { Body } from '@/kit/text/Body';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import {
  SMALL_BUTTON_ICON_WIDTH,
  MAIN_CONTAINER_PADDING,
  DISABLED_OPACITY,
  SPACING,
  BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS,
  BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT,
  BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT,
} from '@/theme/sizes';
import { CheckableIcon } from './CheckableIcon';
import { OptionIcon } from './OptionIcon';
import { useIsSelected } from './useIsSelected';

export interface OptionRowBaseProps<Value> {
  item: ExtendedListOption<Value>;
  onPressItem: OnPressItem<Value>;
  /** Returns the selected value or values. Without it, the row is a plain button. */
  selectedItemsSelector?: SelectedItemsSelector<Value>;
  /** Passed to `selectedItemsSelector`. */
  id?: string;
  multiChoice?: boolean;
  /** Without `multiChoice`, shows a radio button for every option instead of a check mark for the selected one. */
  forceRadioIcons?: boolean;
  disabled?: boolean;
  /** Omits the border below the row. */
  isLast?: boolean;
}

interface OptionRowProps<Value> extends OptionRowBaseProps<Value> {
  /** Whether the option is shown among other fields instead of in a separate list. */
  embedded?: boolean;
  /** Called after the user has selected the option, unless `multiChoice` is set. */
  onSelected?: () => void;
}

/** Row for an option, with its icon or logo, label, tag and selection state. */
export const OptionRow = <Value,>({
  item,
  onPressItem,
  onSelected,
  selectedItemsSelector,
  id = '',
  multiChoice = false,
  forceRadioIcons = false,
  disabled = false,
  isLast = false,
  embedded = false,
}: OptionRowProps<Value>) => {
  const { name, secondaryLabel, scarcity, rarity, tagProps } = item;
  const isDisabled = disabled || !!item.disabled;
  const isSelected = useIsSelected(item.value as Value, selectedItemsSelector, id);
  const hasTwoLines = secondaryLabel !== undefined;
  const isHighlighted = isSelected && !multiChoice && !embedded;
  const colorRef = item.colorRef ?? (isHighlighted ? 'primary' : 'onSurface');
  const selectOption = () => {
    onPressItem(item.value as Value, isSelected, item.extraData);
    if (!multiChoice) onSelected?.();
  };
  return (
    <ThemedTouchableOpacity
      role={!selectedItemsSelector ? 'button' : multiChoice ? 'checkbox' : 'radio'}
      aria-checked={selectedItemsSelector && isSelected}
      disabled={isDisabled}
      onPress={selectOption}
      backgroundColorRef={embedded ? 'surfaceContainer' : 'transparent'}
      borderColorRef={isLast ? 'transparent' : 'outlineVariant'}
      style={[
        styles.row,
        embedded ? isLast && styles.lastEmbedded : hasTwoLines && styles.twoLines,
        isDisabled && styles.disabled,
      ]}
    >
      {(scarcity || rarity) && <ScarcityDot scarcity={scarcity} rarity={rarity} />}
      <OptionIcon
        icon={item.icon}
        logoUrl={item.logoUrl}
        colorRef={colorRef}
        width={embedded ? SMALL_BUTTON_ICON_WIDTH : undefined}
      />
      {item.CustomLeftColumnComponent?.()}
      <View style={styles.texts}>
        <Body size="large" colorRef={colorRef} numberOfLines={hasTwoLines ? (embedded ? 1 : 3) : 2}>
          {name}
        </Body>
        {hasTwoLines && (
          <Body colorRef={isHighlighted ? 'primary' : 'onSurfaceVariant'} numberOfLines={embedded ? 1 : 2}>
            {secondaryLabel}
          </Body>
        )}
      </View>
      <View style={styles.right}>
        {tagProps && <DefaultTag {...tagProps} />}
        {embedded && item.CustomRightColumnComponent?.()}
        {selectedItemsSelector && (
          <CheckableIcon isSelected={isSelected} multiChoice={multiChoice} forceRadioIcons={forceRadioIcons} />
        )}
      </View>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: SPACING.m,
    height: BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    width: '100%',
  },
  twoLines: { height: 'auto', minHeight: BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT, paddingVertical: SPACING.s },
  lastEmbedded: {
    borderBottomLeftRadius: BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS,
    borderBottomRightRadius: BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS,
  },
  disabled: { opacity: DISABLED_OPACITY },
  texts: { flex: 1 },
  right: { alignItems: 'center', flexDirection: 'row', gap: SPACING.l },
});
