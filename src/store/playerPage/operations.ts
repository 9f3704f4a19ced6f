import { GET_LIVE_MARKET_ENDPOINT, GET_PLAYER_NEXT_GAMES_ENDPOINT } from '@/api/endpoints';
import { QBApi, getData } from '@/api/QBApi';
import type { LiveMarketResponse, PlayerNextGamesRecord } from '@/records/playerPage';
import { createOperation } from '@/store/createOperation';
import { selectPlayerInfo } from '@/store/players/selectors';
import type { AppThunk, RootState } from '@/store/store';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';
import { openPlayerStatsPage } from './playerStatsPageSlice';
import { selectPlayerId, selectSafeMarketScarcity } from './selectors';

const NO_RESPONSE_ERROR = 'No response';
const selectPlayerInfoForPage = (state: RootState, routeId: string) =>
  selectPlayerInfo(state, selectPlayerId(state, routeId) ?? '');

/** Opens a player page immediately if the player is cached, because the page's own request may take longer. */
export const openPlayerPageFromCache =
  ({ playerId, routeId }: { playerId: string; routeId: string }): AppThunk<void> =>
  (dispatch, getState) => {
    const info = selectPlayerInfo(getState(), playerId);
    if (info) dispatch(openPlayerStatsPage({ id: routeId, info }));
  };

/** Fetches the player's cards for sale in the scarcity that is selected on the page. */
export const getLiveMarketData = createOperation(
  types.getLiveMarketData,
  async ({ routeId }, { getState, rejectWithValue }) => {
    const playerId = selectPlayerId(getState(), routeId);
    if (!playerId) {
      console.error('[getLiveMarketData] missing data, cannot fetch live market data');
      return rejectWithValue('No player');
    }
    const [player, scarcity] = [playerId, selectSafeMarketScarcity(getState(), routeId)].map(encodeURIComponent);
    const endpoint = `${GET_LIVE_MARKET_ENDPOINT}${player}&scarcity=${scarcity}`;
    const response = getData(await QBApi<LiveMarketResponse>({ endpoint }));
    return response
      ? { liveTransactions: withFields(response.cards, 'card'), routeId }
      : rejectWithValue(NO_RESPONSE_ERROR);
  },
  { takeLatest: ({ routeId }) => `liveMarket ${routeId}` },
);

export const getPlayerNextGames = createOperation(
  types.getPlayerNextGames,
  async ({ routeId }, { getState, rejectWithValue }) => {
    const info = selectPlayerInfoForPage(getState(), routeId);
    if (!info) {
      console.error('[getPlayerNextGames] no player info');
      return rejectWithValue('No player');
    }
    const endpoint = GET_PLAYER_NEXT_GAMES_ENDPOINT + encodeURIComponent(info.player.PlayerId);
    const nextGames = getData(await QBApi<PlayerNextGamesRecord>({ endpoint }));
    if (!nextGames) return rejectWithValue(NO_RESPONSE_ERROR);
    return { nextGames: { ...nextGames, games: withFields(nextGames.games, 'game') }, routeId };
  },
  { takeLatest: ({ routeId }) => `playerNextGames ${routeId}` },
);
