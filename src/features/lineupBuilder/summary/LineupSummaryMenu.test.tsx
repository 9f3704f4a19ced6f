import { act, screen } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { fetchDraftLineups } from '@/store/lineupBuilder/draftOperations';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { DEFAULT_DRAFT, openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LineupSummaryMenu } from './LineupSummaryMenu';

testApi();

test('what is open above a lineup closes once another phone has deleted that', async () => {
  const store = await openLineupBuilder();
  const [lineup] = Object.values(store.getState().lineups.entities);
  store.dispatch(setLineupBuilderSelectedLineup({ lineup }));
  renderScreen('LineupSummaryModal', LineupSummaryMenu, { store });
  await screen.findByRole('button', { name: 'Delete' });
  changeAnswer('groupBy=league', ({ leagues }) => {
    for (const { competitions } of leagues) for (const { multiEntryTeams } of competitions) multiEntryTeams.used = null;
  });
  await act(async () => {
    await store.dispatch(fetchDraftLineups({ draftUniqueId: DEFAULT_DRAFT }));
  });
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTabNavigator');
});
