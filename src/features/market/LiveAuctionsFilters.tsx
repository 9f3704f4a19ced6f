import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { liveAuctionsOperations, resetLiveAuctionsFilters } from '@/store/market/liveAuctionsFilters';
import {
  liveAuctionsFilters,
  selectLiveAuctionsLoading,
  selectLiveAuctionsResultsNumber,
} from '@/store/market/liveAuctionsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectAllWatchlists } from '@/store/watchlists/selectors';
import { upperFirst } from '@/utils/upperFirst';
import type { FilteredList } from './filters/filteredList';
import { FilterFields } from './filters/FilterFields';
import { useFilterLists, type FilterListName } from './filters/useFilterLists';
import { LiveAuctionsPlayingStatusSelector } from './LiveAuctionsPlayingStatusSelector';

const auctions: FilteredList = { select: liveAuctionsFilters, change: liveAuctionsOperations };
const LISTS: FilterListName[] = ['leagues', 'teams', 'gameweeks', 'watchlists', 'competitions'];

const LiveAuctionsFiltersMainComponent = ({ openList }: MainComponentProps) => (
  <FilterFields
    forAuctions
    list={auctions}
    open={(name) => openList({ listIndex: LISTS.indexOf(name) })}
    playingStatus={<LiveAuctionsPlayingStatusSelector />}
    withWatchlists={useAppSelector((state) => selectAllWatchlists(state).length > 0)}
  />
);

/** The filters of the live auctions. Each change counts at once. */
export const LiveAuctionsFilters = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const goBack = useGoBack();
  const lists = useFilterLists(auctions);
  return (
    <DynamicBottomSheetList
      mainTitle={upperFirst(translate('market.auctionsFilters'))}
      MainComponent={LiveAuctionsFiltersMainComponent}
      lists={LISTS.map((name) => lists[name])}
      resultsSelector={selectLiveAuctionsResultsNumber}
      resultsLoadingSelector={selectLiveAuctionsLoading}
      onReset={() => dispatch(resetLiveAuctionsFilters())}
      onClose={() => goBack('LiveAuctionsSettings')}
    />
  );
};
