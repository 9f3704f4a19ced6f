/**
 * For slices whose flags describe only the latest request, although records from older responses are still stored. For
 * example, the games of a gameweek that the user left are cached, but don't end the loading state of the new one. If
 * older responses aren't needed at all, use the option `takeLatest` of `createOperation` instead.
 */
export interface LatestRequestState {
  /** Id of the latest request. Empty if the selection has changed since. */
  requestId: string;
}
interface RequestAction {
  meta: { requestId: string };
}

export const setLatestRequest = (state: LatestRequestState, { meta }: RequestAction) => {
  state.requestId = meta.requestId;
};
/** Call this when the selection changes, so that the pending request no longer affects the flags. */
export const ignorePendingRequest = (state: LatestRequestState) => {
  state.requestId = '';
};
export const isLatestRequest = (state: LatestRequestState, { meta }: RequestAction) =>
  !meta.requestId || meta.requestId === state.requestId;
