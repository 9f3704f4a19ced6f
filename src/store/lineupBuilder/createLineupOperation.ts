import type { AsyncThunkAction } from '@reduxjs/toolkit';
import { createSessionMap, getSessionId } from '@/api/session';
import {
  createOperation,
  type OperationOptions,
  type OperationType,
  type Run,
  type ThunkConfig,
  type ThunkContext,
} from '@/store/createOperation';
import { trackChange } from '@/store/createQueue';
import type { AppThunk } from '@/store/store';
import { dependsOn } from './lineupChanges';
import { duplicateDraft } from './operationTypes';

/** Runs of the operations that are changing lineups, by the ids of their requests. */
const pendingRuns = createSessionMap<Promise<unknown>>();

/** Creates an operation that changes lineups. Later changes can wait for it with `waitForEarlierChanges`. */
export const createLineupOperation = <Result, Argument>(
  type: OperationType<Result, Argument>,
  run: Run<Result, Argument>,
  options?: OperationOptions<Argument>,
) => {
  type Action = AsyncThunkAction<Result, Argument, ThunkConfig>;
  const operation = createOperation(type, run, options) as unknown as (argument: Argument) => Action;
  return (argument: Argument): AppThunk<Promise<Awaited<ReturnType<Action>>>> =>
    (dispatch, getState) => {
      const pendingRun = dispatch(operation(argument));
      const { requestId } = pendingRun;
      pendingRuns.set(requestId, pendingRun);
      void pendingRun.then(() => pendingRuns.delete(requestId));
      const change = getState().lineups.changes.find((item) => item.requestId === requestId);
      // Exports, suggestions and signing out wait for tracked changes, but not for copies.
      return change?.draftChange === 'copy' ? pendingRun : trackChange(pendingRun, change?.draftUniqueId);
    };
};

/**
 * Waits for the earlier changes that an operation's change depends on. Resolves to `false` if the operation must stop:
 * because the user has signed out, or because it would delete all lineups of a draft that couldn't be copied.
 */
export const waitForEarlierChanges = async ({ getState, requestId }: ThunkContext) => {
  const sessionId = getSessionId();
  const { changes } = getState().lineups;
  const change = changes.find((item) => item.requestId === requestId);
  const earlierChanges = changes.filter((item) => change && item !== change && dependsOn(change, item));
  const results = await Promise.all(earlierChanges.flatMap((item) => pendingRuns.get(item.requestId ?? '') ?? []));
  const isCopyMissing = change?.draftChange && results.some(duplicateDraft.rejected.match);
  return sessionId === getSessionId() && !isCopyMissing;
};
