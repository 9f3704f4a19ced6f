import { askedAhead } from '@/api/askAhead';
import { GET_AUTH_PROFILE_ENDPOINT, POST_AUTH_LOGOUT_ENDPOINT } from '@/api/endpoints';
import { QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { currentSession, endSession } from '@/api/session';
import { claimsOf, getNewTokens, isAlive } from '@/api/tokens';
import { Currencies } from '@/constants/currencies';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { setReportedUser } from '@/platform/crashReports';
import { keyValueStorage, secureStorage } from '@/platform/deviceStorage';
import { getSecureStoreKey, SecureStoreKeys } from '@/platform/secureStore';
import { forgetSharedPictures } from '@/platform/sharedPictures';
import type { UserProfileRecord } from '@/records/user';
import { apiSlice } from '@/store/apiSlice';
import { askUnchanged } from '@/store/askNewest';
import { changesEnded } from '@/store/createQueue';
import { operation } from '@/store/operation';
import * as types from '@/store/signOut';
import type { PlainOperation } from '@/store/store';
import { selectPriceInfo } from '@/store/utils/selectors';
import { dropDebounced, runDebounced } from '@/utils/debounced';
import { devDebug } from '@/utils/devDebug';
import { within } from '@/utils/within';
import { initializeLocaleWithServer } from './locale';
import { profileLoaded } from './operationTypes';
import { ACCOUNT } from './save';
import { setUser } from './userSlice';

/** Loads the profile, which signs the manager in. When it can't be had, all stays as it is. */
export const initializeUser = (): PlainOperation => async (dispatch, getState) => {
  const profile = await askUnchanged(ACCOUNT, async () =>
    recordOf(await askedAhead<Partial<UserProfileRecord>>(GET_AUTH_PROFILE_ENDPOINT)),
  );
  const { user, vexaloUser, currency = Currencies.eth } = profile ?? {};
  if (!user || !vexaloUser) return;
  const scarcity = user.MobileScarcity || TradableUppercaseScarcities.Limited;
  // In one step: the first screen is chosen by the connection and the terms together.
  dispatch(
    setUser({
      emailAddress: user.Email ?? '',
      mainCurrency: currency,
      secondaryCurrency: user.MobileFiat || null,
      isConnected: true,
      manager: vexaloUser,
      scarcity,
      vexaloId: vexaloUser.VexaloId,
      vexaloSlug: vexaloUser.Slug || getState().user.vexaloSlug,
      termsAccepted: user.TermsAccepted,
    }),
  );
  dispatch(profileLoaded({ mainCurrency: currency, priceInfo: selectPriceInfo(getState()), scarcity }));
  setReportedUser({ email: user.Email, username: vexaloUser.Slug });
  void dispatch(initializeLocaleWithServer(user.Lang));
};

/**
 * Signs in at start whoever was signed in when the app closed. Without a network he gets in as well, with what the
 * phone knows of him.
 */
export const restoreSignIn = (): PlainOperation => async (dispatch) => {
  const claims = claimsOf(await getSecureStoreKey(SecureStoreKeys.AccessToken));
  const vexaloSlug = (await getSecureStoreKey(SecureStoreKeys.VexaloSlug)) ?? '';
  if (!claims) return;
  dispatch(setUser({ vexaloSlug, username: claims.sub ?? '' }));
  let isAccepted = isAlive(claims);
  for (let attempt = 1; !isAccepted && attempt <= 2; attempt++) {
    const { newRefreshTokenReceived, logoutUser } = await getNewTokens('');
    if (logoutUser) return;
    isAccepted = newRefreshTokenReceived;
  }
  dispatch(setUser({ isConnected: true }));
  if (isAccepted) await dispatch(initializeUser());
};

/** Removes from the phone what belongs to the manager. Nobody waits for it. */
export const locallyLogOutUser = (): PlainOperation<void> => () => {
  endSession();
  dropDebounced();
  setReportedUser(null);
  Promise.all([
    ...Object.values(SecureStoreKeys).map(secureStorage.remove),
    ...Object.values(AsyncStorageKeys).map(keyValueStorage.remove),
    forgetSharedPictures(),
  ]).catch((error) => devDebug(`[locallyLogOutUser] failed to write in the secure store: ${String(error)}`));
  devDebug('[logoutUser] successfully logged out locally');
};

/** How long signing out waits for choices that are still being saved. */
const LONGEST_SAVE = 10_000;
const choicesSaved = () => {
  runDebounced();
  return within(LONGEST_SAVE, changesEnded());
};

/** Signs out, whether the server answers or not. Its end empties the store: see `emptied`. */
export const userLoggedOut = operation(
  types.userLoggedOut,
  async ({ skipRequest }, { dispatch, rejectWithValue }) => {
    const session = currentSession();
    if (!skipRequest) {
      await choicesSaved();
      await QBApi({ endpoint: POST_AUTH_LOGOUT_ENDPOINT, method: RestMethods.Post, body: {} });
      // Signed out meanwhile, and perhaps in again: that sign-in is not to end.
      if (session !== currentSession()) return rejectWithValue('Signed out already');
    }
    for (const query of dispatch(apiSlice.util.getRunningQueriesThunk())) query.abort();
    dispatch(locallyLogOutUser());
  },
  { endsSession: true },
);
