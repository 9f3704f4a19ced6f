import { PlayingStatusOptions } from '@/constants/playerStatuses';
import type { ListFilters } from '@/store/filters/listFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { BottomSheetPlayingStatusFilter } from './BottomSheetPlayingStatusFilter';

interface PlayingStatusFilterProps<Field extends string> {
  list: ListFilters<Record<Field, string | string[]>>;
  /** Name of the filter that stores the selection, as a string or an array. */
  field: Field;
  /** Returns the statuses with their names in the user's language. */
  getStatuses: () => readonly { name: string; value: string }[];
  /** Allows only one status. Tapping the selected status again selects all statuses. */
  singleChoice?: boolean;
}

export const PlayingStatusFilter = <Field extends string>({
  list: { select, change },
  field,
  getStatuses,
  singleChoice = false,
}: PlayingStatusFilterProps<Field>) => {
  const dispatch = useAppDispatch();
  const selectFilterValue = select[field];
  const filterValue = useAppSelector(selectFilterValue);
  const statuses = getStatuses();
  const toggleStatus = (status: string) => {
    const selectedStatuses = [filterValue].flat() as string[];
    const newStatus = selectedStatuses.includes(status) ? PlayingStatusOptions.All : status;
    const newStatuses = singleChoice ? [newStatus] : getNewValuesOnPressItem(selectedStatuses, status);
    dispatch(
      change.update({ [field]: typeof filterValue === 'string' ? newStatus : newStatuses } as Record<Field, string>),
    );
  };
  return (
    <BottomSheetPlayingStatusFilter
      playingStatuses={statuses}
      // If an option stands for all statuses, exactly one option is always selected. Otherwise, options can be unchecked.
      multiChoice={!statuses.some(({ value }) => value === PlayingStatusOptions.All)}
      selectorFunction={selectFilterValue}
      onPressItem={toggleStatus}
    />
  );
};
