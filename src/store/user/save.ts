import type { UnknownAction } from '@reduxjs/toolkit';
import { Mutex } from 'async-mutex';
import { hasError, QBApi, RestMethods } from '@/api/QBApi';
import type { PlainOperation, RootState } from '@/store/store';
import { tell } from '@/store/utils/tell';

const lock = new Mutex();

/**
 * Saves a choice for the account; `accepted` is what lets it count on the phone. One after another: of two quick choices
 * the last one stays, and none is sent beside an old value of another. A refusal is told, unless it was the app that
 * asked.
 */
export const save =
  (
    endpoint: string,
    body: (state: RootState) => object,
    accepted: UnknownAction | PlainOperation,
    { isUnseen = false } = {},
  ): PlainOperation =>
  (dispatch, getState) =>
    lock.runExclusive(async () => {
      const result = await QBApi({ endpoint, method: RestMethods.Post, body: body(getState()) });
      if (!hasError(result) && result.data) await dispatch(accepted as PlainOperation);
      else if (!isUnseen && getState().user.isConnected) dispatch(tell('errors.saveFailed'));
    });
