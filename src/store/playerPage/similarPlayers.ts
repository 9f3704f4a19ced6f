import { POST_SIMILAR_PLAYERS } from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import { MAX_AGE_SELECTABLE, MIN_FOOTBALL_AGE_SELECTABLE } from '@/constants/filters';
import { AverageFilter } from '@/constants/playerPage';
import { PlayerPositionsOptions } from '@/constants/positions';
import type { SimilarPlayersFiltersRecord } from '@/records/playerPage';
import type { PlayerInfoRecord } from '@/records/players';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { filteredList, type FilteredList } from '@/store/lists/filteredList';
import { selectPlayerInfo } from '@/store/players/selectors';
import { entriesWith } from '@/utils/entriesWith';
import { getAveragesRanges } from '@/utils/playerPage';
import * as types from './operationTypes';

/** At first they are of the player's position, about as old and as good. */
export const getSimilarPlayersFilters = ({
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

/** Of the three lengths of time, the search takes the ranges of the chosen one alone. */
export const getPostSimilarPlayersBody = (filters: SimilarPlayersFiltersRecord, { player }: PlayerInfoRecord) => {
  const when = <Range>(length: AverageFilter, range: Range) => (filters.averageFilter === length ? range : []);
  return {
    player_id: player.PlayerId,
    position: filters.position,
    games_played_5: when(AverageFilter.L5, filters.gamesPlayed5),
    games_played_15: when(AverageFilter.L15, filters.gamesPlayed15),
    games_played_40: when(AverageFilter.L40, filters.gamesPlayed40),
    league: filters.league,
    age: filters.age,
    qb_5_range: when(AverageFilter.L5, filters.qb5Range),
    qb_15_range: when(AverageFilter.L15, filters.qb15Range),
    qb_40_range: when(AverageFilter.L40, filters.qb40Range),
    withNextGame: true,
    withPriceSplit: true,
  };
};

/** Each player page has its own. */
export const similarPlayers: FilteredList<SimilarPlayersFiltersRecord, PlayerFinderResultRecord, { routeId: string }> =
  filteredList({
    name: 'similarPlayers',
    kept: { by: 'routeId', find: (state, routeId) => state.playerStatsPage.entities[routeId]?.similarPlayers },
    filters: getSimilarPlayersFilters({}),
    first: types.getSimilarPlayers,
    again: types.refetchSimilarPlayers,
    onChange: 'wait', // the tab asks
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
    answer: (players: PlayerFinderResultRecord[], { routeId }) => ({
      players: entriesWith(players, 'player'),
      routeId,
    }),
    rows: ({ players }) => players ?? [],
    idOf: ({ player }) => player?.PlayerId ?? '',
  });

export const { loadFirst: getSimilarPlayers, loadAgain: refetchSimilarPlayers } = similarPlayers;
export const updateSimilarPlayersFilters = (change: { id: string; newFilters: Partial<SimilarPlayersFiltersRecord> }) =>
  similarPlayers.of(change.id).change(change.newFilters);
