import { PlayingStatusFilter } from '@/components/filters/PlayingStatusFilter';
import { useFilterLists, type FilterListName } from '@/components/filters/useFilterLists';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import {
  getBaseballPlayingStatuses,
  getBasketballPlayingStatuses,
  getFootballPlayingStatuses,
} from '@/i18n/playingStatusOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { resetLiveAuctionsFilters } from '@/store/market/auctions';
import { auctionsSheet, selectLiveAuctionsLoading, selectLiveAuctionsResultsNumber } from '@/store/market/filters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectAllWatchlists } from '@/store/watchlists/selectors';
import { getSportFields } from '@/utils/sportFields';
import { FilterFields } from './filters/FilterFields';

const getPlayingStatuses = (sport: Sports): (() => { name: string; value: string }[]) => {
  if (sport === Sports.VexaloBasketball) return getBasketballPlayingStatuses;
  return sport === Sports.VexaloBaseball ? getBaseballPlayingStatuses : getFootballPlayingStatuses;
};
const LISTS: FilterListName[] = ['leagues', 'teams', 'gameweeks', 'watchlists', 'competitions'];

const LiveAuctionsFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const sport = useAppSelector(auctionsSheet.select.sport);
  return (
    <FilterFields
      forAuctions
      list={auctionsSheet}
      open={(name) => openList({ listIndex: LISTS.indexOf(name) })}
      playingStatus={
        <PlayingStatusFilter
          single // the server takes one
          list={auctionsSheet}
          field={getSportFields(sport).playingStatus}
          getStatuses={getPlayingStatuses(sport)}
        />
      }
      withWatchlists={useAppSelector((state) => selectAllWatchlists(state).length > 0)}
    />
  );
};

/** The filters of the live auctions. Each change counts at once. */
export const LiveAuctionsFilters = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const lists = useFilterLists(auctionsSheet);
  return (
    <DynamicBottomSheetList
      mainTitle={write('market.auctionsFilters')}
      MainComponent={LiveAuctionsFiltersMainComponent}
      lists={LISTS.map((name) => lists[name])}
      resultsSelector={selectLiveAuctionsResultsNumber}
      resultsLoadingSelector={selectLiveAuctionsLoading}
      onReset={() => dispatch(resetLiveAuctionsFilters())}
    />
  );
};
