import { StyleSheet, View } from 'react-native';
import type { ExtendedListOption, OnPressItem, SelectedItems } from '@/i18n/listItems';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { ScarcityDot } from '@/kit/icons/ScarcityDot';
import { Body } from '@/kit/text/Body';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import {
  SMALL_BUTTON_ICON_WIDTH,
  MAIN_CONTAINER_PADDING,
  ACTIVE_OPACITIES,
  DISABLED_OPACITY,
  SPACING,
  BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS,
  BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT,
  BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT,
} from '@/theme/sizes';
import { CheckableIcon } from './CheckableIcon';
import { OptionIcon } from './OptionIcon';
import { useIsSelected } from './useIsSelected';

export interface OptionRowProps<Value> {
  item: ExtendedListOption<Value>;
  onPressItem: OnPressItem<Value>;
  /** Without it the row has no mark. */
  selectedItemsSelector?: SelectedItems<Value>;
  /** Handed to the selector. */
  id?: string;
  multiChoice?: boolean;
  /** A single choice then has a mark on every row. */
  forceRadioIcons?: boolean;
  disabled?: boolean;
  /** No line under it. */
  isLast?: boolean;
}

interface Props<Value> extends OptionRowProps<Value> {
  /** It lies on a page among other fields, not in a list of its own. */
  embedded?: boolean;
  /** Runs after the press of a single choice. */
  onChosen?: () => void;
}

/** An option of a list: what leads it, its texts, a tag, and a mark when it can be selected. */
export const OptionRow = <Value,>({
  item,
  onPressItem,
  onChosen,
  selectedItemsSelector,
  id = '',
  multiChoice = false,
  forceRadioIcons = false,
  disabled = false,
  isLast = false,
  embedded = false,
}: Props<Value>) => {
  const { name, secondaryLabel, scarcity, rarity, tagProps } = item;
  const isDisabled = disabled || !!item.disabled;
  const isSelected = useIsSelected(item.value as Value, selectedItemsSelector, id);
  const hasTwoLines = secondaryLabel !== undefined;
  const isHighlighted = isSelected && !multiChoice && !embedded;
  const colorRef = item.colorRef ?? (isHighlighted ? 'primary' : 'onSurface');
  const press = () => {
    onPressItem(item.value as Value, isSelected, item.extraData);
    if (!multiChoice) onChosen?.();
  };
  return (
    <ThemedTouchableOpacity
      role={!selectedItemsSelector ? 'button' : multiChoice ? 'checkbox' : 'radio'}
      aria-checked={selectedItemsSelector && isSelected}
      disabled={isDisabled}
      onPress={press}
      activeOpacity={ACTIVE_OPACITIES.middle}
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
