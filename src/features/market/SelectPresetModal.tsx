import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { requestOf } from '@/store/answer';
import { fetchPresets, setAuctionsFiltersFromPreset, setOffersFiltersFromPreset } from '@/store/market/presets';
import { selectCurrentPresetName, selectFiltersPresets, selectFiltersPresetsAnswer } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT } from '@/theme/sizes';

export const SelectPresetModal = ({ route }: ScreenProps<'SelectPresetModal'>) => {
  const { forAuctions = false } = route.params;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const presets = useAppSelector(selectFiltersPresets);
  const request = requestOf(useAppSelector(selectFiltersPresetsAnswer), () => dispatch(fetchPresets()), presets);
  const apply = forAuctions ? setAuctionsFiltersFromPreset : setOffersFiltersFromPreset;
  return (
    <BottomSheetListSelectorInModal
      title={write('market.selectPreset')}
      items={[{ name: write('filters.none'), value: '' }, ...presets.map(({ name }) => ({ name, value: name }))]}
      selectedItemSelector={(state) => selectCurrentPresetName(state, forAuctions)}
      onPressItem={(name) => dispatch(apply(name))}
      end={<Answer to={request} waiting={waiting} />}
    />
  );
};

const waiting = <SkeletonColumn count={2} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;
