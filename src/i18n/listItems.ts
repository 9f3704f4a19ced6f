import type { ComponentType, ReactNode } from 'react';
import type { RootState } from '@/store/store';
import type { TagColorFlags } from '@/theme/buttonColors';
import type { IconName } from '@/theme/icons/iconNames';
import type { ColorRef } from '@/theme/themeColors';

/** An item that the user can select in a list. */
export interface ExtendedListOption<Value = unknown> {
  name: string;
  /** Passed to `onPressItem` and compared with the selected values. */
  value?: Value;
  /** Second line of text. An empty string leaves the line blank but keeps its height. */
  secondaryLabel?: string;
  disabled?: boolean;
  /** Icon before the label. */
  icon?: IconName;
  /** URL of a logo before the label. */
  logoUrl?: string;
  /**
   * Renders content before the label. Called as a plain function, so it can't use hooks. If it were rendered as a
   * component, it would remount with each new list and its pictures would disappear.
   */
  CustomLeftColumnComponent?: () => ReactNode;
  /**
   * Renders content at the end of the row, but only in embedded lists. Like `CustomLeftColumnComponent`, it can't use
   * hooks.
   */
  CustomRightColumnComponent?: () => ReactNode;
  tagProps?: TagColorFlags & {
    label: string;
    icon?: IconName;
    graphicBackgroundColorRef?: ColorRef;
    graphicColorRef?: ColorRef;
  };
  /** A scarcity or rarity is shown as a colored dot before the label. */
  scarcity?: string;
  rarity?: string;
  /** Overrides the color of the label and icon. */
  colorRef?: ColorRef;
  extraData?: unknown;
  /** Whether the list initially scrolls to this item. */
  isInitialValue?: boolean;
}

/** An item that selects or deselects all options of a group. */
export interface SelectAllItem {
  type: 'selectAll';
  label: string;
  icon?: IconName;
  logoUrl?: string;
  onPress: () => void;
  selectIsActivated: (state: RootState) => boolean;
  disabled?: boolean;
  /** Whether the item is styled as the title of its group. `true` by default. */
  isSectionTitle?: boolean;
}

/** List items other than options, such as section titles. */
export type BottomSheetListSpecialItem =
  | SelectAllItem
  | { type: 'sectionTitle'; label: string }
  | { type: 'extraComponent'; ExtraComponent: ComponentType };

/** `null` and `undefined` render nothing, so that lists can include items conditionally. */
export type ListItem<Value = unknown> = ExtendedListOption<Value> | BottomSheetListSpecialItem | null | undefined;

export const isExtendedListOption = <Value>(item: ListItem<Value>): item is ExtendedListOption<Value> =>
  !!item && 'name' in item && item.name !== undefined;

/** Widens literal types, so that a selected value can be any string or any number. */
type Widened<Value> = Value extends string ? string : Value extends number ? number : Value;
/** Returns the selected value or values from the store. */
export type SelectedItemsSelector<Value> = (
  state: RootState,
  id: string,
) => Widened<NoInfer<Value>> | readonly Widened<NoInfer<Value>>[] | null | undefined;

/** Called when an item is tapped. `isSelected` tells whether the item was selected before the tap. */
export type OnPressItem<Value> = (value: NoInfer<Value>, isSelected: boolean, extraData: unknown) => void;
