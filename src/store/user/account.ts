import {
  ASK_APP_RATING,
  GET_MANAGER_INFO_ENDPOINT,
  POST_DELETE_ACCOUNT_ENDPOINT,
  POST_UPDATE_MAIN_CURRENCY_ENDPOINT,
  POST_UPDATE_SCARCITY_ENDPOINT,
  VERIFY_EMAIL,
} from '@/api/endpoints';
import { hasError, QBApi, getData, RestMethods } from '@/api/QBApi';
import { Currencies } from '@/constants/currencies';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { askInAppReview } from '@/platform/storePage';
import type { ManagerInfoResponse } from '@/records/user';
import { createOperation } from '@/store/createOperation';
import { markAsChanged } from '@/store/latestRequest';
import type { AppThunk } from '@/store/store';
import { showSaveError, hideSaveError } from '@/store/utils/messages';
import { selectPriceInfo } from '@/store/utils/selectors';
import { devDebug } from '@/utils/devDebug';
import { userLoggedOut } from './operations';
import * as types from './operationTypes';
import { ACCOUNT_KEY, saveAccountSetting } from './saveAccountSetting';
import { selectFavoriteScarcity, selectSecondaryCurrency } from './selectors';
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

/** Pass `null` to remove the secondary currency. */
export const updateSecondaryCurrency = (secondary: Currencies | null) =>
  saveAccountSetting(
    POST_UPDATE_MAIN_CURRENCY_ENDPOINT,
    ({ user }) => ({ currency: user.mainCurrency, secondary }),
    setSecondaryCurrency(secondary),
  );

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
  saveAccountSetting(
    POST_UPDATE_MAIN_CURRENCY_ENDPOINT,
    (state) => {
      const secondary = selectSecondaryCurrency(state);
      const newSecondary = getMatchingSecondaryCurrency(currency, secondary);
      return newSecondary === secondary ? { currency } : { currency, secondary: newSecondary };
    },
    async (dispatch, getState) => {
      const state = getState();
      const secondaryCurrency = getMatchingSecondaryCurrency(currency, selectSecondaryCurrency(state));
      dispatch(setUser({ mainCurrency: currency, secondaryCurrency }));
      // Some preferences follow the profile's currency. This updates them without waiting for the next profile.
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
    hideSaveError();
    const result = await QBApi({ endpoint: VERIFY_EMAIL, method: RestMethods.Post, body: { email } });
    if (hasError(result)) {
      dispatch(showSaveError());
      return rejectWithValue(String(result.error));
    }
    markAsChanged(ACCOUNT_KEY);
    return { email };
  },
);

/** Signs out after the account is deleted. Otherwise sets the error for the screen that requested the deletion. */
export const deleteAccount = (): AppThunk => async (dispatch, getState) => {
  const result = await QBApi({ endpoint: POST_DELETE_ACCOUNT_ENDPOINT, method: RestMethods.Post, body: {} });
  if (!hasError(result) && result.data) {
    devDebug('[deleteAccount] success');
    await dispatch(userLoggedOut({ skipRequest: true }));
  } else if (getState().user.isConnected) {
    console.error('[deleteAccount] error', result);
    dispatch(setDeleteAccountError(true));
  }
};

/** The server decides when to ask for a rating. */
export const askAppRating = (): AppThunk => async () => {
  if (getData(await QBApi<{ shouldAsk?: boolean }>({ endpoint: ASK_APP_RATING }))?.shouldAsk) await askInAppReview();
};
