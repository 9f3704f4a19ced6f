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

type Meta<Argument> = { arg: Argument; requestId: string };
type StageActionCreator<Payload, Argument> = ActionCreatorWithPreparedPayload<
  [payload: Payload, meta: Meta<Argument>],
  Payload,
  string,
  never,
  Meta<Argument>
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
    createAction(`${type}/${name}`, (payload: Payload, meta: Meta<Argument>) => ({ payload, meta }));
  return {
    type,
    pending: createStageAction('pending'),
    fulfilled: createStageAction('fulfilled'),
    rejected: createStageAction('rejected'),
  };
};

/**
 * For refreshes in the background. The current content stays visible until the response arrives, and also if the
 * request fails.
 */
export interface SilentOption {
  silent?: boolean;
}
/**
 * Options for refetching the first page of a list in the background. The response is discarded if `canReplaceList` returns
 * a different value than before the request, because the user has scrolled to later rows in the meantime. With `start`,
 * only the page that begins at this index is refetched.
 */
export type RefreshOptions = { canReplaceList: () => boolean; start?: number } | void;

type ThunkConfig = { state: RootState; dispatch: AppDispatch; rejectValue: string };
/** The thunk API that `run` receives. */
export type ThunkContext = GetThunkAPI<ThunkConfig>;
type Run<Result, Argument> = (
  argument: Argument,
  context: ThunkContext,
) => Promise<Result | ReturnType<ThunkContext['rejectWithValue']>>;

type RequestKey<Argument> = string | ((argument: Argument, state: RootState) => string);
interface Options<Argument> {
  /**
   * Identifies what is requested, such as 'liveAuctions'. Only the newest run with the same key returns its result.
   * Older runs of the same operation are aborted silently. Older runs of other operations are rejected, so that their
   * loading flags are reset.
   */
  takeLatest?: RequestKey<Argument>;
  /**
   * Key of the request that this run depends on. For example, refetching the first page of a list cancels loading the
   * next page. The cancelled run is aborted silently, so the slice must reset its loading flags when the other request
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
/** Redux Toolkit dispatches no `rejected` action for an error with this name. */
const SILENT_ABORT = { name: 'ConditionError', message: SUPERSEDED };

/** Creates the operation for an operation type. `run` returns the result, or `rejectWithValue` with an error. */
export const createOperation = <Result, Argument>(
  { type }: OperationType<Result, Argument>,
  run: Run<Result, Argument>,
  { takeLatest, cancelledBy, dependsOn, endsSession = false, condition }: Options<Argument> = {},
) => {
  const trackRequest = (argument: Argument, state: RootState) => {
    const getKey = (key: RequestKey<Argument>) => (typeof key === 'string' ? key : key(argument, state));
    if (takeLatest) return registerRequest(getKey(takeLatest), type);
    return cancelledBy ? watchForNewerRequest(getKey(cancelledBy)) : () => undefined;
  };
  const runLatest: Run<Result, Argument> = async (argument, context) => {
    const { getState, rejectWithValue } = context;
    const getNewerRequest = trackRequest(argument, getState());
    const dependencies = dependsOn?.(argument, getState());
    const session = getSessionId();
    const result = await run(argument, context);
    const newerRequest = getNewerRequest();
    if (newerRequest && (cancelledBy || newerRequest.operationType === type)) throw SILENT_ABORT;
    const hasChanged = dependsOn?.(argument, getState()).some((value, i) => value !== dependencies?.[i]);
    const hasSignedOut = !endsSession && session !== getSessionId();
    return newerRequest || hasChanged || hasSignedOut ? rejectWithValue(SUPERSEDED) : result;
  };
  // Use the sequence number as the request id, so that slices can tell which response is newer.
  const idGenerator = () => String(nextSequenceNumber());
  return createAsyncThunk<Result, Argument, ThunkConfig>(type, runLatest, { condition, idGenerator });
};
