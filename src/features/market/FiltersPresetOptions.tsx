import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteCurrentFilter, updatePresetsData } from '@/store/market/presets';
import { selectCurrentPresetName } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** What can be done with the preset that a list has applied. */
export const FiltersPresetOptions = ({ route }: ScreenProps<'FiltersPresetOptions'>) => {
  const { forAuctions = false } = route.params;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const goBack = useGoBack();
  const preset = useAppSelector((state) => selectCurrentPresetName(state, forAuctions));
  const close = () => goBack();
  const remove = async () => {
    if (!(await dispatch(deleteCurrentFilter(forAuctions)))) return;
    dispatch(updatePresetsData(true));
    close();
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={preset} />
      <BottomSheetListItem
        item={{ name: write('filters.rename'), value: 'rename', icon: 'Edit' }}
        onPressItem={close}
      />
      <BottomSheetListItem
        isLast
        item={{ name: write('filters.delete'), value: 'delete', icon: 'Delete' }}
        onPressItem={() => void remove()}
      />
    </SwipeableBottomModal>
  );
};
