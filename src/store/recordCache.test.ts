import { testApi } from '@/testing/testApi';
import { selectAllGamesToDisplay, selectBasketballPlayersStatsByGameByIds } from './games/selectors';
import { getBasketballGame } from './liveGames/operations';
import { createStore } from './store';

testApi();

test('an answer that tells nothing new lets no selector work anything out again', async () => {
  const store = createStore();
  const NOBODY: string[] = [];
  const selectors = [selectAllGamesToDisplay, selectBasketballPlayersStatsByGameByIds];
  const workings = async () => {
    await store.dispatch(getBasketballGame('k01209247'));
    selectAllGamesToDisplay(store.getState());
    selectBasketballPlayersStatsByGameByIds(store.getState(), NOBODY);
    return selectors.map((selector) => selector.recomputations());
  };
  const first = await workings();
  expect(Object.keys(store.getState().liveBasketballGameDetails.records)).toHaveLength(1);
  expect(await workings()).toEqual(first);
});
