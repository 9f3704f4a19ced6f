import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { BottomSheetPlayingStatusFilter } from './BottomSheetPlayingStatusFilter';

interface PlayingStatusFilterProps<Field extends string> {
  list: GameFilters<Record<Field, string | string[]>>;
  /** The filter that holds the choice: as a text where there is only ever one. */
  field: Field;
  /** In the manager's language. */
  getStatuses: () => readonly { name: string; value: string }[];
  /** One status: pressing it again goes back to all. */
  single?: boolean;
}

export const PlayingStatusFilter = <Field extends string>({
  list: { select, change },
  field,
  getStatuses,
  single = false,
}: PlayingStatusFilterProps<Field>) => {
  const dispatch = useAppDispatch();
  const selectChosen = select[field];
  const chosen = useAppSelector(selectChosen);
  const press = (status: string) => {
    const ticked = [chosen].flat() as string[];
    const next = ticked.includes(status) ? 'all' : status;
    const several = single ? [next] : getNewValuesOnPressItem(ticked, status);
    dispatch(change.update({ [field]: typeof chosen === 'string' ? next : several } as Record<Field, string>));
  };
  return (
    <BottomSheetPlayingStatusFilter
      playingStatuses={getStatuses()}
      selectorFunction={selectChosen}
      onPressItem={press}
    />
  );
};
