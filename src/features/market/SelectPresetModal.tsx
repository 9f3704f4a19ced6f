import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { setAuctionsFiltersFromPreset, setOffersFiltersFromPreset } from '@/store/market/presets';
import { selectCurrentPresetName, selectFiltersPresets } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const SelectPresetModal = ({ route }: ScreenProps<'SelectPresetModal'>) => {
  const { forAuctions = false } = route.params;
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const goBack = useGoBack();
  const presets = useAppSelector(selectFiltersPresets);
  const apply = forAuctions ? setAuctionsFiltersFromPreset : setOffersFiltersFromPreset;
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('market.selectPreset'))}
      items={[
        { name: upperFirst(translate('filters.none')), value: '' },
        ...presets.map(({ name }) => ({ name, value: name })),
      ]}
      selectedItemSelector={(state) => selectCurrentPresetName(state, forAuctions)}
      onPressItem={(name) => dispatch(apply(name))}
      onClose={() => goBack('SelectPresetModal')}
    />
  );
};
