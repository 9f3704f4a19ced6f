import { holdNextAnswer } from '@/testing/holdNextAnswer';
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
const PLAYER = 'p00011';
/** The manager's own, and one of the community. */
const [OWN, OTHER] = ['w0002', 'w0101'];

interface Switch {
  ask: (dispatch: AppDispatch) => Promise<unknown>;
  press: (dispatch: AppDispatch) => Promise<unknown>;
  isOn: (state: RootState) => boolean | undefined;
}
test.each<[string, Switch]>([
  [
    'favourite',
    {
      ask: (dispatch) => dispatch(watchlists.getPlayerFavoriteStatus(PLAYER)),
      press: (dispatch) => dispatch(watchlists.addPlayerToWatchlist(PLAYER, OWN)),
      isOn: (state) => selectFavoritePlayer(state, PLAYER)?.isFavorite,
    },
  ],
  [
    'price alert',
    {
      ask: (dispatch) => dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: PLAYER })),
      press: (dispatch) => dispatch(createPriceAlert({ playerId: PLAYER })),
      isOn: (state) => selectPlayerHasPriceAlerts(state, PLAYER),
    },
  ],
  [
    'pinned list',
    {
      ask: (dispatch) => dispatch(getWatchlist(OWN)),
      press: (dispatch) => dispatch(watchlists.togglePinWatchlist({ watchlistId: OWN, isPinned: false })),
      isOn: (state) => selectWatchlistById(state, OWN)?.isPinned,
    },
  ],
  [
    'followed list',
    {
      ask: (dispatch) => dispatch(getWatchlist(OTHER)),
      press: (dispatch) => dispatch(watchlists.toggleFollowWatchlist(OTHER)),
      isOn: (state) => selectWatchlistIsFollowed(state, OTHER),
    },
  ],
])('a %s stays, though an answer comes that was asked for before it', async (_, { ask, press, isOn }) => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  await store.dispatch(getWatchlists());
  await store.dispatch(getCommunityWatchlists());
  const { given, arrive } = holdNextAnswer();
  const late = ask(store.dispatch);
  await given;
  expect(isOn(store.getState())).toBeFalsy();
  await press(store.dispatch);
  arrive();
  await late;
  expect(isOn(store.getState())).toBe(true);
});
