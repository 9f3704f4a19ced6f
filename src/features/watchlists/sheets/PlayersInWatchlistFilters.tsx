import { AgeFilter } from '@/components/filters/AgeFilter';
import { FilterRow } from '@/components/filters/FilterRow';
import { PlayingStatusFilter } from '@/components/filters/PlayingStatusFilter';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { PLAYER_PRICES, PriceFilters } from '@/components/filters/PriceFilters';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { ScoreFilters } from '@/components/filters/ScoreFilters';
import { ScoreSelectors } from '@/components/filters/ScoreSelectors';
import { useFilterLists } from '@/components/filters/useFilterLists';
import type { PlayersInWatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { getBasketballPlayingStatusesWithAll, getFootballPlayingStatusesWithAll } from '@/i18n/playingStatusOptions';
import { getBaseballPositionsShort, getBasketballPositionsShort, getFootballPositions } from '@/i18n/positionOptions';
import { getPlayersInWatchlistSortOrders } from '@/i18n/watchlistOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { ScreenProps } from '@/navigation/routeParameters';
import { countOf } from '@/store/lists/listState';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { watchlistPlayersSheet } from '@/store/watchlists/pageFilters';

const LISTS = ['sortOrder', 'leagues', 'teams', 'gameweeks'] as const;
const getPositions = (sport: Sports) => {
  if (sport === Sports.VexaloBasketball) return getBasketballPositionsShort();
  return sport === Sports.VexaloBaseball ? getBaseballPositionsShort() : getFootballPositions();
};

const PlayersInWatchlistFiltersMainComponent = ({ id, openList }: MainComponentProps) => {
  const sheet = watchlistPlayersSheet(id);
  const { select } = sheet;
  const write = useWrite();
  const sport = useAppSelector(select.sport);
  const open = (name: (typeof LISTS)[number]) => openList({ listIndex: LISTS.indexOf(name) });
  return (
    <ScrollViewInDynamicList>
      <SubModalButton
        title={write('filters.sortOrder')}
        subtitleSelector={sheet.selectOrderLabel}
        onPress={() => open('sortOrder')}
      />
      <PositionFilter list={sheet} getPositions={getPositions} />
      <PlayingStatusFilter
        single
        list={sheet}
        field="playingStatus"
        getStatuses={
          sport === Sports.VexaloBasketball ? getBasketballPlayingStatusesWithAll : getFootballPlayingStatusesWithAll
        }
      />
      <FilterRow list={sheet} name="leagues" open={open} />
      <FilterRow list={sheet} name="teams" open={open} />
      <AgeFilter list={sheet} />
      <FilterRow list={sheet} name="gameweeks" open={open} />
      <ScoreFilters list={sheet} Selectors={ScoreSelectors} />
      <ScarcityFilter list={sheet} />
      <PriceFilters list={sheet} prices={PLAYER_PRICES} />
    </ScrollViewInDynamicList>
  );
};

/** Which players of a watchlist its page shows, and in what order. Each change counts at once. */
export const PlayersInWatchlistFilters = ({ route }: ScreenProps<'PlayersInWatchlistFilters'>) => {
  const { routeId = '' } = route.params;
  const { list, select, ...sheet } = watchlistPlayersSheet(routeId);
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { leagues, teams, gameweeks } = useFilterLists({ select, ...sheet });
  const sortOrder = {
    id: 'sortOrder',
    title: write('filters.selectSortOrder'),
    items: getPlayersInWatchlistSortOrders(),
    selectorFunction: select.sortBy,
    onPressItem: (sortBy: PlayersInWatchlistsSortOrders) => dispatch(list.change({ sortBy })),
  };
  return (
    <DynamicBottomSheetList
      mainTitle={write('filters.playersFilters')}
      MainComponent={PlayersInWatchlistFiltersMainComponent}
      id={routeId}
      lists={[sortOrder, leagues, teams, gameweeks]}
      resultsSelector={(state) => countOf(list.select(state))}
      resultsLoadingSelector={(state) => list.select(state).loading}
      onReset={() => dispatch(list.reset())}
    />
  );
};
