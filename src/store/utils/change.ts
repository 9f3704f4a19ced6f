import { hasError, QBApi, type ApiRequest, type ApiSuccess } from '@/api/QBApi';
import type { TextKey } from '@/i18n/translate';
import type { PlainOperation } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { tell, withdrawRefusal } from './tell';

/**
 * Changes something on the server. A refusal gives nothing, and is told: also that another phone has deleted it. Then
 * `whenGone` asks anew for the list that still shows it.
 */
export const change =
  <Answer extends object>(
    request: ApiRequest<Answer>,
    refusal: TextKey = 'errors.saveFailed',
    whenGone?: () => unknown,
  ): PlainOperation<Promise<ApiSuccess<Answer> | undefined>> =>
  async (dispatch, getState) => {
    withdrawRefusal();
    const result = await QBApi<Answer>(request);
    if (!hasError(result)) return result;
    if (!selectIsConnected(getState())) return undefined;
    const isGone = result.status === 404;
    dispatch(tell(isGone ? 'app.gone' : refusal));
    if (isGone) whenGone?.();
    return undefined;
  };
