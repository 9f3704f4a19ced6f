import { GET_PLAYERS_RANKINGS_ENDPOINT } from '@/api/endpoints';
import { Currencies } from '@/constants/currencies';
import { LastGames, PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import { CardsSortOrders } from '@/constants/playerRankings';
import { PlayerPositionsOptions } from '@/constants/positions';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { DISPLAYED_PLAYERS_RANKINGS_BATCH_SIZE, PLAYER_RANKING_DEFAULT_MIN_GAMES_PLAYED } from '@/constants/scouting';
import { Sports } from '@/constants/sports';
import { ALL_LEAGUES } from '@/i18n/leagueOptions';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import type { PlayersRankingRecord, PlayersRankingsFiltersRecord } from '@/records/scouting';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { getVisibleSortOrder } from '@/utils/playerRankings';
import { getUpperPriceBound } from '@/utils/prices';
import * as types from './operationTypes';

export const DEFAULT_PLAYERS_RANKINGS_FILTERS: PlayersRankingsFiltersRecord = {
  sport: Sports.VexaloFootball,
  lastGames: LastGames.L15,
  sortOrder: CardsSortOrders.AVG20_DESC,
  position: PlayerPositionsOptions.All,
  league: ALL_LEAGUES,
  minimumGamesPlayed: PLAYER_RANKING_DEFAULT_MIN_GAMES_PLAYED,
  u23Only: false,
  myPlayerOnly: false,
  competitionsEligible: [],
  gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
  scarcity: TradableUppercaseScarcities.Limited,
  currency: Currencies.eth,
  displayFloorPrice: true,
  floorPriceActivated: false,
  floorPrice: ['0', '100'],
  hidePlayerPictures: false,
};

/** Returns the query string of a rankings request. */
export const getFetchPlayersRankingsUrl = (filters: PlayersRankingsFiltersRecord): string => {
  const { floorPrice, gameweekFilterValue: gameweek } = filters;
  const pricePrefix = filters.displayFloorPrice ? 'floor' : 'val';
  const queryParams: [name: string, value: string | number | boolean][] = [
    ['u23', filters.u23Only],
    ['position', filters.position.toLowerCase()],
    ['league', filters.league],
    ['minApps', filters.minimumGamesPlayed],
    ['gw', gameweek === PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE ? '' : gameweek],
    ['sport', filters.sport],
    ['scoring', 'old'],
    ['inGallery', filters.myPlayerOnly],
    ['sort', filters.sortOrder],
    ...filters.competitionsEligible.map((id): [string, string] => ['competitionsEligible', id]),
  ];
  if (filters.floorPriceActivated)
    queryParams.push(
      [`${pricePrefix}_min`, floorPrice[0]],
      [`${pricePrefix}_max`, getUpperPriceBound(floorPrice[1])],
      [`${pricePrefix}_scarcity`, filters.scarcity],
      [`${pricePrefix}_currency`, filters.currency],
    );
  // The server only recognizes sort orders with an unencoded comma.
  const encode = (value: string | number | boolean) => encodeURIComponent(value).replaceAll('%2C', ',');
  return `?${queryParams.map(([name, value]) => `${name}=${encode(value)}`).join('&')}`;
};

/** The players of a sport, ranked by a stat or price. */
export const playersRankings: FilteredList<PlayersRankingsFiltersRecord, PlayersRankingRecord> = createFilteredList({
  name: 'playersRankings',
  filters: DEFAULT_PLAYERS_RANKINGS_FILTERS,
  storageKey: AsyncStorageKeys.PlayersRankingFilters,
  shownFor: { u23Only: [Sports.VexaloFootball] },
  getReplacedFilters: (filters) => ({ sortOrder: getVisibleSortOrder(filters) }),
  first: types.getPlayersRankings,
  next: types.getMorePlayersRankings,
  again: types.refetchPlayersRankings,
  pageSize: DISPLAYED_PLAYERS_RANKINGS_BATCH_SIZE,
  endsWithShortPage: true,
  request: (filters) => ({ endpoint: GET_PLAYERS_RANKINGS_ENDPOINT + getFetchPlayersRankingsUrl(filters) }),
  isList: true,
  parseResponse: (players: PlayersRankingRecord[]) => ({ players }),
  getRows: ({ players }) => players,
  // Rows without a player are only dropped later, because they count toward a full page.
  getRowId: (row) => row?.player?.PlayerId ?? '',
});

export const {
  loadFirst: getPlayersRankings,
  loadNext: getMorePlayersRankings,
  change: updatePlayersRankingsFilters,
  reset: resetPlayersRankingsFilters,
  selectFilters: selectPlayersRankingsFilters,
  selectVisibleRows: selectDisplayedPlayersRankings,
  set: setPlayersRankingsFilters,
} = playersRankings;
export const selectPlayersRankingsLoading = (state: RootState) => playersRankings.select(state).loading;
export const setHidePlayerPicture = (hidePlayerPictures: boolean) => setPlayersRankingsFilters({ hidePlayerPictures });
