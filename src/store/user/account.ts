import {
  ASK_APP_RATING,
  GET_MANAGER_INFO_ENDPOINT,
  POST_DELETE_ACCOUNT_ENDPOINT,
  POST_UPDATE_MAIN_CURRENCY_ENDPOINT,
  POST_UPDATE_SCARCITY_ENDPOINT,
  VERIFY_EMAIL,
} from '@/api/endpoints';
import { hasError, QBApi, getData, RestMethods } from '@/api/QBApi';
import { getSessionId } from '@/api/session';
import { Currencies } from '@/constants/currencies';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { askInAppReview } from '@/platform/storePage';
import type { ManagerInfoResponse } from '@/records/user';
import { createOperation } from '@/store/createOperation';
import { createQueue } from '@/store/createQueue';
import { markAsChanged } from '@/store/latestRequest';
import type { AppThunk, RootState } from '@/store/store';
import { showSaveError } from '@/store/utils/messages';
import { selectPriceInfo } from '@/store/utils/selectors';
import { sendChange } from '@/store/utils/sendChange';
import { initializeUser, userLoggedOut } from './operations';
import * as types from './operationTypes';
import { ACCOUNT_CHANGES_KEY, saveAccountSetting } from './saveAccountSetting';
import { selectFavoriteScarcity, selectSecondaryCurrency, selectVexaloId } from './selectors';
import {
  setDeleteAccountError,
  setLastManagerUpdateTime,
  setScarcity,
  setSecondaryCurrency,
  setUser,
  setUserManager,
} from './userSlice';

/** Refreshes the user's name and picture, at most once a day. */
export const getUserManagerDetails = (): AppThunk => async (dispatch, getState) => {
  const { manager, lastManagerUpdateTime, vexaloSlug } = getState().user;
  if (manager && Date.parse(lastManagerUpdateTime) > Date.now() - ONE_DAY_AS_MS) return;
  const endpoint = GET_MANAGER_INFO_ENDPOINT + encodeURIComponent(vexaloSlug);
  const response = getData(await QBApi<ManagerInfoResponse>({ endpoint }));
  if (!response?.manager) return;
  dispatch(setLastManagerUpdateTime(new Date().toISOString()));
  dispatch(setUserManager(response.manager));
};

const enqueueCurrencyChange = createQueue();
/** Saves one of the currencies. The request depends on the other one, so the profile is loaded first if necessary. */
const saveCurrency =
  (getBody: (state: RootState) => object, successAction: AppThunk): AppThunk =>
  (dispatch, getState) =>
    enqueueCurrencyChange(async () => {
      const hasProfile = () => selectVexaloId(getState()) !== '';
      const sessionId = getSessionId();
      if (!hasProfile()) await dispatch(initializeUser());
      if (sessionId !== getSessionId()) return;
      if (!hasProfile()) return dispatch(showSaveError(sessionId));
      await dispatch(saveAccountSetting(POST_UPDATE_MAIN_CURRENCY_ENDPOINT, getBody, successAction));
    });

/** Saves the secondary currency. Pass `null` to remove it. */
export const updateSecondaryCurrency = (chosen: Currencies | null) => {
  // The main currency may also have changed since the user chose this one.
  const getBody = ({ user: { mainCurrency: currency } }: RootState) => ({
    currency,
    secondary: getMatchingSecondaryCurrency(currency, chosen),
  });
  return saveCurrency(
    getBody,
    async (dispatch, getState) => void dispatch(setSecondaryCurrency(getBody(getState()).secondary)),
  );
};

/**
 * Returns the secondary currency that goes with a main currency. If there are two currencies, one of them is always
 * ETH.
 */
const getMatchingSecondaryCurrency = (currency: Currencies, secondary: Currencies | null) => {
  if (!secondary) return null;
  if (currency !== Currencies.eth) return Currencies.eth;
  return secondary === Currencies.eth ? null : secondary;
};

/** Changes the main currency. If the secondary currency doesn't go with it, the same request changes that too. */
export const updateMainCurrency = (currency: Currencies) =>
  saveCurrency(
    (state) => {
      const secondary = selectSecondaryCurrency(state);
      const newSecondary = getMatchingSecondaryCurrency(currency, secondary);
      return newSecondary === secondary ? { currency } : { currency, secondary: newSecondary };
    },
    async (dispatch, getState) => {
      const state = getState();
      const secondaryCurrency = getMatchingSecondaryCurrency(currency, selectSecondaryCurrency(state));
      dispatch(setUser({ mainCurrency: currency, secondaryCurrency }));
      // Updates the preferences that depend on the profile's currency, without waiting for the next profile request.
      const [priceInfo, scarcity] = [selectPriceInfo(state), selectFavoriteScarcity(state)];
      dispatch(types.profileLoaded({ mainCurrency: currency, priceInfo, scarcity }));
    },
  );

export const updateFavoriteScarcity = (scarcity: TradableUppercaseScarcities) =>
  saveAccountSetting(POST_UPDATE_SCARCITY_ENDPOINT, () => ({ value: scarcity }), setScarcity(scarcity));

/** Submits a new email address for the account. Shows an error message if the request fails. */
export const verifyEmailAddress = createOperation(
  types.verifyEmailAddress,
  async ({ email }, { dispatch, rejectWithValue }) => {
    const request = { endpoint: VERIFY_EMAIL, method: RestMethods.Post, body: { email }, queueKey: VERIFY_EMAIL };
    if (!(await dispatch(sendChange(request)))) return rejectWithValue('Refused');
    markAsChanged(ACCOUNT_CHANGES_KEY);
    return { email };
  },
);

/** Deletes the user's account and signs out. If the deletion fails, sets an error for the screen that requested it. */
export const deleteAccount = (): AppThunk => async (dispatch, getState) => {
  const result = await QBApi({ endpoint: POST_DELETE_ACCOUNT_ENDPOINT, method: RestMethods.Post, body: {} });
  if (!hasError(result) && result.data) {
    await dispatch(userLoggedOut({ skipRequest: true }));
  } else if (getState().user.isConnected) {
    console.error('[deleteAccount] error', result);
    dispatch(setDeleteAccountError(true));
  }
};

/** Asks the user to rate the app if the server says that it's time to do so. */
export const askAppRating = (): AppThunk => async () => {
  if (getData(await QBApi<{ shouldAsk?: boolean }>({ endpoint: ASK_APP_RATING }))?.shouldAsk) await askInAppReview();
};
