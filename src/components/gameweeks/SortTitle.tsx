import { LegendLabel, type LegendLabelProps } from '@/components/players/LegendLabel';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';

interface SortTitleProps<Order> extends Pick<LegendLabelProps, 'disabled' | 'largeColumn' | 'leftAligned'> {
  title: TextKey;
  orders: readonly [ascending: Order, descending: Order];
  /** By which the list is sorted. */
  order: Order;
  onSort: (order: Order) => void;
  /** The first press sorts from A to Z; else from the highest figure down. */
  ascOrderFirst?: boolean;
}

/** The title of a column. A second press turns its order round. */
export const SortTitle = <Order extends string>({
  title,
  orders: [ascending, descending],
  order,
  onSort,
  ascOrderFirst = false,
  ...label
}: SortTitleProps<Order>) => {
  const write = useWrite();
  const isAsc = order === ascending;
  const isDesc = order === descending;
  return (
    <LegendLabel
      {...label}
      keepColorWhenDisabled // a title is read all the same
      title={write(title)}
      isAsc={isAsc}
      isDesc={isDesc}
      onPress={() => onSort(isDesc || (ascOrderFirst && !isAsc) ? ascending : descending)}
    />
  );
};
