import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getLiveTransactionsSortOrders } from '@/i18n/liveTransactionsSortOrders';
import { getSeasonsAsBottomSheetItems } from '@/i18n/seasonOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { selectAllFootballSeasonsValues } from '@/store/leagues/selectors';
import {
  liveOffersOperations,
  resetLiveOffersFilters,
  updateLiveOffersFilters,
} from '@/store/market/liveOffersFilters';
import {
  liveOffersFilters,
  selectLiveOffersAllSeasonsEnabled,
  selectLiveOffersLoading,
  selectLiveOffersOrderLabel,
  selectLiveOffersResultsNumber,
  selectLiveOffersSeasonsLabel,
} from '@/store/market/liveOffersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';
import type { FilteredList } from './filters/filteredList';
import { FilterFields } from './filters/FilterFields';
import { useFilterLists } from './filters/useFilterLists';
import { LiveOffersPlayingStatusSelector } from './LiveOffersPlayingStatusSelector';

const offers: FilteredList = { select: liveOffersFilters, change: liveOffersOperations };
/** In the order in which the sheet is given them. */
const LISTS = ['sortOrder', 'leagues', 'teams', 'gameweeks', 'watchlists', 'seasons', 'competitions'] as const;

const LiveOffersFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const translate = useTranslate();
  const open = (name: (typeof LISTS)[number]) => openList({ listIndex: LISTS.indexOf(name) });
  return (
    <FilterFields
      withWatchlists
      forAuctions={false}
      list={offers}
      open={open}
      playingStatus={<LiveOffersPlayingStatusSelector />}
      sortOrder={
        <SubModalButton
          title={upperFirst(translate('filters.sortOrder'))}
          subtitleSelector={selectLiveOffersOrderLabel}
          onPress={() => open('sortOrder')}
        />
      }
      seasons={
        <SubModalButton
          title={upperFirst(translate('filters.seasons'))}
          subtitleSelector={selectLiveOffersSeasonsLabel}
          onPress={() => open('seasons')}
        />
      }
    />
  );
};

/** The filters of the live offers, and their order. Each change counts at once. */
export const LiveOffersFilters = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const goBack = useGoBack();
  const { leagues, teams, gameweeks, watchlists, competitions } = useFilterLists(offers);
  const seasons = useAppSelector(selectAllFootballSeasonsValues);
  return (
    <DynamicBottomSheetList
      mainTitle={upperFirst(translate('market.offersFilters'))}
      MainComponent={LiveOffersFiltersMainComponent}
      lists={[
        {
          id: 'sortOrder',
          title: upperFirst(translate('filters.selectSortOrder')),
          items: getLiveTransactionsSortOrders(),
          selectorFunction: liveOffersFilters.order,
          onPressItem: (order) => dispatch(updateLiveOffersFilters({ order })),
        },
        leagues,
        { ...teams, searchPlaceholder: upperFirst(translate('filters.searchClub')) },
        gameweeks,
        watchlists,
        {
          id: 'seasons',
          title: upperFirst(translate('filters.selectSeasons')),
          multiChoice: true,
          items: [
            {
              type: 'selectAll',
              label: upperFirst(translate('filters.allSeasons')),
              isSectionTitle: false,
              onPress: () => dispatch(liveOffersOperations.toggleAll('seasons')),
              selectIsActivated: selectLiveOffersAllSeasonsEnabled,
            },
            ...getSeasonsAsBottomSheetItems(seasons),
          ],
          selectorFunction: liveOffersFilters.seasons,
          onPressItem: (season) => dispatch(liveOffersOperations.toggle('seasons', season)),
        },
        competitions,
      ]}
      resultsSelector={selectLiveOffersResultsNumber}
      resultsLoadingSelector={selectLiveOffersLoading}
      onReset={() => dispatch(resetLiveOffersFilters())}
      onClose={() => goBack('LiveOffersSettings')}
    />
  );
};
