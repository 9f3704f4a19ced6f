import { apiConfig } from '@/api/apiConfig';
import {
  GET_CAN_EXPORT_LINEUPS_ENDPOINT,
  GET_EXPORT_LUB_DRAFT_STATUS_ENDPOINT,
  POST_EXPORT_LUB_DRAFT_ENDPOINT,
} from '@/api/endpoints';
import { hasError, QBApi, getData, RestMethods } from '@/api/QBApi';
import { ExportLineupsError } from '@/constants/apiErrors';
import { EXPORT_DEFINITIVE_STATUSES, ExportLUBStatus } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type { ExportBatchResponse, ExportPermissionResponse } from '@/records/lineupBuilder';
import { apiSlice } from '@/store/apiSlice';
import { SUPERSEDED, createOperation } from '@/store/createOperation';
import { trackChange, waitForQueuedChanges } from '@/store/createQueue';
import type { AppThunk, RootState } from '@/store/store';
import { getFullGameweekId } from '@/utils/gameweeks';
import { getDraftUniqueId } from '@/utils/lineupBuilderIds';
import { reloadDraft } from './draftOperations';
import { selectCurrentFootballDraftId } from './draftSelectors';
import * as types from './operationTypes';
import { selectUnsavedLineup } from './selectedLineup';
import { selectLastExportedBatch, selectLineupBuilderSelectedGameweekNumber } from './selectors';

const api = apiConfig.decisionApi;
const fillExportPath = (endpoint: string, draftId: string, batchId = '') =>
  endpoint
    .replace(':draftId', () => encodeURIComponent(draftId))
    .replace(':batchId', () => encodeURIComponent(batchId));

const getExportPermissionPath = ({ draftId, gameweekNumber }: ExportTarget) =>
  fillExportPath(`${GET_CAN_EXPORT_LINEUPS_ENDPOINT}gwNumber=${gameweekNumber}`, draftId);

interface ExportTarget {
  draftId: string;
  gameweekNumber: number;
}

export const draftsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getCanExportLineups: build.query<ExportPermissionResponse, ExportTarget>({
      query: (draft) => ({ api, endpoint: getExportPermissionPath(draft) }),
    }),
    getExportStatus: build.query<ExportBatchResponse, ExportTarget & { batchId: string }>({
      query: ({ draftId, batchId }) => ({
        api,
        endpoint: fillExportPath(GET_EXPORT_LUB_DRAFT_STATUS_ENDPOINT, draftId, batchId),
        requiredField: 'status',
      }),
    }),
  }),
});
export const { useGetCanExportLineupsQuery, useGetExportStatusQuery } = draftsApi;

/** Aborts pending requests about exports. After a new export, their responses would describe the previous one. */
export const abortExportRequests = (): AppThunk<void> => (dispatch) => {
  for (const request of dispatch(draftsApi.util.getRunningQueriesThunk()))
    if (/^get(CanExportLineups|ExportStatus)\(/.test(request.queryCacheKey)) request.abort();
};

/**
 * Returns a function that fetches an export whose response was lost. Exports that were stopped by invalid lineups don't
 * count, because only the original response lists these lineups.
 */
const createLostExportFetcher = (state: RootState, draft: ExportTarget) => {
  const previousBatch = selectLastExportedBatch(state);
  const isPreviousBatchKnown =
    !!previousBatch || draftsApi.endpoints.getCanExportLineups.select(draft)(state).isSuccess;
  return async () => {
    const response = getData(await QBApi<ExportPermissionResponse>({ api, endpoint: getExportPermissionPath(draft) }));
    if (!response) return undefined;
    const { lastBatch: batch } = response;
    const belongsToDraft =
      batch?.draft === draft.draftId && (batch.gwNumber ?? draft.gameweekNumber) === draft.gameweekNumber;
    if (!belongsToDraft || batch.status === ExportLUBStatus.NotExported) return null;
    const isNew = isPreviousBatchKnown
      ? batch.id !== previousBatch?.id
      : !EXPORT_DEFINITIVE_STATUSES.includes(batch.status);
    return isNew ? batch : null;
  };
};

/**
 * Exports the lineups of a football draft to Vexalo. Screens that show a draft pass it as `draft`, because another
 * draft may have become the current one after a deadline.
 */
export const exportLineups = createOperation(
  types.exportLineups,
  async ({ force, draft }, { getState, dispatch, rejectWithValue }) => {
    const draftId = draft?.draftId ?? selectCurrentFootballDraftId(getState());
    const gwNumber = draft?.gameweekNumber ?? selectLineupBuilderSelectedGameweekNumber(getState());
    const gameweekId = getFullGameweekId(Sports.VexaloFootball, gwNumber);
    const draftUniqueId = getDraftUniqueId(draftId, gameweekId, Sports.VexaloFootball);
    const isSignedIn = await waitForQueuedChanges(draftUniqueId);
    // If a lineup couldn't be saved, the user has already been told and wouldn't want an export without it.
    if (!isSignedIn || selectUnsavedLineup(getState())) return rejectWithValue(SUPERSEDED);
    const findResult = createLostExportFetcher(getState(), { draftId, gameweekNumber: gwNumber });
    const result = await trackChange(
      QBApi<ExportBatchResponse>({
        api,
        endpoint: fillExportPath(POST_EXPORT_LUB_DRAFT_ENDPOINT, draftId),
        method: RestMethods.Post,
        body: { force, gwNumber },
        findResult,
      }),
    );
    dispatch(abortExportRequests());
    const { error, errorCode } = hasError(result) ? result : {};
    // A pending export may have been started on another device. In that case, its status is shown.
    const data = errorCode === ExportLineupsError.PendingExport ? await findResult() : getData(result);
    // If lineups are invalid, the draft may have been changed on another device, so it is refetched.
    if (data?.invalidLeagues?.length) dispatch(reloadDraft(draftUniqueId));
    if (data?.status) return { data, draftId, gwNumber };
    console.error('[exportLineups] failed', error);
    return rejectWithValue(typeof errorCode === 'string' ? errorCode : '');
  },
);
