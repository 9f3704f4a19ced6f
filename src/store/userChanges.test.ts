import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { createLineupBuilderStore, DEFAULT_DRAFT_UNIQUE_ID, GAMEWEEKS_BY_SPORT } from '@/testing/lineupBuilder';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import type { Endpoint } from '../../server/core/route';
import { fetchGames, pinGame } from './games/operations';
import { selectGameToDisplayById } from './games/selectors';
import { selectedGameweekChanged } from './gameweeks/operationTypes';
import { editDraft, fetchFootballLiteDrafts, removeAllLineups } from './lineupBuilder/draftOperations';
import { selectFootballDraftById } from './lineupBuilder/draftSelectors';
import { playersApi } from './players/playersApi';
import { selectPlayerHasPriceAlerts } from './players/selectors';
import { createPriceAlert, deleteAllPriceAlertsByPlayerId } from './priceAlerts/operations';
import { priceAlertsApi } from './priceAlerts/priceAlertsApi';
import { selectPriceAlertsForPlayer } from './priceAlerts/selectors';
import { hideLineup, unHideLineup } from './results/lineupsOperations';
import { selectBasketballLineupById } from './results/lineupsSelectors';
import { updateManagerLineups } from './results/managersApi';
import { getManagersWatchlists } from './results/managersOperations';
import { selectManagersSelectedWatchlist } from './results/managersSelectors';
import { createManagersWatchList, refetchManagersAfter } from './results/managersWatchlistChanges';
import { setCreationWatchListName } from './results/managersWatchlistEditorSlice';
import { getPlayersForPlayerFinder } from './scouting/foundPlayers';
import type { AppDispatch, RootState } from './store';
import { updateFavoriteScarcity } from './user/account';
import { selectFavoriteScarcity } from './user/selectors';
import { setUser } from './user/userSlice';
import { setPriceInfo } from './utils/utilsSlice';
import { setFavoritePlayer } from './watchlists/favoritePlayersSlice';
import { getCommunityWatchlists, getWatchlists } from './watchlists/listOperations';
import * as watchlists from './watchlists/operations';
import { getWatchlist } from './watchlists/pageOperations';
import { playerWatchlistLinksApi } from './watchlists/playerLinks';
import { selectFavoritePlayer, selectWatchlistById, selectWatchlistIsFollowed } from './watchlists/selectors';

const api = testApi();
const GAME_ID = 'f05608001';
const PLAYER_ID = 'p00011';
/** A player in the user's watchlist. */
const LISTED_PLAYER_ID = 'p01113';
const [OWN_WATCHLIST_ID, OTHER_WATCHLIST_ID, COMMUNITY_WATCHLIST_ID] = ['w0002', 'w0001', 'w0101'];
const BASKETBALL_GAMEWEEK = GAMEWEEKS_BY_SPORT[Sports.VexaloBasketball][0]!;
const BASKETBALL_LINEUP_ID = 'basketball-week0120-champion_rare--marie-orvelin-1';

const { getPlayerLinksToWatchlists } = playerWatchlistLinksApi.endpoints;
const fetchPlayerAlerts = (playerId: string) => priceAlertsApi.endpoints.getPlayerPriceAlerts.initiate({ playerId });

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
    'link between a player and a watchlist',
    {
      fetchState: (dispatch) => dispatch(getPlayerLinksToWatchlists.initiate(PLAYER_ID)),
      changeState: (dispatch) => dispatch(watchlists.addPlayerToWatchlist(PLAYER_ID, OWN_WATCHLIST_ID)),
      isOn: (state) =>
        getPlayerLinksToWatchlists
          .select(PLAYER_ID)(state)
          .data?.some(({ isItemInWatchlist }) => isItemInWatchlist),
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
  [
    'watchlist deletion',
    {
      fetchState: (dispatch) => dispatch(getWatchlist(OWN_WATCHLIST_ID)),
      changeState: (dispatch) => dispatch(watchlists.deleteWatchlist(OWN_WATCHLIST_ID)),
      isOn: (state) => !selectWatchlistById(state, OWN_WATCHLIST_ID),
    },
  ],
  [
    'cleared heart',
    {
      fetchState: (dispatch) => {
        dispatch(setFavoritePlayer({ id: LISTED_PLAYER_ID, isFavorite: true }));
        return dispatch(watchlists.getPlayerFavoriteStatus(LISTED_PLAYER_ID));
      },
      changeState: (dispatch) => dispatch(watchlists.deleteWatchlist(OWN_WATCHLIST_ID)),
      isOn: (state) => !selectFavoritePlayer(state, LISTED_PLAYER_ID),
    },
  ],
  [
    'heart added after a deletion',
    {
      fetchState: (dispatch) => dispatch(watchlists.getPlayerFavoriteStatus(LISTED_PLAYER_ID)),
      changeState: async (dispatch) => {
        await dispatch(watchlists.deleteWatchlist(OWN_WATCHLIST_ID));
        await dispatch(watchlists.addPlayerToWatchlist(PLAYER_ID, OTHER_WATCHLIST_ID));
      },
      isOn: (state) => selectFavoritePlayer(state, PLAYER_ID)?.isFavorite,
    },
  ],
  [
    'heart added before a deletion',
    {
      fetchState: (dispatch) => dispatch(watchlists.getPlayerFavoriteStatus(PLAYER_ID)),
      changeState: async (dispatch) => {
        await dispatch(watchlists.addPlayerToWatchlist(PLAYER_ID, OTHER_WATCHLIST_ID));
        await dispatch(watchlists.deleteWatchlist(OWN_WATCHLIST_ID));
      },
      // The deletion clears hearts, so that they are fetched again.
      isOn: (state) =>
        !selectWatchlistById(state, OWN_WATCHLIST_ID) && selectFavoritePlayer(state, PLAYER_ID)?.isFavorite !== false,
    },
  ],
  [
    'price alert added after a deletion',
    {
      fetchState: (dispatch) => dispatch(fetchPlayerAlerts('p00045')),
      changeState: async (dispatch) => {
        await dispatch(deleteAllPriceAlertsByPlayerId({ playerId: PLAYER_ID }));
        await dispatch(createPriceAlert({ playerId: PLAYER_ID }));
        await dispatch(fetchPlayerAlerts(PLAYER_ID));
      },
      isOn: (state) => selectPriceAlertsForPlayer(state, PLAYER_ID).length > 0,
    },
  ],
  [
    'hidden basketball lineup',
    {
      fetchState: (dispatch) =>
        dispatch(updateManagerLineups('marie-orvelin', BASKETBALL_GAMEWEEK)) as Promise<unknown>,
      changeState: (dispatch) => dispatch(hideLineup({ lineupId: BASKETBALL_LINEUP_ID })),
      isOn: (state) => selectBasketballLineupById(state, BASKETBALL_LINEUP_ID)?.hidden,
    },
  ],
  [
    'new manager watchlist',
    {
      fetchState: (dispatch) => dispatch(getManagersWatchlists()),
      changeState: (dispatch) => {
        dispatch(setCreationWatchListName('Friends'));
        return dispatch(refetchManagersAfter(async () => !!(await dispatch(createManagersWatchList()).unwrap())));
      },
      isOn: (state) => selectManagersSelectedWatchlist(state)?.name === 'Friends',
    },
  ],
  [
    'draft name',
    {
      fetchState: (dispatch) => dispatch(fetchFootballLiteDrafts()),
      changeState: (dispatch) => dispatch(editDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID, draftName: 'Plan C' })),
      isOn: (state) => selectFootballDraftById(state, DEFAULT_DRAFT_UNIQUE_ID)?.draft_name === 'Plan C',
    },
  ],
  [
    'removal of lineups',
    {
      fetchState: (dispatch) => dispatch(fetchFootballLiteDrafts()),
      changeState: (dispatch) => dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID })),
      isOn: (state) => !selectFootballDraftById(state, DEFAULT_DRAFT_UNIQUE_ID)?.total_lineups,
    },
  ],
  [
    'favorite scarcity',
    {
      fetchState: (dispatch) => dispatch(getPlayersForPlayerFinder()),
      changeState: (dispatch) => dispatch(updateFavoriteScarcity(TradableUppercaseScarcities.Unique)),
      isOn: (state) => selectFavoriteScarcity(state) === TradableUppercaseScarcities.Unique,
    },
  ],
])('keeps a %s when the response to an older request arrives', async (_, { fetchState, changeState, isOn }) => {
  const store = await createLineupBuilderStore();
  store.dispatch(setUser({ isConnected: true }));
  store.dispatch(setPriceInfo({ eth: 1, eur: 2000 }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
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

test.each<
  [string, Endpoint, (dispatch: AppDispatch, isLast: boolean) => Promise<unknown>, (state: RootState) => boolean]
>([
  [
    'names',
    'POST_EDIT_DRAFT',
    (dispatch, isLast) =>
      dispatch(editDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID, draftName: isLast ? 'Plan D' : 'Plan C' })),
    (state) => selectFootballDraftById(state, DEFAULT_DRAFT_UNIQUE_ID)?.draft_name === 'Plan D',
  ],
  [
    'taps on the pin of a game',
    'POST_PIN_GAME',
    (dispatch, isLast) => dispatch(pinGame({ gameId: GAME_ID, pin: !isLast })),
    (state) => selectGameToDisplayById(state, GAME_ID)?.pinned === false,
  ],
  [
    'taps on the pin of a watchlist',
    'POST_PIN_WATCHLIST_ENDPOINT',
    (dispatch, isLast) => dispatch(watchlists.togglePinWatchlist({ watchlistId: OWN_WATCHLIST_ID, isPinned: isLast })),
    (state) => selectWatchlistById(state, OWN_WATCHLIST_ID)?.isPinned === false,
  ],
  [
    'changes to the visibility of a lineup',
    'POST_VX5_HIDE_LINEUP',
    (dispatch, isLast) => dispatch((isLast ? unHideLineup : hideLineup)({ lineupId: BASKETBALL_LINEUP_ID })),
    (state) => selectBasketballLineupById(state, BASKETBALL_LINEUP_ID)?.hidden === false,
  ],
])(
  'keeps the last of two quick %s, even if the first one takes longer to save',
  async (_, endpoint, change, isKept) => {
    const store = await createLineupBuilderStore();
    store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
    await store.dispatch(fetchGames());
    await store.dispatch(getWatchlists());
    await store.dispatch(updateManagerLineups('marie-orvelin', BASKETBALL_GAMEWEEK));
    api.delay(endpoint, 50);
    const firstChange = change(store.dispatch, false);
    await waitUntil(() => api.requests(endpoint).length > 0);
    api.delay(endpoint, 0);
    await Promise.all([firstChange, change(store.dispatch, true)]);
    expect(isKept(store.getState())).toBe(true);
  },
);
