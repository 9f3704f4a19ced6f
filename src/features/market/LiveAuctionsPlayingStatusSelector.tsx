import { BottomSheetPlayingStatusFilter } from '@/components/filters/BottomSheetPlayingStatusFilter';
import { Sports } from '@/constants/sports';
import { useLocale } from '@/hooks/useLocale';
import {
  getBaseballPlayingStatuses,
  getBasketballPlayingStatuses,
  getFootballPlayingStatuses,
} from '@/i18n/playingStatusOptions';
import { updateLiveAuctionsFilters } from '@/store/market/liveAuctionsFilters';
import { liveAuctionsFilters as select } from '@/store/market/liveAuctionsSelectors';
import { getSportFields } from '@/store/market/sportFields';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';

const getStatuses = (sport: Sports): { name: string; value: string }[] => {
  if (sport === Sports.VexaloBasketball) return getBasketballPlayingStatuses();
  return sport === Sports.VexaloBaseball ? getBaseballPlayingStatuses() : getFootballPlayingStatuses();
};

/** Football takes one status, the other sports any number. */
export const LiveAuctionsPlayingStatusSelector = () => {
  useLocale(); // in which the options are written
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  const field = getSportFields(sport).playingStatus;
  const chosen = useAppSelector(select[field]);
  const press = (status: string) => {
    const one = chosen.includes(status) ? 'all' : status;
    const statuses = sport === Sports.VexaloFootball ? [one] : getNewValuesOnPressItem(chosen, status);
    dispatch(updateLiveAuctionsFilters({ [field]: statuses }));
  };
  return (
    <BottomSheetPlayingStatusFilter
      playingStatuses={getStatuses(sport)}
      selectorFunction={select[field]}
      onPressItem={press}
    />
  );
};
