import {
  ASK_APP_RATING,
  GET_MANAGER_INFO_ENDPOINT,
  POST_DELETE_ACCOUNT_ENDPOINT,
  POST_UPDATE_MAIN_CURRENCY_ENDPOINT,
  POST_UPDATE_SCARCITY_ENDPOINT,
  VERIFY_EMAIL,
} from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { Currencies } from '@/constants/currencies';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { askInAppReview } from '@/platform/storePage';
import type { ManagerInfoAnswer } from '@/records/user';
import { noteChange } from '@/store/askNewest';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { selectPriceInfo } from '@/store/utils/selectors';
import { tellRefusal, withdrawRefusal } from '@/store/utils/tell';
import { devDebug } from '@/utils/devDebug';
import { userLoggedOut } from './operations';
import * as types from './operationTypes';
import { ACCOUNT, save } from './save';
import { selectFavoriteScarcity, selectSecondaryCurrency } from './selectors';
import {
  setDeleteAccountError,
  setLastManagerUpdateTime,
  setScarcity,
  setSecondaryCurrency,
  setUser,
  setUserManager,
} from './userSlice';

/** Keeps the manager's name and picture up to date, once a day. */
export const getUserManagerDetails = (): PlainOperation => async (dispatch, getState) => {
  const { manager, lastManagerUpdateTime, vexaloSlug } = getState().user;
  if (manager && Date.parse(lastManagerUpdateTime) > Date.now() - ONE_DAY_AS_MS) return;
  const endpoint = GET_MANAGER_INFO_ENDPOINT + encodeURIComponent(vexaloSlug);
  const answer = recordOf(await QBApi<ManagerInfoAnswer>({ endpoint }));
  if (!answer?.manager) return;
  dispatch(setLastManagerUpdateTime(new Date().toISOString()));
  dispatch(setUserManager(answer.manager));
};

/** Null for none. */
export const updateSecondaryCurrency = (secondary: Currencies | null) =>
  save(
    POST_UPDATE_MAIN_CURRENCY_ENDPOINT,
    ({ user }) => ({ currency: user.mainCurrency, secondary }),
    setSecondaryCurrency(secondary),
  );

/** Beside ETH there is another currency or none, beside any other there is ETH or none. */
const secondBeside = (currency: Currencies, secondary: Currencies | null) => {
  if (!secondary) return null;
  if (currency !== Currencies.eth) return Currencies.eth;
  return secondary === Currencies.eth ? null : secondary;
};

/** Changes the main currency, and with it the second one where they don't go together: both or neither. */
export const updateMainCurrency = (currency: Currencies) =>
  save(
    POST_UPDATE_MAIN_CURRENCY_ENDPOINT,
    (state) => {
      const secondary = selectSecondaryCurrency(state);
      const second = secondBeside(currency, secondary);
      return second === secondary ? { currency } : { currency, secondary: second };
    },
    async (dispatch, getState) => {
      const state = getState();
      const secondaryCurrency = secondBeside(currency, selectSecondaryCurrency(state));
      dispatch(setUser({ mainCurrency: currency, secondaryCurrency }));
      // What goes by the profile's currency need not wait for the next profile.
      const [priceInfo, scarcity] = [selectPriceInfo(state), selectFavoriteScarcity(state)];
      dispatch(types.profileLoaded({ mainCurrency: currency, priceInfo, scarcity }));
    },
  );

export const updateFavoriteScarcity = (scarcity: TradableUppercaseScarcities) =>
  save(POST_UPDATE_SCARCITY_ENDPOINT, () => ({ value: scarcity }), setScarcity(scarcity));

/** A refusal is told. */
export const verifyEmailAddress = operation(
  types.verifyEmailAddress,
  async ({ email }, { dispatch, rejectWithValue }) => {
    withdrawRefusal();
    const result = await QBApi({ endpoint: VERIFY_EMAIL, method: RestMethods.Post, body: { email } });
    if (hasError(result)) {
      dispatch(tellRefusal());
      return rejectWithValue(String(result.error));
    }
    noteChange(ACCOUNT);
    return { email };
  },
);

/** Signs out once the account is gone; else it is said where the deletion was asked for. */
export const deleteAccount = (): PlainOperation => async (dispatch, getState) => {
  const result = await QBApi({ endpoint: POST_DELETE_ACCOUNT_ENDPOINT, method: RestMethods.Post, body: {} });
  if (!hasError(result) && result.data) {
    devDebug('[deleteAccount] success');
    await dispatch(userLoggedOut({ skipRequest: true }));
  } else if (getState().user.isConnected) {
    console.error('[deleteAccount] error', result);
    dispatch(setDeleteAccountError(true));
  }
};

/** The server says when it is time to ask for a rating. */
export const askAppRating = (): PlainOperation => async () => {
  if (recordOf(await QBApi<{ shouldAsk?: boolean }>({ endpoint: ASK_APP_RATING }))?.shouldAsk) await askInAppReview();
};
