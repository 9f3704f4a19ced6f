import { testApi } from '@/testing/testApi';
import { selectAllGamesToDisplay, selectBasketballPlayersStatsByGameByIds } from './games/selectors';
import { getBasketballGame } from './liveGames/operations';
import { createStore } from './store';

testApi();

test('does not recompute selectors after a response without new data', async () => {
  const store = createStore();
  const NO_IDS: string[] = [];
  const selectors = [selectAllGamesToDisplay, selectBasketballPlayersStatsByGameByIds];
  const countRecomputations = async () => {
    await store.dispatch(getBasketballGame('k01209247'));
    selectAllGamesToDisplay(store.getState());
    selectBasketballPlayersStatsByGameByIds(store.getState(), NO_IDS);
    return selectors.map((selector) => selector.recomputations());
  };
  const initialCounts = await countRecomputations();
  expect(Object.keys(store.getState().liveBasketballGameDetails.records)).toHaveLength(1);
  expect(await countRecomputations()).toEqual(initialCounts);
});
