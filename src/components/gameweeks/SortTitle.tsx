import { LegendLabel, type LegendLabelProps } from '@/components/players/LegendLabel';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { upperFirst } from '@/utils/upperFirst';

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
  const translate = useTranslate();
  const isAsc = order === ascending;
  const isDesc = order === descending;
  return (
    <LegendLabel
      {...label}
      title={upperFirst(translate(title))}
      isAsc={isAsc}
      isDesc={isDesc}
      onPress={() => onSort(isDesc || (ascOrderFirst && !isAsc) ? ascending : descending)}
    />
  );
};
