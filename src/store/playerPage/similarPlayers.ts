import { POST_SIMILAR_PLAYERS } from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import { MAX_AGE_SELECTABLE, MIN_FOOTBALL_AGE_SELECTABLE } from '@/constants/filters';
import { AverageFilter } from '@/constants/playerPage';
import { PlayerPositionsOptions } from '@/constants/positions';
import type { SimilarPlayersFiltersRecord } from '@/records/playerPage';
import type { PlayerInfoRecord } from '@/records/players';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import { selectPlayerInfo } from '@/store/players/selectors';
import { getAveragesRanges } from '@/utils/playerPage';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';

/** Returns the initial filters, which match players in the same position with a similar age and performance. */
export const getInitialSimilarPlayersFilters = ({
  player,
  averages,
}: Partial<PlayerInfoRecord>): SimilarPlayersFiltersRecord => ({
  ...getAveragesRanges(averages),
  age: [
    Math.max((player?.Age ?? 0) - 2, MIN_FOOTBALL_AGE_SELECTABLE),
    Math.min((player?.Age ?? MAX_AGE_SELECTABLE) + 2, MAX_AGE_SELECTABLE),
  ],
  averageFilter: AverageFilter.L15,
  league: 'all',
  position: player?.Position ?? PlayerPositionsOptions.All,
});

/** Returns the request body, which only contains the ranges for the selected average. */
export const getPostSimilarPlayersBody = (filters: SimilarPlayersFiltersRecord, { player }: PlayerInfoRecord) => {
  const getRangeIfSelected = <Range>(average: AverageFilter, range: Range) =>
    filters.averageFilter === average ? range : [];
  return {
    player_id: player.PlayerId,
    position: filters.position,
    games_played_5: getRangeIfSelected(AverageFilter.L5, filters.gamesPlayed5),
    games_played_15: getRangeIfSelected(AverageFilter.L15, filters.gamesPlayed15),
    games_played_40: getRangeIfSelected(AverageFilter.L40, filters.gamesPlayed40),
    league: filters.league,
    age: filters.age,
    qb_5_range: getRangeIfSelected(AverageFilter.L5, filters.qb5Range),
    qb_15_range: getRangeIfSelected(AverageFilter.L15, filters.qb15Range),
    qb_40_range: getRangeIfSelected(AverageFilter.L40, filters.qb40Range),
    withNextGame: true,
    withPriceSplit: true,
  };
};

/** Players similar to the one on a player page. Each page has its own list. */
export const similarPlayers: FilteredList<SimilarPlayersFiltersRecord, PlayerFinderResultRecord, { routeId: string }> =
  createFilteredList({
    name: 'similarPlayers',
    kept: { by: 'routeId', find: (state, routeId) => state.playerStatsPage.entities[routeId]?.similarPlayers },
    filters: getInitialSimilarPlayersFilters({}),
    first: types.getSimilarPlayers,
    again: types.refetchSimilarPlayers,
    onChange: 'wait', // the filter sheet starts the new search itself
    request: (filters, state, { routeId }) => {
      const info = selectPlayerInfo(state, state.playerStatsPage.entities[routeId]?.playerId ?? '');
      return (
        info && {
          endpoint: `${POST_SIMILAR_PLAYERS}?resizeWidth=640`,
          method: RestMethods.Post,
          body: getPostSimilarPlayersBody(filters, info),
        }
      );
    },
    isList: true,
    parseResponse: (players: PlayerFinderResultRecord[], { routeId }) => ({
      players: withFields(players, 'player'),
      routeId,
    }),
    getRows: ({ players }) => players ?? [],
    getRowId: ({ player }) => player?.PlayerId ?? '',
  });

export const { loadFirst: getSimilarPlayers, loadAgain: refetchSimilarPlayers } = similarPlayers;
export const updateSimilarPlayersFilters = (change: { id: string; newFilters: Partial<SimilarPlayersFiltersRecord> }) =>
  similarPlayers.of(change.id).change(change.newFilters);
