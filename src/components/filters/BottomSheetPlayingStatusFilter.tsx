import { useT } from '@/hooks/useT';
import type { ExtendedListOption, OnPressItem, SelectedItemsSelector } from '@/i18n/listItems';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';

interface BottomSheetPlayingStatusFilterProps<Status> {
  playingStatuses: readonly ExtendedListOption<Status>[];
  selectorFunction: SelectedItemsSelector<Status>;
  onPressItem: OnPressItem<Status>;
  multiChoice?: boolean;
  noLabel?: boolean;
}

export const BottomSheetPlayingStatusFilter = <Status,>({
  playingStatuses,
  selectorFunction,
  noLabel = false,
  multiChoice = true,
  ...listProps
}: BottomSheetPlayingStatusFilterProps<Status>) => {
  const t = useT();
  return (
    <BottomSheetEmbeddedList
      {...listProps}
      multiChoice={multiChoice}
      items={playingStatuses}
      selectedItemsSelector={selectorFunction}
      label={noLabel ? undefined : t('filters.playingStatus')}
    />
  );
};
