import { act, screen } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { fetchDraftLineups } from '@/store/lineupBuilder/draftOperations';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { changeResponse } from '@/testing/changeResponse';
import { DEFAULT_DRAFT_UNIQUE_ID, createLineupBuilderStore } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LineupSummaryMenu } from './LineupSummaryMenu';

testApi();

test('closes when the lineup is deleted on another device', async () => {
  const store = await createLineupBuilderStore();
  const [lineup] = Object.values(store.getState().lineups.entities);
  store.dispatch(setLineupBuilderSelectedLineup({ lineup }));
  renderScreen('LineupSummaryModal', LineupSummaryMenu, { store });
  await screen.findByRole('button', { name: 'Delete' });
  changeResponse('groupBy=league', ({ leagues }) => {
    for (const { competitions } of leagues) for (const { multiEntryTeams } of competitions) multiEntryTeams.used = null;
  });
  await act(async () => {
    await store.dispatch(fetchDraftLineups({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  });
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTabNavigator');
});
