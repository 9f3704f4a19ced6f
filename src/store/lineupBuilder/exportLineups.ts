import { apiConfig } from '@/api/apiConfig';
import {
  GET_CAN_EXPORT_LINEUPS_ENDPOINT,
  GET_EXPORT_LUB_DRAFT_STATUS_ENDPOINT,
  POST_EXPORT_LUB_DRAFT_ENDPOINT,
} from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { ExportLineupsError } from '@/constants/apiErrors';
import { EXPORT_DEFINITIVE_STATUSES, ExportLUBStatus } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type { ExportBatchAnswer, ExportPermissionAnswer } from '@/records/lineupBuilder';
import { apiSlice } from '@/store/apiSlice';
import { changesEnded } from '@/store/createQueue';
import { ASKED_AGAIN, operation } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { getFullGameweekId } from '@/utils/gameweeks';
import { getDraftUniqueId } from '@/utils/lineupBuilderIds';
import { reloadDraft } from './draftOperations';
import { selectCurrentFootballDraftId } from './draftSelectors';
import * as types from './operationTypes';
import { selectUnsavedLineup } from './selectedLineup';
import { selectLastExportedBatch, selectLineupBuilderSelectedGameweekNumber } from './selectors';

const api = apiConfig.decisionApi;
const pathOf = (endpoint: string, draftId: string, batchId = '') =>
  endpoint
    .replace(':draftId', () => encodeURIComponent(draftId))
    .replace(':batchId', () => encodeURIComponent(batchId));

const canExportPath = ({ draftId, gameweekNumber }: OfExport) =>
  pathOf(`${GET_CAN_EXPORT_LINEUPS_ENDPOINT}gwNumber=${gameweekNumber}`, draftId);

interface OfExport {
  draftId: string;
  gameweekNumber: number;
}

export const draftsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getCanExportLineups: build.query<ExportPermissionAnswer, OfExport>({
      query: (draft) => ({ api, endpoint: canExportPath(draft) }),
    }),
    getExportStatus: build.query<ExportBatchAnswer, OfExport & { batchId: string }>({
      query: ({ draftId, batchId }) => ({
        api,
        endpoint: pathOf(GET_EXPORT_LUB_DRAFT_STATUS_ENDPOINT, draftId, batchId),
        needs: 'status',
      }),
    }),
  }),
});
export const { useGetCanExportLineupsQuery, useGetExportStatusQuery } = draftsApi;

/** What is still to come of earlier questions would tell of the last export as it was then. */
export const dropExportAnswers = (): PlainOperation<void> => (dispatch) => {
  for (const request of dispatch(draftsApi.util.getRunningQueriesThunk()))
    if (/^get(CanExportLineups|ExportStatus)\(/.test(request.queryCacheKey)) request.abort();
};

/** Finds an export whose answer was lost. One that invalid lineups have stopped is none: only its own answer names them. */
const newBatchFinder = (state: RootState, draft: OfExport) => {
  const held = selectLastExportedBatch(state);
  const isKnown = !!held || draftsApi.endpoints.getCanExportLineups.select(draft)(state).isSuccess;
  return async () => {
    const answer = recordOf(await QBApi<ExportPermissionAnswer>({ api, endpoint: canExportPath(draft) }));
    if (!answer) return undefined;
    const { lastBatch: last } = answer;
    const isOfDraft = last?.draft === draft.draftId && (last.gwNumber ?? draft.gameweekNumber) === draft.gameweekNumber;
    if (!isOfDraft || last.status === ExportLUBStatus.NotExported) return null;
    const isNew = isKnown ? last.id !== held?.id : !EXPORT_DEFINITIVE_STATUSES.includes(last.status);
    return isNew ? last : null;
  };
};

/**
 * Sends the lineups of the current football draft to the outside game. Whoever shows one names it: a deadline may have
 * made another one the current one since.
 */
export const exportLineups = operation(
  types.exportLineups,
  async ({ force, draft }, { getState, dispatch, rejectWithValue }) => {
    const draftId = draft?.draftId ?? selectCurrentFootballDraftId(getState());
    const gwNumber = draft?.gameweekNumber ?? selectLineupBuilderSelectedGameweekNumber(getState());
    const isAsked = await changesEnded();
    // Its refusal is told: without it the export would not be what the manager wants.
    if (!isAsked || selectUnsavedLineup(getState())) return rejectWithValue(ASKED_AGAIN);
    dispatch(dropExportAnswers());
    const findDone = newBatchFinder(getState(), { draftId, gameweekNumber: gwNumber });
    const result = await QBApi<ExportBatchAnswer>({
      api,
      endpoint: pathOf(POST_EXPORT_LUB_DRAFT_ENDPOINT, draftId),
      method: RestMethods.Post,
      body: { force, gwNumber },
      findDone,
    });
    const { error, errorCode } = hasError(result) ? result : {};
    // Another phone may have exported the same draft.
    const data = errorCode === ExportLineupsError.PendingExport ? await findDone() : recordOf(result);
    // Another phone may have changed the draft.
    const gameweekId = getFullGameweekId(Sports.VexaloFootball, gwNumber);
    if (data?.invalidLeagues?.length)
      dispatch(reloadDraft(getDraftUniqueId(draftId, gameweekId, Sports.VexaloFootball)));
    if (data?.status) return { data, draftId, gwNumber };
    console.error('[exportLineups] failed', error);
    return rejectWithValue(typeof errorCode === 'string' ? errorCode : '');
  },
);
