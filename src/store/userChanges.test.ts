import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { playersApi } from './players/playersApi';
import { selectPlayerHasPriceAlerts } from './players/selectors';
import { createPriceAlert } from './priceAlerts/operations';
import { createStore, type AppDispatch, type RootState } from './store';
import { setUser } from './user/userSlice';
import { getCommunityWatchlists, getWatchlists } from './watchlists/listOperations';
import * as watchlists from './watchlists/operations';
import { getWatchlist } from './watchlists/pageOperations';
import { selectFavoritePlayer, selectWatchlistById, selectWatchlistIsFollowed } from './watchlists/selectors';

testApi();
const PLAYER_ID = 'p00011';
const [OWN_WATCHLIST_ID, COMMUNITY_WATCHLIST_ID] = ['w0002', 'w0101'];

interface UserChangeCase {
  fetchState: (dispatch: AppDispatch) => Promise<unknown>;
  changeState: (dispatch: AppDispatch) => Promise<unknown>;
  isOn: (state: RootState) => boolean | undefined;
}
test.each<[string, UserChangeCase]>([
  [
    'favorite',
    {
      fetchState: (dispatch) => dispatch(watchlists.getPlayerFavoriteStatus(PLAYER_ID)),
      changeState: (dispatch) => dispatch(watchlists.addPlayerToWatchlist(PLAYER_ID, OWN_WATCHLIST_ID)),
      isOn: (state) => selectFavoritePlayer(state, PLAYER_ID)?.isFavorite,
    },
  ],
  [
    'price alert',
    {
      fetchState: (dispatch) => dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: PLAYER_ID })),
      changeState: (dispatch) => dispatch(createPriceAlert({ playerId: PLAYER_ID })),
      isOn: (state) => selectPlayerHasPriceAlerts(state, PLAYER_ID),
    },
  ],
  [
    'pinned watchlist',
    {
      fetchState: (dispatch) => dispatch(getWatchlist(OWN_WATCHLIST_ID)),
      changeState: (dispatch) =>
        dispatch(watchlists.togglePinWatchlist({ watchlistId: OWN_WATCHLIST_ID, isPinned: false })),
      isOn: (state) => selectWatchlistById(state, OWN_WATCHLIST_ID)?.isPinned,
    },
  ],
  [
    'followed watchlist',
    {
      fetchState: (dispatch) => dispatch(getWatchlist(COMMUNITY_WATCHLIST_ID)),
      changeState: (dispatch) => dispatch(watchlists.toggleFollowWatchlist(COMMUNITY_WATCHLIST_ID)),
      isOn: (state) => selectWatchlistIsFollowed(state, COMMUNITY_WATCHLIST_ID),
    },
  ],
])('keeps a %s when the response to an older request arrives', async (_, { fetchState, changeState, isOn }) => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  await store.dispatch(getWatchlists());
  await store.dispatch(getCommunityWatchlists());
  const { responded, arrive } = holdNextResponse();
  const lateRequest = fetchState(store.dispatch);
  await responded;
  expect(isOn(store.getState())).toBeFalsy();
  await changeState(store.dispatch);
  arrive();
  await lateRequest;
  expect(isOn(store.getState())).toBe(true);
});
