import type { UnknownAction } from '@reduxjs/toolkit';
import { hasError, QBApi, RestMethods } from '@/api/QBApi';
import { noteChange } from '@/store/askNewest';
import { createQueue } from '@/store/createQueue';
import type { PlainOperation, RootState } from '@/store/store';
import { tellRefusal, withdrawRefusal } from '@/store/utils/tell';

const inTurn = createQueue();

/** What all saves change, and the profile tells. */
export const ACCOUNT = 'account';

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
    { isUnseen = false, isYes = Boolean as (answer: unknown) => boolean } = {},
  ): PlainOperation =>
  (dispatch, getState) => {
    if (!isUnseen) withdrawRefusal();
    return inTurn(async () => {
      const result = await QBApi({ endpoint, method: RestMethods.Post, body: body(getState()) });
      if (!hasError(result) && isYes(result.data)) {
        noteChange(ACCOUNT);
        await dispatch(accepted as PlainOperation);
      } else if (!isUnseen) dispatch(tellRefusal());
    });
  };
