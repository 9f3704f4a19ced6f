import type { UnknownAction } from '@reduxjs/toolkit';
import { hasError, QBApi, RestMethods } from '@/api/QBApi';
import { getSessionId } from '@/api/session';
import { createQueue } from '@/store/createQueue';
import { markAsChanged } from '@/store/latestRequest';
import type { AppThunk, RootState } from '@/store/store';
import { showSaveError, hideSaveError } from '@/store/utils/messages';

const enqueueSave = createQueue();

/** Key under which changes to the account are tracked, so that an outdated profile can't undo them. */
export const ACCOUNT_CHANGES_KEY = 'account';

/**
 * Saves an account setting and, once the server has accepted it, dispatches `successAction` to apply it in the app.
 * Saves run one after another, so that the last of two quick changes wins and no request contains an outdated value of
 * another setting. If a save fails, an error message is shown unless `hidesErrors` is set.
 */
export const saveAccountSetting =
  (
    endpoint: string,
    getBody: (state: RootState) => object,
    successAction: UnknownAction | AppThunk,
    { hidesErrors = false, isAccepted = Boolean as (data: unknown) => boolean } = {},
  ): AppThunk =>
  (dispatch, getState) => {
    if (!hidesErrors) hideSaveError();
    return enqueueSave(async () => {
      const sessionId = getSessionId();
      const result = await QBApi({ endpoint, method: RestMethods.Post, body: getBody(getState()) });
      if (!hasError(result) && isAccepted(result.data)) {
        markAsChanged(ACCOUNT_CHANGES_KEY);
        await dispatch(successAction as AppThunk);
      } else if (!hidesErrors) dispatch(showSaveError(sessionId));
    });
  };
