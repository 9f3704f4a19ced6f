import { Sports } from '@/constants/sports';
import { testApi } from '@/testing/testApi';
import { brings } from './brings';
import { updateGame } from './liveGames/operations';
import { getBasketballGame } from './liveGames/operationTypes';
import { selectLiveGame, selectLiveGamePage } from './liveGames/selectors';
import { createStore } from './store';

testApi();
const GAME = 'k01209247';

test('an answer that a slice cannot take in counts as failed, and the next one is taken', async () => {
  const store = createStore();
  let isOdd = true;
  brings(getBasketballGame, {
    prices: () => {
      if (isOdd) throw new Error('odd');
      return null;
    },
  });
  const open = async () => {
    await store.dispatch(updateGame(GAME, Sports.VexaloBasketball));
    const game = selectLiveGame(store.getState(), GAME, Sports.VexaloBasketball);
    return [selectLiveGamePage(store.getState(), GAME)?.loadingState, !!game];
  };
  expect(await open()).toEqual(['rejected', false]);
  isOdd = false;
  expect(await open()).toEqual(['fulfilled', true]);
});
