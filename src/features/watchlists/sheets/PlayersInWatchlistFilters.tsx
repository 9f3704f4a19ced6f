import { AgeFilter } from '@/components/filters/AgeFilter';
import { FilterRow } from '@/components/filters/FilterRow';
import { PlayingStatusFilter } from '@/components/filters/PlayingStatusFilter';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { PLAYER_PRICE_FILTERS, PriceFilters } from '@/components/filters/PriceFilters';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { ScoreFilters } from '@/components/filters/ScoreFilters';
import { ScoreSelectors } from '@/components/filters/ScoreSelectors';
import { useFilterLists } from '@/components/filters/useFilterLists';
import type { PlayersInWatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { getBasketballPlayingStatusesWithAll, getFootballPlayingStatusesWithAll } from '@/i18n/playingStatusOptions';
import { getBaseballPositionsShort, getBasketballPositionsShort, getFootballPositions } from '@/i18n/positionOptions';
import { getPlayersInWatchlistSortOrders } from '@/i18n/watchlistOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { ScreenProps } from '@/navigation/routeParameters';
import { getResultCount } from '@/store/lists/listState';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getWatchlistPlayersFilterSheet } from '@/store/watchlists/pageFilters';

const FILTER_LIST_NAMES = ['sortOrder', 'leagues', 'teams', 'gameweeks'] as const;
const getPositionOptions = (sport: Sports) => {
  if (sport === Sports.VexaloBasketball) return getBasketballPositionsShort();
  return sport === Sports.VexaloBaseball ? getBaseballPositionsShort() : getFootballPositions();
};

const PlayersInWatchlistFiltersMainComponent = ({ id, openList }: MainComponentProps) => {
  const filterSheet = getWatchlistPlayersFilterSheet(id);
  const { select } = filterSheet;
  const t = useT();
  const sport = useAppSelector(select.sport);
  const openFilterList = (name: (typeof FILTER_LIST_NAMES)[number]) =>
    openList({ listIndex: FILTER_LIST_NAMES.indexOf(name) });
  return (
    <ScrollViewInDynamicList>
      <SubModalButton
        title={t('filters.sortOrder')}
        subtitleSelector={filterSheet.selectOrderLabel}
        onPress={() => openFilterList('sortOrder')}
      />
      <PositionFilter list={filterSheet} getPositions={getPositionOptions} />
      <PlayingStatusFilter
        singleChoice
        list={filterSheet}
        field="playingStatus"
        getStatuses={
          sport === Sports.VexaloBasketball ? getBasketballPlayingStatusesWithAll : getFootballPlayingStatusesWithAll
        }
      />
      <FilterRow list={filterSheet} name="leagues" open={openFilterList} />
      <FilterRow list={filterSheet} name="teams" open={openFilterList} />
      <AgeFilter list={filterSheet} />
      <FilterRow list={filterSheet} name="gameweeks" open={openFilterList} />
      <ScoreFilters list={filterSheet} Selectors={ScoreSelectors} />
      <ScarcityFilter list={filterSheet} />
      <PriceFilters list={filterSheet} prices={PLAYER_PRICE_FILTERS} />
    </ScrollViewInDynamicList>
  );
};

/** Bottom sheet that filters and sorts the players in a watchlist. Changes take effect immediately. */
export const PlayersInWatchlistFilters = ({ route }: ScreenProps<'PlayersInWatchlistFilters'>) => {
  const { routeId = '' } = route.params;
  const { list, select, ...filterSheet } = getWatchlistPlayersFilterSheet(routeId);
  const dispatch = useAppDispatch();
  const t = useT();
  const { leagues, teams, gameweeks } = useFilterLists({ select, ...filterSheet });
  const sortOrder = {
    id: 'sortOrder',
    title: t('filters.selectSortOrder'),
    items: getPlayersInWatchlistSortOrders(),
    selectorFunction: select.sortBy,
    onPressItem: (sortBy: PlayersInWatchlistsSortOrders) => dispatch(list.change({ sortBy })),
  };
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.playersFilters')}
      MainComponent={PlayersInWatchlistFiltersMainComponent}
      id={routeId}
      lists={[sortOrder, leagues, teams, gameweeks]}
      resultsSelector={(state) => getResultCount(list.select(state))}
      resultsLoadingSelector={(state) => list.select(state).loading}
      onReset={() => dispatch(list.reset())}
    />
  );
};
