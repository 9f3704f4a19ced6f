import { act, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { selectLineupBuilderPlayersLoading } from '@/store/lineupBuilder/selectors';
import { createFootballLineup, createLineupBuilderStore } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { openUnsavedLineup } from './openLineup';

testApi();

test('reopens an unsaved football lineup in the card selection', async () => {
  const store = await createLineupBuilderStore();
  await createFootballLineup(store).pick();
  renderScreen('LineupBuilder', () => null, { store });
  act(() => store.dispatch(openUnsavedLineup()));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ params: { screen: 'LineupSelection' } });
  await waitFor(() => expect(selectLineupBuilderPlayersLoading(store.getState())).toBe(false));
});
