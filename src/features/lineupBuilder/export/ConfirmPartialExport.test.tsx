import { act, screen } from '@testing-library/react-native';
import { apiSlice } from '@/store/apiSlice';
import { selectAllFootballDrafts, selectExportToConfirm } from '@/store/lineupBuilder/draftSelectors';
import { draftsApi, exportLineups } from '@/store/lineupBuilder/exportLineups';
import {
  draftSelectedByUser,
  exportFailureRead,
  setNavigateToExportLineups,
  setRefetchCanExport,
} from '@/store/lineupBuilder/lineupBuilderSlice';
import { deleteFootballLineup, saveFootballLineup } from '@/store/lineupBuilder/lineupOperations';
import { selectHasExportFailed, selectLastExportedBatch } from '@/store/lineupBuilder/selectors';
import { NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { createLineupBuilderStore } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { isFootballLineup } from '@/utils/lineupCards';
import { ConfirmPartialExport } from './ConfirmPartialExport';
import { ExportLineups } from './ExportLineups';

const api = testApi();

test('stops counting invalid lineups once they are deleted or fixed', async () => {
  const store = await createLineupBuilderStore();
  await store.dispatch(exportLineups({ force: false }));
  renderScreen('ExportLineupsStatus', ConfirmPartialExport, { store });
  expect(screen.getByText(/^6 out of 8 teams/)).toBeVisible();
  const [incompleteLineup, lineupWithoutCaptain] = Object.values(store.getState().lineups.entities)
    .filter(isFootballLineup)
    .filter(({ invalid }) => invalid);

  await act(() => store.dispatch(deleteFootballLineup({ lineup: incompleteLineup! })));
  expect(await screen.findByText(/^6 out of 7 teams/)).toBeVisible();
  const cards = lineupWithoutCaptain!.cards.map(
    (lineupCard, index) => lineupCard && { ...lineupCard, captain: !index },
  );
  await act(() => store.dispatch(saveFootballLineup({ lineup: { ...lineupWithoutCaptain!, cards } })));
  expect(await screen.findByText(/^7 out of 7 teams/)).toBeVisible();
  expect(screen.queryByText('Invalid lineups')).toBeNull();
});

test('updates the counts after another device has invalidated or deleted lineups', async () => {
  const store = await createLineupBuilderStore();
  const otherDevice = await createLineupBuilderStore();
  const [lineupToInvalidate, lineupToDelete] = Object.values(otherDevice.getState().lineups.entities)
    .filter(isFootballLineup)
    .filter(({ invalid }) => !invalid);
  const cards = lineupToInvalidate!.cards.map((lineupCard) => lineupCard && { ...lineupCard, captain: false });
  await otherDevice.dispatch(saveFootballLineup({ lineup: { ...lineupToInvalidate!, cards } }));
  await otherDevice.dispatch(deleteFootballLineup({ lineup: lineupToDelete! }));
  await store.dispatch(exportLineups({ force: false }));
  renderScreen('ExportLineupsStatus', ConfirmPartialExport, { store });
  // The deleted lineup still counts until the draft's lineups have been refetched.
  expect(screen.getByText(/^5 out of 8 teams/)).toBeVisible();
  expect(await screen.findByText(/^4 out of 7 teams/)).toBeVisible();
});

test('shows the status of an export whose bottom sheet was closed before the response arrived', async () => {
  const store = await createLineupBuilderStore();
  await store.dispatch(exportLineups({ force: false }));
  store.dispatch(setNavigateToExportLineups(false));
  renderScreen('LineupBuilder', ExportLineups, { store });
  api.delay('POST_EXPORT_LUB_DRAFT_ENDPOINT', 200);
  act(() => void store.dispatch(exportLineups({ force: true })));
  act(() => void store.dispatch(setRefetchCanExport(true)));
  expect(await screen.findByText('Waiting for confirmation on Vexalo')).toBeVisible();
});

test('keeps showing an export failure until the user has read it, then shows the latest export', async () => {
  const store = await createLineupBuilderStore();
  const otherDevice = await createLineupBuilderStore();
  await store.dispatch(exportLineups({ force: false }));
  store.dispatch(setNavigateToExportLineups(false));
  await otherDevice.dispatch(exportLineups({ force: true }));
  const { id: batchId } = selectLastExportedBatch(otherDevice.getState())!;
  const statusRequest = { batchId, draftId: 'default', gameweekNumber: NEXT_GAMEWEEK.GwNumber };
  for (let step = 0; step < 3; step++)
    await otherDevice.dispatch(draftsApi.endpoints.getExportStatus.initiate(statusRequest, { forceRefetch: true }));

  renderScreen('LineupBuilder', ExportLineups, { store });
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('POST_EXPORT_LUB_DRAFT_ENDPOINT', '500');
  const forcedExport = store.dispatch(exportLineups({ force: true }));
  act(() => void store.dispatch(setRefetchCanExport(true)));
  await act(() => forcedExport);
  await act(() => Promise.all(store.dispatch(apiSlice.util.getRunningQueriesThunk())));
  expect(selectHasExportFailed(store.getState())).toBe(true);
  act(() => void store.dispatch(exportFailureRead()));
  expect(await screen.findByText('Vexalo export partially successful')).toBeVisible();
});

test('offers the export of the valid lineups again after it fails, but not for another draft', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { dispatch, getState } = await createLineupBuilderStore();
  await dispatch(exportLineups({ force: false }));
  const exportToConfirm = selectExportToConfirm(getState());
  expect(exportToConfirm).toMatchObject({ draft: 'default' });
  api.fault('POST_EXPORT_LUB_DRAFT_ENDPOINT', '500', { times: 2 });
  await dispatch(exportLineups({ force: true }));
  expect(selectExportToConfirm(getState())).toBe(exportToConfirm);
  dispatch(draftSelectedByUser(selectAllFootballDrafts(getState())[1]!.id));
  await dispatch(exportLineups({ force: false }));
  expect(selectExportToConfirm(getState())).toBeUndefined();
});
