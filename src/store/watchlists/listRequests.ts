import { QBApi, recordOf, RestMethods, type ApiRequest, type ApiSuccess } from '@/api/QBApi';
import { askUnchanged, noteChange } from '@/store/askNewest';
import type { PlainOperation } from '@/store/store';
import { change } from '@/store/utils/change';

const WATCHLISTS = 'watchlists';

/** Changes the manager's lists. A refusal gives nothing, and is told. */
export const changeLists =
  <Answer extends object>(request: ApiRequest<Answer>): PlainOperation<Promise<ApiSuccess<Answer> | undefined>> =>
  async (dispatch) => {
    const result = await dispatch(change<Answer>(request));
    if (result) noteChange(WATCHLISTS);
    return result;
  };

export const searchLists = <Answer extends object>(endpoint: string, body: object): Promise<Answer | undefined> =>
  askUnchanged(WATCHLISTS, async () => recordOf(await QBApi<Answer>({ endpoint, method: RestMethods.Post, body })));
