import { hasError, QBApi, RestMethods, type ApiRequest, type ApiSuccess } from '@/api/QBApi';
import { getSessionId } from '@/api/session';
import type { TextKey } from '@/i18n/translate';
import { createQueue, trackChange } from '@/store/createQueue';
import type { AppThunk } from '@/store/store';
import { memoizeByKey } from '@/utils/memoizeByKey';
import { showMessage, hideSaveError } from './messages';

/** Returns the queue of changes to the same data, such as two new names for a draft, so that the last one wins. */
const getChangeQueue = memoizeByKey(createQueue);

export interface ChangeRequest<Data = never> extends ApiRequest<Data> {
  /**
   * Changes with the same key are sent one after another, such as pinning and unpinning a game. For `PUT` requests, the
   * key is the endpoint.
   */
  queueKey?: string;
}

/**
 * Sends a change to the server. Signing out waits for it. If it fails, shows an error message and resolves to
 * `undefined`. If the server no longer finds what should be changed, also calls `onNotFound`, which can refetch the
 * outdated list.
 */
export const sendChange =
  <Data extends object>(
    { queueKey, ...request }: ChangeRequest<Data>,
    errorTextKey: TextKey = 'errors.saveFailed',
    onNotFound?: () => unknown,
  ): AppThunk<Promise<ApiSuccess<Data> | undefined>> =>
  async (dispatch) => {
    hideSaveError();
    const sessionId = getSessionId();
    const send = () => QBApi<Data>(request);
    const key = request.method === RestMethods.Put ? request.endpoint : queueKey;
    const result = await (key ? getChangeQueue(key)(send) : trackChange(send()));
    if (!hasError(result)) return result;
    if (sessionId !== getSessionId()) return undefined;
    const isNotFound = result.status === 404;
    dispatch(showMessage(isNotFound ? 'app.gone' : errorTextKey));
    if (isNotFound) onNotFound?.();
    return undefined;
  };
