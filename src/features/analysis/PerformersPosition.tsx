import { useTranslate } from '@/hooks/useTranslate';
import { getAllPositions } from '@/i18n/positionOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { setPerformersPosition } from '@/store/analysis/choices';
import { selectPerformersPosition } from '@/store/analysis/performersSelectors';
import { useAppDispatch } from '@/store/store';

export const PerformersPosition = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={translate('fieldPositions.select')}
      items={getAllPositions()}
      selectedItemSelector={selectPerformersPosition}
      onPressItem={(position) => dispatch(setPerformersPosition(position))}
    />
  );
};
