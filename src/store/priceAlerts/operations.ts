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
import { fillPathPlaceholders } from '@/api/fillPathPlaceholders';
import { QBApi, getData, RestMethods, type ApiSuccess } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE } from '@/constants/filters';
import type { TextKey } from '@/i18n/translate';
import type { PriceAlertRecord, PriceAlertRequestRecord, PriceAlertsResponse } from '@/records/priceAlerts';
import { createOperation } from '@/store/createOperation';
import { trackChange, waitForQueuedChanges } from '@/store/createQueue';
import { clearPlayersPriceAlerts, restorePlayersPriceAlerts } from '@/store/players/playerHasPriceAlertsSlice';
import type { AppThunk, RootState } from '@/store/store';
import { showMessage } from '@/store/utils/messages';
import { sendChange, type ChangeRequest } from '@/store/utils/sendChange';
import { setUndoDeleteAllPriceAlertsRequestId } from '@/store/utils/utilsSlice';
import { SPORTS_WITH_CARDS } from '@/utils/cardSplits';
import { debounce } from '@/utils/debounce';
import { omitUndefined } from '@/utils/omitUndefined';
import { DEFAULT_PRICE_ALERTS_FILTERS, getAllPriceAlerts, priceAlertsList } from './list';
import * as types from './operationTypes';
import { invalidatePriceAlerts } from './priceAlertsApi';
import { getCreatePriceAlertBody, getPlayerPriceAlertsQuery, getPriceAlertsQuery } from './requests';
import { selectPriceAlertById, selectPlayerIdsWithPriceAlerts } from './selectors';
import { toPriceAlerts } from './toPriceAlerts';

/** Searches for players by the text in the form. Sends no request if the text is empty. */
export const searchPlayerToCreatePriceAlert = createOperation(
  types.searchPlayerToCreatePriceAlert,
  async (_, { getState, rejectWithValue }) => {
    const text = getState().priceAlertForm.searchPlayerForPriceAlertInput;
    if (!text) return rejectWithValue('No text');
    const endpoint = `${GET_AUTOCOMPLETE_SEARCH_ENDPOINT}${encodeURIComponent(text.trim())}&type=player&sport=vl_football&limit=10`;
    const results = getData(await QBApi<object>({ api: apiConfig.searchApi, endpoint }));
    return results ? { results, text } : rejectWithValue('No response');
  },
  { takeLatest: 'playerForPriceAlert' },
);
const runDebounced = debounce((run: () => void) => run(), DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE);
/** Called after every change of the search text. The search starts when the user stops typing. */
export const debouncedGetSearchPlayerToCreatePriceAlert = (): AppThunk<void> => (dispatch) =>
  runDebounced(() => void dispatch(searchPlayerToCreatePriceAlert()));

/** Changes alerts on the server and then invalidates the cached responses. */
const sendAlertChange =
  <Data extends object>(
    request: ChangeRequest<Data>,
    errorKey?: TextKey,
  ): AppThunk<Promise<ApiSuccess<Data> | undefined>> =>
  async (dispatch) => {
    const result = await dispatch(sendChange<Data>(request, errorKey, () => dispatch(getAllPriceAlerts({}))));
    if (result) dispatch(invalidatePriceAlerts());
    return result;
  };

const fetchAlerts = async (endpoint: string) => {
  const response = getData(await QBApi<PriceAlertsResponse>({ endpoint }));
  return response && toPriceAlerts(response);
};

/** Key of changes that must be sent in order, because deleting all alerts would include one that is created later. */
const QUEUE_KEY = 'priceAlerts';
/**
 * Deletes alerts. If the list is being fetched, it is requested again, because the response may still contain the
 * deleted alerts. In older responses with a single player's alerts, the store ignores them.
 */
const deleteAlerts =
  <Data extends object>(request: ChangeRequest<Data>): AppThunk<Promise<ApiSuccess<Data> | undefined>> =>
  async (dispatch, getState) => {
    const result = await dispatch(sendAlertChange<Data>({ ...request, method: RestMethods.Delete }, 'filters.error'));
    if (result && priceAlertsList.select(getState()).loading) void dispatch(getAllPriceAlerts({}));
    return result;
  };

const REFUSED_ERROR = 'The server has refused it';
const getAlertRequestBody = ({ priceAlertForm }: RootState, playerId: string) =>
  getCreatePriceAlertBody(priceAlertForm.createPriceAlertParams, playerId);

/**
 * Returns a predicate that recognizes the alert that a request should create. If the alert exists, the request isn't
 * repeated, because a duplicate would send every notification twice.
 */
const createAlertMatcher = (body: PriceAlertRequestRecord) => (alert: PriceAlertRecord) => {
  const { durationsBeforeEnd, editions, seasons, listingType, priceFilters, scarcity, acceptedCurrency } = alert;
  const lists = { durationsBeforeEnd: durationsBeforeEnd ?? [], editions: editions ?? [], seasons: seasons ?? [] };
  const alertBody = { ...body, ...lists, ...omitUndefined({ listingType, priceFilters, scarcity, acceptedCurrency }) };
  return copyWithStructuralSharing(body, alertBody) === body;
};

/** Creates an alert from the form. The list shows the alert only after it has been refetched. */
export const createPriceAlert = createOperation(
  types.createPriceAlert,
  async ({ playerId }, { dispatch, getState, rejectWithValue }) => {
    const body = getAlertRequestBody(getState(), playerId);
    const findResult = async () => {
      await waitForQueuedChanges(QUEUE_KEY); // an alert that is being deleted could be mistaken for the new one
      const alerts = await fetchAlerts(getPlayerPriceAlertsQuery(playerId));
      return alerts && (alerts.find(createAlertMatcher(body)) ?? null);
    };
    const endpoint = POST_CREATE_PRICE_ALERT_ENDPOINT;
    const request = { endpoint, method: RestMethods.Post, body, findResult, queueKey: QUEUE_KEY };
    if (!(await dispatch(sendAlertChange(request)))) return rejectWithValue(REFUSED_ERROR);
    dispatch(showMessage('notifications.priceAlerts.priceAlertCreated'));
  },
);

/** Changes an alert to the values in the form. The alert keeps all of its players. */
export const editPriceAlert = createOperation(
  types.editPriceAlert,
  async ({ alertConfigId, playerId }, { dispatch, getState, rejectWithValue }) => {
    const { playerIds = [playerId] } = selectPriceAlertById(getState(), alertConfigId) ?? {};
    const body = { ...getAlertRequestBody(getState(), playerId), playerIds };
    const endpoint = fillPathPlaceholders(PRICE_ALERT_ENDPOINT, { alertConfigId });
    const result = await dispatch(
      sendAlertChange<{ LastUpdated?: string }>({ endpoint, method: RestMethods.Put, body }),
    );
    if (!result) return rejectWithValue(REFUSED_ERROR);
    dispatch(showMessage('notifications.priceAlerts.priceAlertUpdated'));
    return omitUndefined({ ...body, lastUpdated: getData(result)?.LastUpdated });
  },
);

export const deletePriceAlert = createOperation(
  types.deletePriceAlert,
  async ({ alertConfigId }, { dispatch, rejectWithValue }) => {
    const endpoint = fillPathPlaceholders(PRICE_ALERT_ENDPOINT, { alertConfigId });
    if (!(await trackChange(dispatch(deleteAlerts({ endpoint })), QUEUE_KEY))) return rejectWithValue(REFUSED_ERROR);
  },
);

export const deleteAllPriceAlertsByPlayerId = createOperation(
  types.deleteAllPriceAlertsByPlayerId,
  async ({ playerId }, { dispatch, rejectWithValue }) => {
    const endpoint = fillPathPlaceholders(DELETE_PLAYER_PRICE_ALERTS_ENDPOINT, { playerId });
    if (!(await dispatch(deleteAlerts({ endpoint, queueKey: QUEUE_KEY })))) return rejectWithValue(REFUSED_ERROR);
  },
);

export const deleteAllPriceAlerts = createOperation(
  types.deleteAllPriceAlerts,
  async (_, { dispatch, getState, rejectWithValue }) => {
    // Checks whether the alerts are gone before the request is repeated. A second deletion would find nothing, and
    // undoing it would restore nothing.
    const findResult = async () => {
      const lists = await Promise.all(
        SPORTS_WITH_CARDS.map((sport) => fetchAlerts(getPriceAlertsQuery({ ...DEFAULT_PRICE_ALERTS_FILTERS, sport }))),
      );
      if (lists.some((alerts) => alerts?.length)) return null;
      return lists.includes(undefined) ? undefined : {};
    };
    const request = { endpoint: DELETE_ALL_PRICE_ALERTS_ENDPOINT, findResult, queueKey: QUEUE_KEY };
    const result = await dispatch(deleteAlerts<{ undoId?: string }>(request));
    if (!result) return rejectWithValue(REFUSED_ERROR);
    dispatch(clearPlayersPriceAlerts([...selectPlayerIdsWithPriceAlerts(getState())]));
    // Set before the message is shown, because the message needs the id to offer an undo.
    dispatch(setUndoDeleteAllPriceAlertsRequestId(getData(result)?.undoId ?? ''));
    dispatch(showMessage('notifications.deleteAllPriceAlerts.willBeDeleted'));
  },
  // Undoing a second deletion would restore nothing.
  { condition: (_, { getState }) => !getState().priceAlerts.isDeletingAll },
);

/** Restores the alerts that were deleted all at once, and refetches the list. */
export const cancelDeleteAllPriceAlerts = createOperation(
  types.cancelDeleteAllPriceAlerts,
  async ({ requestId }, { dispatch, rejectWithValue }) => {
    const endpoint = fillPathPlaceholders(PUT_CANCEL_DELETE_ALL_PRICE_ALERTS_ENDPOINT, { requestId });
    // The id is kept until the server accepts the request, so that the user can try again. There is no other way to
    // restore the alerts.
    dispatch(setUndoDeleteAllPriceAlertsRequestId(requestId));
    const result = await dispatch(sendAlertChange({ endpoint, method: RestMethods.Put }));
    if (result) {
      dispatch(setUndoDeleteAllPriceAlertsRequestId(''));
      // Updates the players of all alerts, because the refetched list only contains those that match its filters.
      dispatch(restorePlayersPriceAlerts());
    }
    await dispatch(getAllPriceAlerts({}));
    if (!result) return rejectWithValue(REFUSED_ERROR);
  },
);
