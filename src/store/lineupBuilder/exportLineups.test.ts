import { ExportLineupsError } from '@/constants/apiErrors';
import { ExportLUBStatus } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeAnswer } from '@/testing/changeAnswer';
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

const open = async () => {
  const store = createStore();
  const calendar = [LIVE_GAMEWEEK, NEXT_GAMEWEEK];
  store.dispatch(getAllGameweeksForSport.fulfilled(calendar, { arg: Sports.VexaloFootball, requestId: '' }));
  await store.dispatch(fetchFootballLiteDrafts());
  await store.dispatch(
    fetchAllLineupsForDraft({ draftUniqueId: selectCurrentFootballDraftUniqueId(store.getState()) }),
  );
  return store;
};
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

const draft = { draftId: 'default', gameweekNumber: NEXT_GAMEWEEK.GwNumber };

test('invalid lineups stop an export until the manager insists, and it is followed to its end', async () => {
  const store = await open();
  const follow = async () => {
    const batchId = selectLastExportedBatch(store.getState())?.id ?? '';
    await store.dispatch(getExportStatus.initiate({ ...draft, batchId }, { forceRefetch: true }));
    return selectLastExportedBatch(store.getState());
  };
  await store.dispatch(exportLineups({ force: false }));
  const state = store.getState();
  expect(selectLastExportedBatch(state)).toMatchObject({ status: NotExported, draft: 'default' });
  expect(selectNavigateToExportLineups(state)).toBe(true);
  const left = selectInvalidLineupsGroupedByLeague(state).flatMap(({ lineupsIds }) => lineupsIds);
  expect(left).toHaveLength(selectLastExportedBatch(state)?.countLineups?.ignored ?? 0);
  expect(left.length).toBeLessThan(selectFootballDraftLineupsCount(state));

  store.dispatch(setNavigateToExportLineups(false));
  // He looks at another draft by now.
  const invalid = selectInvalidLineupsGroupedByLeague(store.getState());
  const other = selectAllFootballDrafts(store.getState()).find(({ draft_id }) => draft_id !== draft.draftId);
  store.dispatch(setDraftSelectedId(other!.id));
  expect(selectInvalidLineupsGroupedByLeague(store.getState())).toEqual(invalid);
  store.dispatch(setDraftSelectedId(''));

  const insisted = store.dispatch(exportLineups({ force: true }));
  // The sheet still tells what is left out.
  expect(selectInvalidLineupsGroupedByLeague(store.getState())).toEqual(invalid);
  await insisted;
  expect(selectLastExportedBatch(store.getState())?.status).toBe(InProcess);
  expect(selectNavigateToExportLineups(store.getState())).toBe(false);
  expect(await follow()).toMatchObject({ status: PendingApproval, gwNumber: NEXT_GAMEWEEK.GwNumber });
  await follow();
  expect(await follow()).toMatchObject({ status: EndedWithLineupErrors, countLineups: { refused: 1 } });
});

test.each<['errorBody' | 'emptyBody' | '500', ExportLineupsError | null]>([
  ['errorBody', ExportLineupsError.PendingExport],
  ['500', null],
  ['emptyBody', null],
])('an export that fails by %s is told, and the last one stays known', async (kind, errorCode) => {
  const store = await open();
  await store.dispatch(exportLineups({ force: false }));
  const last = selectLastExportedBatch(store.getState());
  api.fault('POST_EXPORT_LUB_DRAFT_ENDPOINT', kind, { times: 2, errorCode: errorCode ?? undefined });
  await store.dispatch(exportLineups({ force: true }));
  expect(selectLineupsExportError(store.getState())).toBe(errorCode);
  expect(selectHasExportFailed(store.getState())).toBe(true);
  expect(selectNavigateToExportLineups(store.getState())).toBe(true);
  expect(selectLastExportedBatch(store.getState())).toBe(last);
});

test('an export waits for the lineups that are being changed, and does not go without one that was refused', async () => {
  const store = await open();
  const { dispatch, getState } = store;
  dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  const [first, second] = Object.values(getState().lineups.entities).filter(isFootballLineup);
  const count = selectFootballDraftLineupsCount(getState());
  api.fault('POST_CREATE_LINEUP', '500');
  void dispatch(saveFootballLineup({ lineup: { ...first!, cards: first!.cards.slice(1) } }));
  await dispatch(exportLineups({ force: false }));
  expect([selectLastExportedBatch(getState()), selectNavigateToExportLineups(getState())]).toEqual([null, false]);

  await dispatch(saveFootballLineup({ lineup: first! }));
  api.delay('DELETE_LINEUP', 50);
  void dispatch(deleteFootballLineup({ lineup: second! }));
  await dispatch(exportLineups({ force: false }));
  expect(selectLastExportedBatch(getState())?.countLineups?.total).toBe(count - 1);
});

test('what was asked before an export says nothing of it', async () => {
  const store = await open();
  await store.dispatch(exportLineups({ force: false }));
  api.delay('GET_CAN_EXPORT_LINEUPS_ENDPOINT', 100);
  const asked = store.dispatch(getCanExportLineups.initiate(draft));
  await store.dispatch(exportLineups({ force: true }));
  await asked;
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(selectLastExportedBatch(store.getState())?.status).toBe(InProcess);
});

test('an export whose gameweek is not told is of the one that it was made for, also after a look at a later one', async () => {
  const { dispatch, getState } = await open();
  await dispatch(exportLineups({ force: true }));
  changeAnswer('/export/can', ({ lastBatch }) => delete lastBatch.gwNumber);
  await dispatch(getCanExportLineups.initiate({ ...draft, gameweekNumber: draft.gameweekNumber + 1 }));
  expect(selectLastExportedBatch(getState())).toMatchObject({ id: 'e0001', gwNumber: draft.gameweekNumber });
});
