import { useT } from '@/hooks/useT';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { fetchPresets, setAuctionsFiltersFromPreset, setOffersFiltersFromPreset } from '@/store/market/presets';
import { selectCurrentPresetName, selectFiltersPresets, selectPresetsStatus } from '@/store/market/selectors';
import { toRequestState } from '@/store/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT } from '@/theme/sizes';

export const SelectPresetModal = ({ route }: ScreenProps<'SelectPresetModal'>) => {
  const { forAuctions = false } = route.params;
  const dispatch = useAppDispatch();
  const t = useT();
  const presets = useAppSelector(selectFiltersPresets);
  const request = toRequestState(useAppSelector(selectPresetsStatus), () => dispatch(fetchPresets()), presets);
  const applyPreset = forAuctions ? setAuctionsFiltersFromPreset : setOffersFiltersFromPreset;
  return (
    <BottomSheetListSelectorInModal
      title={t('market.selectPreset')}
      items={[{ name: t('filters.none'), value: '' }, ...presets.map(({ name }) => ({ name, value: name }))]}
      selectedItemSelector={(state) => selectCurrentPresetName(state, forAuctions)}
      onPressItem={(presetName) => dispatch(applyPreset(presetName))}
      end={<RequestResult request={request} loading={presetsSkeleton} />}
    />
  );
};

const presetsSkeleton = <SkeletonColumn count={2} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;
