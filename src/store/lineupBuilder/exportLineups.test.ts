import { ExportLineupsError } from '@/constants/apiErrors';
import { ExportLUBStatus } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { trackChange } from '@/store/createQueue';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeResponse } from '@/testing/changeResponse';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { isFootballLineup } from '@/utils/lineupCards';
import { fetchAllLineupsForDraft, fetchFootballLiteDrafts } from './draftOperations';
import {
  selectAllFootballDrafts,
  selectCurrentFootballDraftUniqueId,
  selectFootballDraftLineupsCount,
  selectInvalidLineupsGroupedByLeague,
} from './draftSelectors';
import { draftsApi, exportLineups } from './exportLineups';
import { setDraftSelectedId, setNavigateToExportLineups } from './lineupBuilderSlice';
import { deleteFootballLineup, saveFootballLineup } from './lineupOperations';
import {
  selectHasExportFailed,
  selectLastExportedBatch,
  selectLineupsExportError,
  selectNavigateToExportLineups,
} from './selectors';

const api = testApi();
const { getCanExportLineups, getExportStatus } = draftsApi.endpoints;
const { EndedWithLineupErrors, InProcess, NotExported, PendingApproval } = ExportLUBStatus;

const createStoreWithDraft = async () => {
  const store = createStore();
  const gameweeks = [LIVE_GAMEWEEK, NEXT_GAMEWEEK];
  store.dispatch(getAllGameweeksForSport.fulfilled(gameweeks, { arg: Sports.VexaloFootball, requestId: '' }));
  await store.dispatch(fetchFootballLiteDrafts());
  await store.dispatch(
    fetchAllLineupsForDraft({ draftUniqueId: selectCurrentFootballDraftUniqueId(store.getState()) }),
  );
  return store;
};
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

const exportTarget = { draftId: 'default', gameweekNumber: NEXT_GAMEWEEK.GwNumber };

test('stops an export with invalid lineups until the user confirms it, then tracks it to its end', async () => {
  const store = await createStoreWithDraft();
  const fetchStatus = async () => {
    const batchId = selectLastExportedBatch(store.getState())?.id ?? '';
    await store.dispatch(getExportStatus.initiate({ ...exportTarget, batchId }, { forceRefetch: true }));
    return selectLastExportedBatch(store.getState());
  };
  await store.dispatch(exportLineups({ force: false }));
  const state = store.getState();
  expect(selectLastExportedBatch(state)).toMatchObject({ status: NotExported, draft: 'default' });
  expect(selectNavigateToExportLineups(state)).toBe(true);
  const leftOutIds = selectInvalidLineupsGroupedByLeague(state).flatMap(({ lineupsIds }) => lineupsIds);
  expect(leftOutIds).toHaveLength(selectLastExportedBatch(state)?.countLineups?.ignored ?? 0);
  expect(leftOutIds.length).toBeLessThan(selectFootballDraftLineupsCount(state));

  store.dispatch(setNavigateToExportLineups(false));
  // Selecting another draft doesn't change which lineups are listed.
  const invalidLineups = selectInvalidLineupsGroupedByLeague(store.getState());
  const otherDraft = selectAllFootballDrafts(store.getState()).find(
    ({ draft_id }) => draft_id !== exportTarget.draftId,
  );
  store.dispatch(setDraftSelectedId(otherDraft!.id));
  expect(selectInvalidLineupsGroupedByLeague(store.getState())).toEqual(invalidLineups);
  store.dispatch(setDraftSelectedId(''));

  const confirmedExport = store.dispatch(exportLineups({ force: true }));
  // Until the response arrives, the bottom sheet still lists the lineups that were left out.
  expect(selectInvalidLineupsGroupedByLeague(store.getState())).toEqual(invalidLineups);
  await confirmedExport;
  expect(selectLastExportedBatch(store.getState())?.status).toBe(InProcess);
  expect(selectNavigateToExportLineups(store.getState())).toBe(false);
  expect(await fetchStatus()).toMatchObject({ status: PendingApproval, gwNumber: NEXT_GAMEWEEK.GwNumber });
  await fetchStatus();
  expect(await fetchStatus()).toMatchObject({ status: EndedWithLineupErrors, countLineups: { refused: 1 } });
});

test.each<['errorBody' | 'emptyBody' | '500', ExportLineupsError | null]>([
  ['errorBody', ExportLineupsError.PendingExport],
  ['500', null],
  ['emptyBody', null],
])('reports an export that fails with %s and keeps the previous one', async (fault, errorCode) => {
  const store = await createStoreWithDraft();
  await store.dispatch(exportLineups({ force: false }));
  const previousBatch = selectLastExportedBatch(store.getState());
  api.fault('POST_EXPORT_LUB_DRAFT_ENDPOINT', fault, { times: 2, errorCode: errorCode ?? undefined });
  await store.dispatch(exportLineups({ force: true }));
  expect(selectLineupsExportError(store.getState())).toBe(errorCode);
  expect(selectHasExportFailed(store.getState())).toBe(true);
  expect(selectNavigateToExportLineups(store.getState())).toBe(true);
  expect(selectLastExportedBatch(store.getState())).toBe(previousBatch);
});

test('exports after pending lineup changes have finished, but not if one was refused', async () => {
  const store = await createStoreWithDraft();
  const { dispatch, getState } = store;
  dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  const [firstLineup, secondLineup] = Object.values(getState().lineups.entities).filter(isFootballLineup);
  const lineupCount = selectFootballDraftLineupsCount(getState());
  api.fault('POST_CREATE_LINEUP', '500');
  void dispatch(saveFootballLineup({ lineup: { ...firstLineup!, cards: firstLineup!.cards.slice(1) } }));
  await dispatch(exportLineups({ force: false }));
  expect([selectLastExportedBatch(getState()), selectNavigateToExportLineups(getState())]).toEqual([null, false]);

  await dispatch(saveFootballLineup({ lineup: firstLineup! }));
  api.delay('DELETE_LINEUP', 50);
  void dispatch(deleteFootballLineup({ lineup: secondLineup! }));
  void trackChange(new Promise(() => {})); // a change to something else, such as a pinned game
  await dispatch(exportLineups({ force: false }));
  expect(selectLastExportedBatch(getState())?.countLineups?.total).toBe(lineupCount - 1);
});

test.each([0, 100])(
  'ignores the response to a request that was sent %i ms after an export was started',
  async (delay) => {
    const store = await createStoreWithDraft();
    await store.dispatch(exportLineups({ force: false }));
    api.delay('GET_CAN_EXPORT_LINEUPS_ENDPOINT', 200);
    api.delay('POST_EXPORT_LUB_DRAFT_ENDPOINT', 200);
    const newExport = store.dispatch(exportLineups({ force: true }));
    await new Promise((resolve) => setTimeout(resolve, delay));
    await Promise.all([newExport, store.dispatch(getCanExportLineups.initiate(exportTarget))]);
    expect(selectLastExportedBatch(store.getState())?.status).toBe(InProcess);
  },
);

test('keeps the gameweek of an export if a later response doesn’t include it', async () => {
  const { dispatch, getState } = await createStoreWithDraft();
  await dispatch(exportLineups({ force: true }));
  changeResponse('/export/can', ({ lastBatch }) => delete lastBatch.gwNumber);
  await dispatch(getCanExportLineups.initiate({ ...exportTarget, gameweekNumber: exportTarget.gameweekNumber + 1 }));
  expect(selectLastExportedBatch(getState())).toMatchObject({ id: 'e0001', gwNumber: exportTarget.gameweekNumber });
});
