import { QBApi, recordOf, RestMethods, type ApiRequest, type ApiSuccess } from '@/api/QBApi';
import type { PlainOperation } from '@/store/store';
import { change } from '@/store/utils/change';

let changes = 0;

/** Changes the manager's lists. A refusal gives nothing, and is told. */
export const changeLists =
  <Answer extends object>(request: ApiRequest): PlainOperation<Promise<ApiSuccess<Answer> | undefined>> =>
  async (dispatch) => {
    const result = await dispatch(change<Answer>(request));
    if (result) changes += 1;
    return result;
  };

/**
 * Asks for lists. What was asked before a change would take that back on the screen when it comes after it, so it is
 * asked for again.
 */
export const searchLists = async <Answer extends object>(
  endpoint: string,
  body: object,
): Promise<Answer | undefined> => {
  const changesBefore = changes;
  const answer = recordOf(await QBApi<Answer>({ endpoint, method: RestMethods.Post, body }));
  return answer && changes !== changesBefore ? searchLists(endpoint, body) : answer;
};
