import { PlayingStatusFilter } from '@/components/filters/PlayingStatusFilter';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { getLiveTransactionsSortOrders } from '@/i18n/liveTransactionsSortOrders';
import { getOffersPlayingStatusesBasketball, getOffersPlayingStatusesFootball } from '@/i18n/playingStatusOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import {
  offerFilters,
  selectLiveOffersLoading,
  selectLiveOffersOrderLabel,
  selectLiveOffersResultsNumber,
} from '@/store/market/filters';
import { resetLiveOffersFilters, updateLiveOffersFilters } from '@/store/market/offers';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FilterFields } from './filters/FilterFields';

/** Must be in the same order as the lists passed to the sheet, because a list is opened by its index. */
const FILTER_LIST_NAMES = [
  'sortOrder',
  'leagues',
  'teams',
  'gameweeks',
  'watchlists',
  'seasons',
  'competitions',
] as const;

const LiveOffersFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const t = useT();
  const isBasketball = useAppSelector(offerFilters.select.sport) === Sports.VexaloBasketball;
  const openFilterList = (listName: (typeof FILTER_LIST_NAMES)[number]) =>
    openList({ listIndex: FILTER_LIST_NAMES.indexOf(listName) });
  return (
    <FilterFields
      withSeasons
      withWatchlists
      forAuctions={false}
      list={offerFilters}
      open={openFilterList}
      playingStatus={
        <PlayingStatusFilter
          singleChoice
          list={offerFilters}
          // baseball uses the football filter
          field={isBasketball ? 'basketballPlayingStatus' : 'footballPlayingStatus'}
          getStatuses={isBasketball ? getOffersPlayingStatusesBasketball : getOffersPlayingStatusesFootball}
        />
      }
      sortOrder={
        <SubModalButton
          title={t('filters.sortOrder')}
          subtitleSelector={selectLiveOffersOrderLabel}
          onPress={() => openFilterList('sortOrder')}
        />
      }
    />
  );
};

/** Filters and sort order for live offers. Changes apply while the sheet is still open. */
export const LiveOffersFilters = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const { leagues, teams, gameweeks, watchlists, seasons, competitions } = useFilterLists(offerFilters);
  return (
    <DynamicBottomSheetList
      mainTitle={t('market.offersFilters')}
      MainComponent={LiveOffersFiltersMainComponent}
      lists={[
        {
          id: 'sortOrder',
          title: t('filters.selectSortOrder'),
          items: getLiveTransactionsSortOrders(),
          selectorFunction: offerFilters.select.order,
          onPressItem: (order) => dispatch(updateLiveOffersFilters({ order })),
        },
        leagues,
        { ...teams, searchPlaceholder: t('filters.searchClub') },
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
