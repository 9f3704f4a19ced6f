import { screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import type { DraftRecord } from '@/records/lineupBuilder';
import { selectAllLineupBuilderDrafts } from '@/store/lineupBuilder/draftSelectors';
import { draftAdded } from '@/store/lineupBuilder/operationTypes';
import { changeAnswer } from '@/testing/changeAnswer';
import { openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { CreateLineup } from './CreateLineup';

testApi();

test('a draft that has a lineup in each division says that there is no other one; a new one waits for them', async () => {
  changeAnswer('allWithLineups', ([draft, other]) => {
    draft.Competitions.splice(draft.Lineups.length);
    other.Competitions = null;
  });
  const store = await openLineupBuilder(Sports.VexaloBasketball);
  const [{ gameweekId, sport }, other] = selectAllLineupBuilderDrafts(store.getState()) as [DraftRecord, DraftRecord];
  const open = (draftId: string) =>
    renderScreen('CreateLineup', CreateLineup, {
      store,
      params: { draftId, draftUniqueId: draftId + gameweekId + sport },
    });
  for (const draftId of ['default', other.draft_id]) {
    open(draftId);
    expect(screen.getByText('No results found')).toBeVisible();
  }
  store.dispatch(draftAdded({ draft_id: 'new', draft_name: '', gameweekId, sport }));
  open('new');
  expect(screen.queryByText('No results found')).toBeNull();
});
