import { FilterFields } from '@/components/market/filters/FilterFields';
import type { FilteredList } from '@/components/market/filters/filteredList';
import { useFilterLists, type FilterListName } from '@/components/market/filters/useFilterLists';
import { DynamicBottomSheetList, type MainComponentProps } from '@/components/sheets/DynamicBottomSheetList';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { liveAuctionsOperations, resetLiveAuctionsFilters } from '@/store/market/liveAuctionsFilters';
import {
  liveAuctionsFilters,
  selectLiveAuctionsLoading,
  selectLiveAuctionsResultsNumber,
} from '@/store/market/liveAuctionsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectAllWatchlists } from '@/store/watchlists/selectors';
import { upperFirst } from '@/utils/upperFirst';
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
