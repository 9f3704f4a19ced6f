import { act, screen } from '@testing-library/react-native';
import { apiSlice } from '@/store/apiSlice';
import { selectAllFootballDrafts, selectExportToConfirm } from '@/store/lineupBuilder/draftSelectors';
import { draftsApi, exportLineups } from '@/store/lineupBuilder/exportLineups';
import {
  draftChosen,
  exportFailureRead,
  setNavigateToExportLineups,
  setRefetchCanExport,
} from '@/store/lineupBuilder/lineupBuilderSlice';
import { deleteFootballLineup, saveFootballLineup } from '@/store/lineupBuilder/lineupOperations';
import { selectHasExportFailed, selectLastExportedBatch } from '@/store/lineupBuilder/selectors';
import { NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { isFootballLineup } from '@/utils/lineupCards';
import { ConfirmPartialExport } from './ConfirmPartialExport';
import { ExportLineups } from './ExportLineups';

const api = testApi();

test('lineups that are deleted or put right from the list of invalid ones no longer count as such', async () => {
  const store = await openLineupBuilder();
  await store.dispatch(exportLineups({ force: false }));
  renderScreen('ExportLineupsStatus', ConfirmPartialExport, { store });
  expect(screen.getByText(/^6 out of 8 teams/)).toBeVisible();
  const [incomplete, withoutCaptain] = Object.values(store.getState().lineups.entities)
    .filter(isFootballLineup)
    .filter(({ invalid }) => invalid);

  await act(() => store.dispatch(deleteFootballLineup({ lineup: incomplete! })));
  expect(await screen.findByText(/^6 out of 7 teams/)).toBeVisible();
  const cards = withoutCaptain!.cards.map((entry, index) => entry && { ...entry, captain: !index });
  await act(() => store.dispatch(saveFootballLineup({ lineup: { ...withoutCaptain!, cards } })));
  expect(await screen.findByText(/^7 out of 7 teams/)).toBeVisible();
  expect(screen.queryByText('Invalid lineups')).toBeNull();
});

test('lineups that another phone has spoilt and deleted count as the export has found them', async () => {
  const store = await openLineupBuilder();
  const other = await openLineupBuilder();
  const [spoilt, deleted] = Object.values(other.getState().lineups.entities)
    .filter(isFootballLineup)
    .filter(({ invalid }) => !invalid);
  const cards = spoilt!.cards.map((entry) => entry && { ...entry, captain: false });
  await other.dispatch(saveFootballLineup({ lineup: { ...spoilt!, cards } }));
  await other.dispatch(deleteFootballLineup({ lineup: deleted! }));
  await store.dispatch(exportLineups({ force: false }));
  renderScreen('ExportLineupsStatus', ConfirmPartialExport, { store });
  // The other lineups are still being asked for.
  expect(screen.getByText(/^5 out of 8 teams/)).toBeVisible();
  expect(await screen.findByText(/^4 out of 7 teams/)).toBeVisible();
});

test('whoever closes the sheet before the export is answered finds below it how that one stands', async () => {
  const store = await openLineupBuilder();
  await store.dispatch(exportLineups({ force: false }));
  store.dispatch(setNavigateToExportLineups(false));
  renderScreen('LineupBuilder', ExportLineups, { store });
  api.delay('POST_EXPORT_LUB_DRAFT_ENDPOINT', 200);
  act(() => void store.dispatch(exportLineups({ force: true })));
  act(() => void store.dispatch(setRefetchCanExport(true)));
  expect(await screen.findByText('Waiting for confirmation on Vexalo')).toBeVisible();
});

test('a failure that came after the sheet was closed is read before the page asks about another export', async () => {
  const store = await openLineupBuilder();
  const other = await openLineupBuilder();
  await store.dispatch(exportLineups({ force: false }));
  store.dispatch(setNavigateToExportLineups(false));
  await other.dispatch(exportLineups({ force: true }));
  const { id: batchId } = selectLastExportedBatch(other.getState())!;
  const asked = { batchId, draftId: 'default', gameweekNumber: NEXT_GAMEWEEK.GwNumber };
  for (let step = 0; step < 3; step++)
    await other.dispatch(draftsApi.endpoints.getExportStatus.initiate(asked, { forceRefetch: true }));

  renderScreen('LineupBuilder', ExportLineups, { store });
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('POST_EXPORT_LUB_DRAFT_ENDPOINT', '500');
  const insisted = store.dispatch(exportLineups({ force: true }));
  act(() => void store.dispatch(setRefetchCanExport(true)));
  await act(() => insisted);
  await act(() => Promise.all(store.dispatch(apiSlice.util.getRunningQueriesThunk())));
  expect(selectHasExportFailed(store.getState())).toBe(true);
  act(() => void store.dispatch(exportFailureRead()));
  expect(await screen.findByText('Vexalo export partially successful')).toBeVisible();
});

test('a failed export offers to go on without invalid lineups only where they are its own draft’s', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { dispatch, getState } = await openLineupBuilder();
  await dispatch(exportLineups({ force: false }));
  const refused = selectExportToConfirm(getState());
  expect(refused).toMatchObject({ draft: 'default' });
  api.fault('POST_EXPORT_LUB_DRAFT_ENDPOINT', '500', { times: 2 });
  await dispatch(exportLineups({ force: true }));
  expect(selectExportToConfirm(getState())).toBe(refused);
  dispatch(draftChosen(selectAllFootballDrafts(getState())[1]!.id));
  await dispatch(exportLineups({ force: false }));
  expect(selectExportToConfirm(getState())).toBeUndefined();
});
