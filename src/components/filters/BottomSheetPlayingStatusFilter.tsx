import { useWrite } from '@/hooks/useWrite';
import type { ExtendedListOption, OnPressItem, SelectedItems } from '@/i18n/listItems';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';

interface BottomSheetPlayingStatusFilterProps<Status> {
  playingStatuses: readonly ExtendedListOption<Status>[];
  selectorFunction: SelectedItems<Status>;
  onPressItem: OnPressItem<Status>;
  multiChoice?: boolean;
  noLabel?: boolean;
}

export const BottomSheetPlayingStatusFilter = <Status,>({
  playingStatuses,
  selectorFunction,
  noLabel = false,
  multiChoice = true,
  ...list
}: BottomSheetPlayingStatusFilterProps<Status>) => {
  const write = useWrite();
  return (
    <BottomSheetEmbeddedList
      {...list}
      multiChoice={multiChoice}
      items={playingStatuses}
      selectedItemsSelector={selectorFunction}
      label={noLabel ? undefined : write('filters.playingStatus')}
    />
  );
};
