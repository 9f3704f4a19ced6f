import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { SUPERSEDED, type OperationType } from '@/store/createOperation';

/**
 * Status of the last request for a list. `idle` before the first request, and after the list has been cleared or the
 * response was outdated.
 */
export type RequestStatus = 'idle' | 'pending' | 'succeeded' | 'failed';

/**
 * Adds reducers that update `status`, so that a list can distinguish between loading, a failure and an empty result.
 * Call this after all calls of `addCase`.
 */
export const trackStatus = <State extends { status: RequestStatus }, Result, Argument>(
  builder: ActionReducerMapBuilder<State>,
  { pending, fulfilled, rejected }: OperationType<Result, Argument>,
  isForList: (argument: Argument) => boolean = () => true,
) => {
  const trackStage = (
    stage: typeof pending | typeof fulfilled | typeof rejected,
    getStatus: (payload: unknown) => RequestStatus,
  ) =>
    builder.addMatcher(stage.match, (state, { payload, meta }) => {
      if (isForList(meta.arg)) state.status = getStatus(payload);
    });
  trackStage(pending, () => 'pending');
  trackStage(fulfilled, () => 'succeeded');
  trackStage(rejected, (payload) => (payload === SUPERSEDED ? 'idle' : 'failed'));
};

/**
 * Returns the number of rows for the header of a filter bottom sheet. `undefined` if the request has failed, if no rows
 * have loaded yet, or if more rows may follow the listed ones.
 */
export const getFinalCount = (count: number, status: RequestStatus, isComplete = true) => {
  const isFinal = count ? isComplete && status !== 'failed' : status === 'succeeded';
  return isFinal ? count : undefined;
};

/**
 * Converts a list's status into the state of a request, which screens use to show loading and errors. `idle` counts as
 * fetching, because a screen requests its list when it opens.
 */
export const toRequestState = <Data = never>(status: RequestStatus, refetch: () => unknown, currentData?: Data) => ({
  currentData,
  isFetching: status === 'idle' || status === 'pending',
  isError: status === 'failed',
  refetch,
});

/**
 * State of slices that store the responses to all requests, but whose flags describe only the latest one. For example,
 * the games of a gameweek that the user left are cached, but don't end the loading state of the new one. If older
 * responses aren't needed, use the option `takeLatest` of `createOperation` instead.
 */
export interface LatestRequestState {
  /** Id of the request whose response may change the flags. Empty if there is none. */
  requestId: string;
}
interface RequestAction {
  meta: { requestId: string };
}

export const setLatestRequest = (state: LatestRequestState, { meta }: RequestAction) => {
  state.requestId = meta.requestId;
};
/** Stops the pending request from changing the flags. Call this when the selection changes. */
export const ignorePendingRequest = (state: LatestRequestState) => {
  state.requestId = '';
};
// Whether an action belongs to the latest request. Actions without a request id, which only tests dispatch, count as
// the latest.
export const isLatestRequest = (state: LatestRequestState, { meta }: RequestAction) =>
  !meta.requestId || meta.requestId === state.requestId;
