import { useAppSelector, type RootState } from '@/store/store';
import type { IconName } from '@/theme/icons/iconNames';

export interface Segment<Value> {
  /** Identifies the segment, so it must be unique within the button. */
  value: Value;
  name: string;
  icon?: IconName;
  /** Accessibility label for segments that only have an icon. */
  label?: string;
  /** Runs before the button's own `onPressItem`. */
  onPress?: (value: Value) => void;
}

/** A single selected value or a list of selected values. */
type Selection<Value> = Value | readonly Value[] | null | undefined;

export interface SegmentsProps<Value> {
  data: readonly Segment<Value>[];
  selector?: (state: RootState) => Selection<NoInfer<Value>>;
  /** Overrides `selector`, unless it is `null` or `undefined`. */
  selectedItem?: Selection<NoInfer<Value>>;
  onPressItem?: (value: Value) => void;
}

/** Returns the segments with their selection state and the props of their touchable component. */
export const useSegments = <Value>({ data, selector, selectedItem, onPressItem }: SegmentsProps<Value>) => {
  const selectionFromStore = useAppSelector((state): Selection<Value> => selector?.(state));
  const selection = selectedItem ?? selectionFromStore;
  return data.map(({ value, name, icon, label, onPress }) => {
    const isSelected = Array.isArray(selection) ? selection.includes(value) : selection === value;
    return {
      key: String(value),
      name,
      icon,
      isSelected,
      pressProps: {
        role: Array.isArray(selection) ? ('checkbox' as const) : ('radio' as const),
        'aria-checked': isSelected,
        'aria-label': label,
        onPress: () => {
          onPress?.(value);
          onPressItem?.(value);
        },
      },
    };
  });
};
