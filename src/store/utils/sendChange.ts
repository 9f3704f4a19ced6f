import { hasError, QBApi, type ApiRequest, type ApiSuccess } from '@/api/QBApi';
import type { TextKey } from '@/i18n/translate';
import type { AppThunk } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { showMessage, hideSaveError } from './messages';

/**
 * Sends a change to the server. If it fails, shows an error message and resolves to `undefined`. If the server no
 * longer finds what should be changed, also calls `onNotFound`, which can refetch the outdated list.
 */
export const sendChange =
  <Data extends object>(
    request: ApiRequest<Data>,
    errorTextKey: TextKey = 'errors.saveFailed',
    onNotFound?: () => unknown,
  ): AppThunk<Promise<ApiSuccess<Data> | undefined>> =>
  async (dispatch, getState) => {
    hideSaveError();
    const result = await QBApi<Data>(request);
    if (!hasError(result)) return result;
    if (!selectIsConnected(getState())) return undefined;
    const isNotFound = result.status === 404;
    dispatch(showMessage(isNotFound ? 'app.gone' : errorTextKey));
    if (isNotFound) onNotFound?.();
    return undefined;
  };
