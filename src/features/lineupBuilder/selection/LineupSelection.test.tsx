import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import { beginFootballLineup, openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LineupSelection } from './LineupSelection';

testApi();

test.each([
  ['a press on the tab keeps what was picked', StackActions.popToTop(), 1],
  ['the way back gives it up', StackActions.pop(), 0],
])('%s', async (_, action, cards) => {
  const store = await openLineupBuilder();
  await beginFootballLineup(store).pick();
  renderScreen('LineupSelection', LineupSelection, { store });
  await act(async () => navigationRef.dispatch(action));
  expect(selectUnsavedLineup(store.getState())?.cards ?? []).toHaveLength(cards);
});
