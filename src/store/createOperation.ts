import {
  createAction,
  createAsyncThunk,
  type ActionCreatorWithPreparedPayload,
  type GetThunkAPI,
} from '@reduxjs/toolkit';
import { getSessionId } from '@/api/session';
import { registerRequest, watchForNewerRequest } from './latestRequest';
import { nextSequenceNumber } from './sequence';
import type { AppDispatch, RootState } from './store';

type OperationMeta<Argument> = { arg: Argument; requestId: string };
type StageActionCreator<Payload, Argument> = ActionCreatorWithPreparedPayload<
  [payload: Payload, meta: OperationMeta<Argument>],
  Payload,
  string,
  never,
  OperationMeta<Argument>
>;

/**
 * The action creators of an operation, one for each stage, with the types of its argument and result. They can be
 * imported without the operation's code. Slices handle the stages, so one response can update several slices.
 */
export interface OperationType<Result, Argument> {
  type: string;
  pending: StageActionCreator<undefined, Argument>;
  fulfilled: StageActionCreator<Result, Argument>;
  rejected: StageActionCreator<string | undefined, Argument>;
}

export const createOperationType = <Result, Argument = void>(type: string): OperationType<Result, Argument> => {
  const createStageAction = <Payload>(name: string): StageActionCreator<Payload, Argument> =>
    createAction(`${type}/${name}`, (payload: Payload, meta: OperationMeta<Argument>) => ({ payload, meta }));
  return {
    type,
    pending: createStageAction('pending'),
    fulfilled: createStageAction('fulfilled'),
    rejected: createStageAction('rejected'),
  };
};

/**
 * Option for refreshing data in the background. The current content stays visible until the response arrives, and also
 * if the request fails.
 */
export interface SilentOption {
  silent?: boolean;
}
/**
 * Options for refetching the first page of a list in the background. The response is discarded if `canReplaceList`
 * returns a different value than before the request, because the user has scrolled in the meantime. With `start`, only
 * the page that begins at this index is refetched.
 */
export type RefreshOptions = { canReplaceList: () => boolean; start?: number } | void;

export type ThunkConfig = { state: RootState; dispatch: AppDispatch; rejectValue: string };
/** The thunk API that `run` receives. */
export type ThunkContext = GetThunkAPI<ThunkConfig>;
/** The function that does the work of an operation. */
export type Run<Result, Argument> = (
  argument: Argument,
  context: ThunkContext,
) => Promise<Result | ReturnType<ThunkContext['rejectWithValue']>>;

type RequestKey<Argument> = string | ((argument: Argument, state: RootState) => string);
export interface OperationOptions<Argument> {
  /**
   * Identifies what is requested, such as 'liveAuctions'. Only the newest run with the same key returns its result.
   * Older runs are aborted silently, because the newest one will reset the loading flags.
   */
  takeLatest?: RequestKey<Argument>;
  /**
   * Key of the requests that cancel this run. For example, refetching the first page of a list cancels loading the next
   * page. The cancelled run is aborted silently, so the slice must reset its loading flags when a request with this key
   * starts.
   */
  cancelledBy?: RequestKey<Argument>;
  /**
   * Returns the state that the result depends on, such as filters. If any of it changes during the run, the run is
   * rejected.
   */
  dependsOn?: (argument: Argument, state: RootState) => readonly unknown[];
  /**
   * Only for signing out. Any other operation that finishes after a sign-out is rejected, because its result belongs to
   * the previous user.
   */
  endsSession?: boolean;
  /** If this returns false, the operation doesn't start, and not even `pending` is dispatched. */
  condition?: (argument: Argument, context: { getState: () => RootState }) => boolean;
}

/** Rejection value of a run whose result is outdated. */
export const SUPERSEDED = 'Superseded';
/** Aborts a run without a `rejected` action, because Redux Toolkit dispatches none for errors with this name. */
const SILENT_ABORT_ERROR = { name: 'ConditionError', message: SUPERSEDED };

/** Creates the operation for an operation type. `run` returns the result, or `rejectWithValue` with an error. */
export const createOperation = <Result, Argument>(
  { type }: OperationType<Result, Argument>,
  run: Run<Result, Argument>,
  { takeLatest, cancelledBy, dependsOn, endsSession = false, condition }: OperationOptions<Argument> = {},
) => {
  const trackRequest = (argument: Argument, state: RootState) => {
    const getKey = (key: RequestKey<Argument>) => (typeof key === 'string' ? key : key(argument, state));
    if (takeLatest) return registerRequest(getKey(takeLatest));
    return cancelledBy ? watchForNewerRequest(getKey(cancelledBy)) : () => false;
  };
  const runLatest: Run<Result, Argument> = async (argument, context) => {
    const { getState, rejectWithValue } = context;
    const hasNewerRequest = trackRequest(argument, getState());
    const dependencies = dependsOn?.(argument, getState());
    const sessionId = getSessionId();
    const result = await run(argument, context);
    if (hasNewerRequest()) throw SILENT_ABORT_ERROR;
    const hasChanged = dependsOn?.(argument, getState()).some((value, i) => value !== dependencies?.[i]);
    const hasSignedOut = !endsSession && sessionId !== getSessionId();
    return hasChanged || hasSignedOut ? rejectWithValue(SUPERSEDED) : result;
  };
  // Use the sequence number as the request id, so that slices can tell which response is newer.
  const idGenerator = () => String(nextSequenceNumber());
  return createAsyncThunk<Result, Argument, ThunkConfig>(type, runLatest, { condition, idGenerator });
};
