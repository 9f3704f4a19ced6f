import { GET_LIVE_MARKET_ENDPOINT, GET_PLAYER_NEXT_GAMES_ENDPOINT } from '@/api/endpoints';
import { QBApi, recordOf } from '@/api/QBApi';
import type { LiveMarketAnswer, PlayerNextGamesRecord } from '@/records/playerPage';
import { operation } from '@/store/operation';
import { selectPlayerInfo } from '@/store/players/selectors';
import type { PlainOperation, RootState } from '@/store/store';
import { entriesWith } from '@/utils/entriesWith';
import * as types from './operationTypes';
import { openPlayerStatsPage } from './playerStatsPageSlice';
import { selectPlayerId, selectSafeMarketScarcity } from './selectors';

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
    return answer ? { liveTransactions: entriesWith(answer.cards, 'card'), routeId } : rejectWithValue(NO_ANSWER);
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
    if (!nextGames) return rejectWithValue(NO_ANSWER);
    return { nextGames: { ...nextGames, games: entriesWith(nextGames.games, 'game') }, routeId };
  },
  { question: ({ routeId }) => `playerNextGames ${routeId}` },
);
