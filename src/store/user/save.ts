import type { UnknownAction } from '@reduxjs/toolkit';
import { hasError, QBApi, RestMethods } from '@/api/QBApi';
import { askNewest, followNewest } from '@/store/askNewest';
import { createQueue } from '@/store/createQueue';
import type { PlainOperation, RootState } from '@/store/store';
import { tellRefusal } from '@/store/utils/tell';

const inTurn = createQueue();

const ACCOUNT = 'account';
/** Called with all that the account accepts: a profile that was asked for before that is out of date. */
export const noteSaved = () => void askNewest(ACCOUNT);
/** Gives a function that tells whether something was saved since. */
export const followSaved = () => followNewest(ACCOUNT);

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
    inTurn(async () => {
      const result = await QBApi({ endpoint, method: RestMethods.Post, body: body(getState()) });
      if (!hasError(result) && result.data) {
        noteSaved();
        await dispatch(accepted as PlainOperation);
      } else if (!isUnseen) dispatch(tellRefusal());
    });
