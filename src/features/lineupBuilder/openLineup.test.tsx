import { act, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { selectLineupBuilderPlayersLoading } from '@/store/lineupBuilder/selectors';
import { beginFootballLineup, openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { openUnsavedLineup } from './openLineup';

testApi();

test('a football lineup that is being filled opens again at its cards', async () => {
  const store = await openLineupBuilder();
  await beginFootballLineup(store).pick();
  renderScreen('LineupBuilder', () => null, { store });
  act(() => store.dispatch(openUnsavedLineup()));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ params: { screen: 'LineupSelection' } });
  await waitFor(() => expect(selectLineupBuilderPlayersLoading(store.getState())).toBe(false));
});
