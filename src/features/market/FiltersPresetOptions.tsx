import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteCurrentFilter, updatePresetsData } from '@/store/market/presets';
import { selectCurrentPresetName } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Menu for the selected filter preset of auctions or offers. */
export const FiltersPresetOptions = ({ route }: ScreenProps<'FiltersPresetOptions'>) => {
  const { forAuctions = false } = route.params;
  const dispatch = useAppDispatch();
  const t = useT();
  const goBack = useGoBack();
  const presetName = useAppSelector((state) => selectCurrentPresetName(state, forAuctions));
  const close = () => goBack();
  const deletePreset = async () => {
    if (!(await dispatch(deleteCurrentFilter(forAuctions)))) return;
    dispatch(updatePresetsData(true));
    close();
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={presetName} />
      <BottomSheetListItem item={{ name: t('filters.rename'), value: 'rename', icon: 'Edit' }} onPressItem={close} />
      <BottomSheetListItem
        isLast
        item={{ name: t('filters.delete'), value: 'delete', icon: 'Delete' }}
        onPressItem={() => void deletePreset()}
      />
    </SwipeableBottomModal>
  );
};
