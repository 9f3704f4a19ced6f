import { PlayingStatusFilter } from '@/components/filters/PlayingStatusFilter';
import { useFilterLists, type FilterListName } from '@/components/filters/useFilterLists';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import {
  getBaseballPlayingStatuses,
  getBasketballPlayingStatuses,
  getFootballPlayingStatuses,
} from '@/i18n/playingStatusOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { resetLiveAuctionsFilters } from '@/store/market/auctions';
import { auctionFilters, selectLiveAuctionsLoading, selectLiveAuctionsResultsNumber } from '@/store/market/filters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectAllWatchlists } from '@/store/watchlists/selectors';
import { getSportFilterFields } from '@/utils/getSportFilterFields';
import { FilterFields } from './filters/FilterFields';

const getPlayingStatusesGetter = (sport: Sports): (() => { name: string; value: string }[]) => {
  if (sport === Sports.VexaloBasketball) return getBasketballPlayingStatuses;
  return sport === Sports.VexaloBaseball ? getBaseballPlayingStatuses : getFootballPlayingStatuses;
};
const FILTER_LIST_NAMES: FilterListName[] = ['leagues', 'teams', 'gameweeks', 'watchlists', 'competitions'];

const LiveAuctionsFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const sport = useAppSelector(auctionFilters.select.sport);
  return (
    <FilterFields
      forAuctions
      list={auctionFilters}
      open={(listName) => openList({ listIndex: FILTER_LIST_NAMES.indexOf(listName) })}
      playingStatus={
        <PlayingStatusFilter
          singleChoice // the server accepts only one playing status
          list={auctionFilters}
          field={getSportFilterFields(sport).playingStatus}
          getStatuses={getPlayingStatusesGetter(sport)}
        />
      }
      withWatchlists={useAppSelector((state) => selectAllWatchlists(state).length > 0)}
    />
  );
};

/** Filters for live auctions. Changes apply while the sheet is still open. */
export const LiveAuctionsFilters = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const lists = useFilterLists(auctionFilters);
  return (
    <DynamicBottomSheetList
      mainTitle={t('market.auctionsFilters')}
      MainComponent={LiveAuctionsFiltersMainComponent}
      lists={FILTER_LIST_NAMES.map((listName) => lists[listName])}
      resultsSelector={selectLiveAuctionsResultsNumber}
      resultsLoadingSelector={selectLiveAuctionsLoading}
      onReset={() => dispatch(resetLiveAuctionsFilters())}
    />
  );
};
