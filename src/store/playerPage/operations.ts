import { GET_LIVE_MARKET_ENDPOINT, GET_PLAYER_NEXT_GAMES_ENDPOINT, POST_SIMILAR_PLAYERS } from '@/api/endpoints';
import { QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { AverageFilter } from '@/constants/playerPage';
import type { LiveMarketAnswer, PlayerNextGamesRecord, SimilarPlayersFiltersRecord } from '@/records/playerPage';
import type { PlayerInfoRecord } from '@/records/players';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { operation } from '@/store/operation';
import { selectPlayerInfo } from '@/store/players/selectors';
import type { PlainOperation, RootState } from '@/store/store';
import * as types from './operationTypes';
import { openPlayerStatsPage, setSimilarPlayersFilters } from './playerStatsPageSlice';
import { selectPlayerId, selectSafeMarketScarcity, selectSimilarPlayersFilters } from './selectors';

const NO_ANSWER = 'No answer';
const selectInfo = (state: RootState, routeId: string) => selectPlayerInfo(state, selectPlayerId(state, routeId) ?? '');

/** A player who is known already is seen at once: his page's own question may be answered later. */
export const openPageEarly =
  ({ playerId, routeId }: { playerId: string; routeId: string }): PlainOperation<void> =>
  (dispatch, getState) => {
    const info = selectPlayerInfo(getState(), playerId);
    if (info) dispatch(openPlayerStatsPage({ id: routeId, info }));
  };

/** The player's cards that are on sale, in the scarcity that the page shows. */
export const getLiveMarketData = operation(
  types.getLiveMarketData,
  async ({ routeId }, { getState, rejectWithValue }) => {
    const playerId = selectPlayerId(getState(), routeId);
    if (!playerId) {
      console.error('[getLiveMarketData] missing data, cannot fetch live market data');
      return rejectWithValue('No player');
    }
    const [player, scarcity] = [playerId, selectSafeMarketScarcity(getState(), routeId)].map(encodeURIComponent);
    const endpoint = `${GET_LIVE_MARKET_ENDPOINT}${player}&scarcity=${scarcity}`;
    const answer = recordOf(await QBApi<LiveMarketAnswer>({ endpoint }));
    return answer ? { liveTransactions: answer.cards ?? [], routeId } : rejectWithValue(NO_ANSWER);
  },
  { question: ({ routeId }) => `liveMarket ${routeId}` },
);

export const getPlayerNextGames = operation(
  types.getPlayerNextGames,
  async ({ routeId }, { getState, rejectWithValue }) => {
    const info = selectInfo(getState(), routeId);
    if (!info) {
      console.error('[getPlayerNextGames] no player info');
      return rejectWithValue('No player');
    }
    const endpoint = GET_PLAYER_NEXT_GAMES_ENDPOINT + encodeURIComponent(info.player.PlayerId);
    const nextGames = recordOf(await QBApi<PlayerNextGamesRecord>({ endpoint }));
    return nextGames ? { nextGames, routeId } : rejectWithValue(NO_ANSWER);
  },
  { question: ({ routeId }) => `playerNextGames ${routeId}` },
);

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

export const getSimilarPlayers = operation(
  types.getSimilarPlayers,
  async ({ routeId }, { getState, rejectWithValue }) => {
    const info = selectInfo(getState(), routeId);
    const filters = selectSimilarPlayersFilters(getState(), routeId);
    if (!info || !filters) return rejectWithValue('No player');
    const endpoint = `${POST_SIMILAR_PLAYERS}?resizeWidth=640`;
    const body = getPostSimilarPlayersBody(filters, info);
    const players = recordOf(await QBApi<PlayerFinderResultRecord[]>({ endpoint, method: RestMethods.Post, body }));
    return players ? { players, routeId } : rejectWithValue(NO_ANSWER);
  },
  { question: ({ routeId }) => `similarPlayers ${routeId}` },
);

/** The tab asks again when the filters have changed. */
export const updateSimilarPlayersFilters =
  (change: { id: string; newFilters: Partial<SimilarPlayersFiltersRecord> }): PlainOperation<void> =>
  (dispatch) =>
    void dispatch(setSimilarPlayersFilters(change));
