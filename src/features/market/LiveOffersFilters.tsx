import { PlayingStatusFilter } from '@/components/filters/PlayingStatusFilter';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { getLiveTransactionsSortOrders } from '@/i18n/liveTransactionsSortOrders';
import { getOffersPlayingStatusesBasketball, getOffersPlayingStatusesFootball } from '@/i18n/playingStatusOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import {
  offersSheet,
  selectLiveOffersLoading,
  selectLiveOffersOrderLabel,
  selectLiveOffersResultsNumber,
} from '@/store/market/filters';
import { resetLiveOffersFilters, updateLiveOffersFilters } from '@/store/market/offers';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FilterFields } from './filters/FilterFields';

/** In the order in which the sheet is given them. */
const LISTS = ['sortOrder', 'leagues', 'teams', 'gameweeks', 'watchlists', 'seasons', 'competitions'] as const;

const LiveOffersFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const write = useWrite();
  const isBasketball = useAppSelector(offersSheet.select.sport) === Sports.VexaloBasketball;
  const open = (name: (typeof LISTS)[number]) => openList({ listIndex: LISTS.indexOf(name) });
  return (
    <FilterFields
      withSeasons
      withWatchlists
      forAuctions={false}
      list={offersSheet}
      open={open}
      playingStatus={
        <PlayingStatusFilter
          single
          list={offersSheet}
          field={isBasketball ? 'basketballPlayingStatus' : 'footballPlayingStatus'} // which baseball shares
          getStatuses={isBasketball ? getOffersPlayingStatusesBasketball : getOffersPlayingStatusesFootball}
        />
      }
      sortOrder={
        <SubModalButton
          title={write('filters.sortOrder')}
          subtitleSelector={selectLiveOffersOrderLabel}
          onPress={() => open('sortOrder')}
        />
      }
    />
  );
};

/** The filters of the live offers, and their order. Each change counts at once. */
export const LiveOffersFilters = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { leagues, teams, gameweeks, watchlists, seasons, competitions } = useFilterLists(offersSheet);
  return (
    <DynamicBottomSheetList
      mainTitle={write('market.offersFilters')}
      MainComponent={LiveOffersFiltersMainComponent}
      lists={[
        {
          id: 'sortOrder',
          title: write('filters.selectSortOrder'),
          items: getLiveTransactionsSortOrders(),
          selectorFunction: offersSheet.select.order,
          onPressItem: (order) => dispatch(updateLiveOffersFilters({ order })),
        },
        leagues,
        { ...teams, searchPlaceholder: write('filters.searchClub') },
        gameweeks,
        watchlists,
        seasons,
        competitions,
      ]}
      resultsSelector={selectLiveOffersResultsNumber}
      resultsLoadingSelector={selectLiveOffersLoading}
      onReset={() => dispatch(resetLiveOffersFilters())}
    />
  );
};
