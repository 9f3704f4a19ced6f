import { Sports } from '@/constants/sports';
import { testApi } from '@/testing/testApi';
import { getBasketballGame, updateGame } from './liveGames/operations';
import * as liveGames from './liveGames/operationTypes';
import { selectLiveGame, selectLiveGamePage } from './liveGames/selectors';
import { getPlayerPrices } from './players/operationTypes';
import { playersApi } from './players/playersApi';
import { providesRecords } from './sharedRecords';
import { createStore } from './store';

testApi();
const GAME_ID = 'k01209247';

let isMalformed = true;
const throwIfMalformed = () => {
  if (isMalformed) throw new Error('odd');
  return null;
};
providesRecords(liveGames.getBasketballGame, { prices: throwIfMalformed });
providesRecords(getPlayerPrices, { alerts: throwIfMalformed });
beforeEach(() => {
  isMalformed = true;
});

test("treats a response that a slice can't process as failed, and accepts the next one", async () => {
  const store = createStore();
  const openGame = async () => {
    await store.dispatch(updateGame(GAME_ID, Sports.VexaloBasketball));
    const game = selectLiveGame(store.getState(), GAME_ID, Sports.VexaloBasketball);
    return [selectLiveGamePage(store.getState(), GAME_ID)?.loadingState, !!game];
  };
  expect(await openGame()).toEqual(['rejected', false]);
  isMalformed = false;
  expect(await openGame()).toEqual(['fulfilled', true]);
});

test('rejects the request of the caller if the response is malformed', async () => {
  const request = createStore().dispatch(getBasketballGame(GAME_ID));
  expect(getBasketballGame.fulfilled.match(await request)).toBe(false);
  await expect(request.unwrap()).rejects.toBeDefined();
});

test('rejects an RTK Query request if the response is malformed, and allows a refetch', async () => {
  const request = createStore().dispatch(playersApi.endpoints.getPlayerPrices.initiate({ playerId: 'p00011' }));
  expect(await request).toMatchObject({ isError: true });
  await expect(request.unwrap()).rejects.toBeDefined();
  isMalformed = false;
  expect(await request.refetch()).toMatchObject({ isSuccess: true, data: expect.any(Object) });
});
