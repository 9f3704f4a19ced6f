import { LegendLabel, type LegendLabelProps } from '@/components/players/LegendLabel';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';

interface SortableColumnTitleProps<Order> extends Pick<LegendLabelProps, 'disabled' | 'largeColumn' | 'leftAligned'> {
  title: TextKey;
  orders: readonly [ascending: Order, descending: Order];
  /** The current order of the list. */
  order: Order;
  onSort: (order: Order) => void;
  /** Sorts in ascending order on the first tap, for example from A to Z. The default is descending. */
  ascOrderFirst?: boolean;
}

/** A column title that sorts the list. Another tap reverses the order. */
export const SortableColumnTitle = <Order extends string>({
  title,
  orders: [ascending, descending],
  order,
  onSort,
  ascOrderFirst = false,
  ...labelProps
}: SortableColumnTitleProps<Order>) => {
  const t = useT();
  const isAsc = order === ascending;
  const isDesc = order === descending;
  return (
    <LegendLabel
      {...labelProps}
      keepColorWhenDisabled // a disabled title must stay readable
      title={t(title)}
      isAsc={isAsc}
      isDesc={isDesc}
      onPress={() => onSort(isDesc || (ascOrderFirst && !isAsc) ? ascending : descending)}
    />
  );
};
