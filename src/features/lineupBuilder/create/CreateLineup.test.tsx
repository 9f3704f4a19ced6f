import { screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import type { DraftRecord } from '@/records/lineupBuilder';
import { selectAllLineupBuilderDrafts } from '@/store/lineupBuilder/draftSelectors';
import { draftAdded } from '@/store/lineupBuilder/operationTypes';
import { changeResponse } from '@/testing/changeResponse';
import { createLineupBuilderStore } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { CreateLineup } from './CreateLineup';

testApi();

test('shows "No results found" if every division has a lineup, but not while a new draft loads', async () => {
  changeResponse('allWithLineups', ([draft, otherDraft]) => {
    draft.Competitions.splice(draft.Lineups.length);
    otherDraft.Competitions = null;
  });
  const store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const [{ gameweekId, sport }, otherDraft] = selectAllLineupBuilderDrafts(store.getState()) as [
    DraftRecord,
    DraftRecord,
  ];
  const renderCreateLineup = (draftId: string) =>
    renderScreen('CreateLineup', CreateLineup, {
      store,
      params: { draftId, draftUniqueId: draftId + gameweekId + sport },
    });
  for (const draftId of ['default', otherDraft.draft_id]) {
    renderCreateLineup(draftId);
    expect(screen.getByText('No results found')).toBeVisible();
  }
  store.dispatch(draftAdded({ draft_id: 'new', draft_name: '', gameweekId, sport }));
  renderCreateLineup('new');
  expect(screen.queryByText('No results found')).toBeNull();
});
