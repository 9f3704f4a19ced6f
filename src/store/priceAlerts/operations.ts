import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import { apiConfig } from '@/api/apiConfig';
import {
  DELETE_ALL_PRICE_ALERTS_ENDPOINT,
  DELETE_PLAYER_PRICE_ALERTS_ENDPOINT,
  GET_AUTOCOMPLETE_SEARCH_ENDPOINT,
  POST_CREATE_PRICE_ALERT_ENDPOINT,
  PRICE_ALERT_ENDPOINT,
  PUT_CANCEL_DELETE_ALL_PRICE_ALERTS_ENDPOINT,
} from '@/api/endpoints';
import { QBApi, recordOf, RestMethods, type ApiRequest, type ApiSuccess } from '@/api/QBApi';
import { withValues } from '@/api/withValues';
import { DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE } from '@/constants/filters';
import type { TextKey } from '@/i18n/translate';
import type { PriceAlertRecord, PriceAlertRequestRecord, PriceAlertsAnswer } from '@/records/priceAlerts';
import { operation } from '@/store/operation';
import { clearPlayersPriceAlerts, restorePlayersPriceAlerts } from '@/store/players/playerHasPriceAlertsSlice';
import type { PlainOperation, RootState } from '@/store/store';
import { change } from '@/store/utils/change';
import { tell } from '@/store/utils/tell';
import { setUndoDeleteAllPriceAlertsRequestId } from '@/store/utils/utilsSlice';
import { CARD_SPORTS } from '@/utils/cardSplits';
import { debounced } from '@/utils/debounced';
import { withoutAbsent } from '@/utils/withoutAbsent';
import { DEFAULT_PRICE_ALERTS_FILTERS, getAllPriceAlerts, priceAlertsList } from './list';
import * as types from './operationTypes';
import { forgetPriceAlertsAnswers } from './priceAlertsApi';
import { getCreatePriceAlertBody, getPlayerPriceAlertsQuery, getPriceAlertsQuery } from './requests';
import { selectPriceAlertById, selectWatchedPlayers } from './selectors';
import { wholeAlerts } from './wholeAlerts';

/** Finds nothing, and asks nobody, without a text. */
export const searchPlayerToCreatePriceAlert = operation(
  types.searchPlayerToCreatePriceAlert,
  async (_, { getState, rejectWithValue }) => {
    const text = getState().priceAlertForm.searchPlayerForPriceAlertInput;
    if (!text) return rejectWithValue('No text');
    const endpoint = `${GET_AUTOCOMPLETE_SEARCH_ENDPOINT}${encodeURIComponent(text.trim())}&type=player&sport=vl_football&limit=10`;
    const results = recordOf(await QBApi<object>({ api: apiConfig.searchApi, endpoint }));
    return results ? { results, text } : rejectWithValue('No answer');
  },
  { question: 'playerForPriceAlert' },
);
const search = debounced((run: () => void) => run(), DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE);
/** After each change of the text: it is read when the manager has stopped typing. */
export const debouncedGetSearchPlayerToCreatePriceAlert = (): PlainOperation<void> => (dispatch) =>
  search(() => void dispatch(searchPlayerToCreatePriceAlert()));

/** Changes alerts on the server. Answers from before are of no use then. */
const changeAlerts =
  <Answer extends object>(
    request: ApiRequest<Answer>,
    refusal?: TextKey,
  ): PlainOperation<Promise<ApiSuccess<Answer> | undefined>> =>
  async (dispatch) => {
    const result = await dispatch(change<Answer>(request, refusal, () => dispatch(getAllPriceAlerts({}))));
    if (result) dispatch(forgetPriceAlertsAnswers());
    return result;
  };

const askForAlerts = async (endpoint: string) => {
  const answer = recordOf(await QBApi<PriceAlertsAnswer>({ endpoint }));
  return answer && wholeAlerts(answer);
};

/** A list that was asked for before still holds what is gone by now, so it is asked for again. */
const remove =
  <Answer extends object>(
    endpoint: string,
    findDone?: ApiRequest<Answer>['findDone'],
  ): PlainOperation<Promise<ApiSuccess<Answer> | undefined>> =>
  async (dispatch, getState) => {
    const request = { endpoint, method: RestMethods.Delete, findDone };
    const result = await dispatch(changeAlerts<Answer>(request, 'filters.error'));
    if (result && priceAlertsList.select(getState()).loading) void dispatch(getAllPriceAlerts({}));
    return result;
  };

const REFUSED = 'The server has refused it';
const getBody = ({ priceAlertForm }: RootState, playerId: string) =>
  getCreatePriceAlertBody(priceAlertForm.createPriceAlertParams, playerId);

/** Whether an alert is what was asked for. A second one like it would tell the manager everything twice. */
const isLike = (body: PriceAlertRequestRecord) => (alert: PriceAlertRecord) => {
  const { durationsBeforeEnd, editions, seasons, listingType, priceFilters, scarcity, acceptedCurrency } = alert;
  const lists = { durationsBeforeEnd: durationsBeforeEnd ?? [], editions: editions ?? [], seasons: seasons ?? [] };
  const own = { ...body, ...lists, ...withoutAbsent({ listingType, priceFilters, scarcity, acceptedCurrency }) };
  return copyWithStructuralSharing(body, own) === body;
};

/** Makes an alert from the form. The next list brings it. */
export const createPriceAlert = operation(
  types.createPriceAlert,
  async ({ playerId }, { dispatch, getState, rejectWithValue }) => {
    const body = getBody(getState(), playerId);
    const findDone = async () => {
      const alerts = await askForAlerts(getPlayerPriceAlertsQuery(playerId));
      return alerts && (alerts.find(isLike(body)) ?? null);
    };
    const request = { endpoint: POST_CREATE_PRICE_ALERT_ENDPOINT, method: RestMethods.Post, body, findDone };
    if (!(await dispatch(changeAlerts(request)))) return rejectWithValue(REFUSED);
    dispatch(tell('notifications.priceAlerts.priceAlertCreated'));
  },
);

/** Changes an alert to what the form says. It goes on watching all of its players. */
export const editPriceAlert = operation(
  types.editPriceAlert,
  async ({ alertConfigId, playerId }, { dispatch, getState, rejectWithValue }) => {
    const { playerIds = [playerId] } = selectPriceAlertById(getState(), alertConfigId) ?? {};
    const body = { ...getBody(getState(), playerId), playerIds };
    const endpoint = withValues(PRICE_ALERT_ENDPOINT, { alertConfigId });
    const result = await dispatch(changeAlerts<{ LastUpdated?: string }>({ endpoint, method: RestMethods.Put, body }));
    if (!result) return rejectWithValue(REFUSED);
    dispatch(tell('notifications.priceAlerts.priceAlertUpdated'));
    return withoutAbsent({ ...body, lastUpdated: recordOf(result)?.LastUpdated });
  },
);

export const deletePriceAlert = operation(
  types.deletePriceAlert,
  async ({ alertConfigId }, { dispatch, rejectWithValue }) => {
    const endpoint = withValues(PRICE_ALERT_ENDPOINT, { alertConfigId });
    if (!(await dispatch(remove(endpoint)))) return rejectWithValue(REFUSED);
  },
);

export const deleteAllPriceAlertsByPlayerId = operation(
  types.deleteAllPriceAlertsByPlayerId,
  async ({ playerId }, { dispatch, rejectWithValue }) => {
    const endpoint = withValues(DELETE_PLAYER_PRICE_ALERTS_ENDPOINT, { playerId });
    if (!(await dispatch(remove(endpoint)))) return rejectWithValue(REFUSED);
  },
);

export const deleteAllPriceAlerts = operation(
  types.deleteAllPriceAlerts,
  async (_, { dispatch, getState, rejectWithValue }) => {
    // Sent twice, there would be nothing to bring back: the second deletion has found none.
    const findDone = async () => {
      const lists = await Promise.all(
        CARD_SPORTS.map((sport) => askForAlerts(getPriceAlertsQuery({ ...DEFAULT_PRICE_ALERTS_FILTERS, sport }))),
      );
      if (lists.some((alerts) => alerts?.length)) return null;
      return lists.includes(undefined) ? undefined : {};
    };
    const result = await dispatch(remove<{ undoId?: string }>(DELETE_ALL_PRICE_ALERTS_ENDPOINT, findDone));
    if (!result) return rejectWithValue(REFUSED);
    dispatch(clearPlayersPriceAlerts([...selectWatchedPlayers(getState())]));
    // Before the message, which offers to undo only what it knows of.
    dispatch(setUndoDeleteAllPriceAlertsRequestId(recordOf(result)?.undoId ?? ''));
    dispatch(tell('notifications.deleteAllPriceAlerts.willBeDeleted'));
  },
);

/** Brings back the alerts that were deleted all at once, and shows what the server then has. */
export const cancelDeleteAllPriceAlerts = operation(
  types.cancelDeleteAllPriceAlerts,
  async ({ requestId }, { dispatch, rejectWithValue }) => {
    const endpoint = withValues(PUT_CANCEL_DELETE_ALL_PRICE_ALERTS_ENDPOINT, { requestId });
    // A refusal offers to undo it once more: nothing else brings them back.
    dispatch(setUndoDeleteAllPriceAlertsRequestId(requestId));
    const result = await dispatch(changeAlerts({ endpoint, method: RestMethods.Put }));
    if (result) {
      dispatch(setUndoDeleteAllPriceAlertsRequestId(''));
      // The list brings back only what passes its filters.
      dispatch(restorePlayersPriceAlerts());
    }
    await dispatch(getAllPriceAlerts({}));
    if (!result) return rejectWithValue(REFUSED);
  },
);
