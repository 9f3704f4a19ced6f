import { StackActions } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';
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

test('whoever finds all screens begun anew goes on with the position that he was filling', async () => {
  const store = await openLineupBuilder();
  await beginFootballLineup(store).pick();
  const getPosition = () => store.getState().lineupBuilder.positionSelected;
  const position = getPosition();
  const { unmount } = renderScreen('LineupSelection', LineupSelection, { store });
  await waitFor(() => expect(store.getState().lineupBuilder.playersLoading).toBe(false));
  unmount();
  expect(getPosition()).toBe(position);
});
