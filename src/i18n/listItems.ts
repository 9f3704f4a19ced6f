import type { ComponentType, ReactNode } from 'react';
import type { RootState } from '@/store/store';
import type { TagColorFlags } from '@/theme/buttonColors';
import type { IconName } from '@/theme/icons/iconNames';
import type { ColorRef } from '@/theme/themeColors';

/** An option of a list. */
export interface ExtendedListOption<Value = unknown> {
  name: string;
  /** What a press hands over, and what is compared with the selected values. */
  value?: Value;
  /** A second line; an empty one keeps its place. */
  secondaryLabel?: string;
  disabled?: boolean;
  /** The name of an icon before the label. */
  icon?: IconName;
  /** The address of a logo before the label. */
  logoUrl?: string;
  /**
   * Draws what stands before the label. A plain function without hooks: a component that is made anew with each list
   * would lose its pictures.
   */
  CustomLeftColumnComponent?: () => ReactNode;
  /** The same at the end of an embedded row. */
  CustomRightColumnComponent?: () => ReactNode;
  tagProps?: TagColorFlags & {
    label: string;
    icon?: IconName;
    graphicBackgroundColorRef?: ColorRef;
    graphicColorRef?: ColorRef;
  };
  /** Either of them puts a dot in its colour before the label. */
  scarcity?: string;
  rarity?: string;
  /** In place of the colour of the label and the icon. */
  colorRef?: ColorRef;
  extraData?: unknown;
  /** The item that a list opens on. */
  isInitialValue?: boolean;
}

/** The row that selects or clears a whole group. */
export interface SelectAllItem {
  type: 'selectAll';
  label: string;
  icon?: IconName;
  logoUrl?: string;
  onPress: () => void;
  selectIsActivated: (state: RootState) => boolean;
  disabled?: boolean;
  /** Drawn as the title of its group, unless this is false. */
  isSectionTitle?: boolean;
}

/** What stands in a list beside its options. */
export type BottomSheetListSpecialItem =
  | SelectAllItem
  | { type: 'sectionTitle'; label: string }
  | { type: 'extraComponent'; ExtraComponent: ComponentType };

/** Nothing is drawn for a missing item: a list can leave rows out in place. */
export type ListItem<Value = unknown> = ExtendedListOption<Value> | BottomSheetListSpecialItem | null | undefined;

export const isExtendedListOption = <Value>(item: ListItem<Value>): item is ExtendedListOption<Value> =>
  !!item && 'name' in item && item.name !== undefined;

/** What can be equal to a value: any text to a text, but no number. */
type Alike<Value> = Value extends string ? string : Value extends number ? number : Value;
/** Gives the selected value, or all of them. */
export type SelectedItems<Value> = (
  state: RootState,
  id: string,
) => Alike<NoInfer<Value>> | readonly Alike<NoInfer<Value>>[] | null | undefined;

/** `isSelected` is the state before the press. */
export type OnPressItem<Value> = (value: NoInfer<Value>, isSelected: boolean, extraData: unknown) => void;
