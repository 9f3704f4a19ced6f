import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { setAuctionsFiltersFromPreset, setOffersFiltersFromPreset } from '@/store/market/presets';
import { selectCurrentPresetName, selectFiltersPresets } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

export const SelectPresetModal = ({ route }: ScreenProps<'SelectPresetModal'>) => {
  const { forAuctions = false } = route.params;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const presets = useAppSelector(selectFiltersPresets);
  const apply = forAuctions ? setAuctionsFiltersFromPreset : setOffersFiltersFromPreset;
  return (
    <BottomSheetListSelectorInModal
      title={write('market.selectPreset')}
      items={[{ name: write('filters.none'), value: '' }, ...presets.map(({ name }) => ({ name, value: name }))]}
      selectedItemSelector={(state) => selectCurrentPresetName(state, forAuctions)}
      onPressItem={(name) => dispatch(apply(name))}
    />
  );
};
