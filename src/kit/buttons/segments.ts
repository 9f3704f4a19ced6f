import { useAppSelector, type RootState } from '@/store/store';
import type { IconName } from '@/theme/icons/iconNames';

export interface Segment<Value> {
  /** No two segments of a button have the same. */
  value: Value;
  name: string;
  icon?: IconName;
  /** What a screen reader says where there is an icon alone. */
  label?: string;
  /** Runs before the button's own `onPressItem`. */
  onPress?: (value: Value) => void;
}

/** One value, or all that are selected. */
type Selection<Value> = Value | readonly Value[] | null | undefined;

export interface SegmentsProps<Value> {
  data: readonly Segment<Value>[];
  selector?: (state: RootState) => Selection<NoInfer<Value>>;
  /** Wins over the selector, unless it is missing. */
  selectedItem?: Selection<NoInfer<Value>>;
  onPressItem?: (value: Value) => void;
}

/** The segments with their state, and with all that a press and a screen reader need. */
export const useSegments = <Value>({ data, selector, selectedItem, onPressItem }: SegmentsProps<Value>) => {
  const selected = useAppSelector((state): Selection<Value> => selector?.(state));
  const selection = selectedItem ?? selected;
  return data.map(({ value, name, icon, label, onPress }) => {
    const isSelected = Array.isArray(selection) ? selection.includes(value) : selection === value;
    return {
      key: String(value),
      name,
      icon,
      isSelected,
      press: {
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
