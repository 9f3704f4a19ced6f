import { Sports } from '@/constants/sports';
import { testApi } from '@/testing/testApi';
import { brings } from './brings';
import { getBasketballGame, updateGame } from './liveGames/operations';
import * as liveGames from './liveGames/operationTypes';
import { selectLiveGame, selectLiveGamePage } from './liveGames/selectors';
import { getPlayerPrices } from './players/operationTypes';
import { playersApi } from './players/playersApi';
import { createStore } from './store';

testApi();
const GAME = 'k01209247';

let isOdd = true;
const spoilt = () => {
  if (isOdd) throw new Error('odd');
  return null;
};
brings(liveGames.getBasketballGame, { prices: spoilt });
brings(getPlayerPrices, { alerts: spoilt });
beforeEach(() => {
  isOdd = true;
});

test('an answer that a slice cannot take in counts as failed, and the next one is taken', async () => {
  const store = createStore();
  const open = async () => {
    await store.dispatch(updateGame(GAME, Sports.VexaloBasketball));
    const game = selectLiveGame(store.getState(), GAME, Sports.VexaloBasketball);
    return [selectLiveGamePage(store.getState(), GAME)?.loadingState, !!game];
  };
  expect(await open()).toEqual(['rejected', false]);
  isOdd = false;
  expect(await open()).toEqual(['fulfilled', true]);
});

test('whoever has asked hears of the failure too', async () => {
  const asked = createStore().dispatch(getBasketballGame(GAME));
  expect(getBasketballGame.fulfilled.match(await asked)).toBe(false);
  await expect(asked.unwrap()).rejects.toBeDefined();
});

test('so it is in the request cache, where another try asks again', async () => {
  const asked = createStore().dispatch(playersApi.endpoints.getPlayerPrices.initiate({ playerId: 'p00011' }));
  expect(await asked).toMatchObject({ isError: true });
  await expect(asked.unwrap()).rejects.toBeDefined();
  isOdd = false;
  expect(await asked.refetch()).toMatchObject({ isSuccess: true, data: expect.any(Object) });
});
