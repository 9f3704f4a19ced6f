import { BottomSheetPlayingStatusFilter } from '@/components/filters/BottomSheetPlayingStatusFilter';
import { Sports } from '@/constants/sports';
import { useLocale } from '@/hooks/useLocale';
import { getOffersPlayingStatusesBasketball, getOffersPlayingStatusesFootball } from '@/i18n/playingStatusOptions';
import { updateLiveOffersFilters } from '@/store/market/liveOffersFilters';
import { liveOffersFilters, selectLiveOffersPlayingStatus } from '@/store/market/liveOffersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValueForSingleChoiceListWithAll } from '@/utils/filters';

/** One status; baseball shares football's. */
export const LiveOffersPlayingStatusSelector = () => {
  useLocale(); // in which the options are written
  const dispatch = useAppDispatch();
  const isBasketball = useAppSelector(liveOffersFilters.sport) === Sports.VexaloBasketball;
  const chosen = useAppSelector(selectLiveOffersPlayingStatus) ?? 'all';
  const field = isBasketball ? 'basketballPlayingStatus' : 'footballPlayingStatus';
  return (
    <BottomSheetPlayingStatusFilter<string>
      playingStatuses={isBasketball ? getOffersPlayingStatusesBasketball() : getOffersPlayingStatusesFootball()}
      selectorFunction={selectLiveOffersPlayingStatus}
      onPressItem={(status) =>
        dispatch(updateLiveOffersFilters({ [field]: [getNewValueForSingleChoiceListWithAll(chosen, status)] }))
      }
    />
  );
};
