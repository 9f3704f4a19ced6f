import { GET_AUTH_PROFILE_ENDPOINT, POST_AUTH_LOGOUT_ENDPOINT } from '@/api/endpoints';
import { takePrefetchedResponse } from '@/api/prefetch';
import { QBApi, getData, RestMethods } from '@/api/QBApi';
import { getSessionId, endSession } from '@/api/session';
import { getTokenClaims, getNewTokens, isTokenUnexpired } from '@/api/tokens';
import { Currencies } from '@/constants/currencies';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { setCrashReportUser } from '@/platform/crashReports';
import { keyValueStorage, secureStorage } from '@/platform/deviceStorage';
import { getSecureStoreKey, SecureStoreKeys } from '@/platform/secureStore';
import { deleteSharedPictures } from '@/platform/sharedPictures';
import type { UserProfileRecord } from '@/records/user';
import { apiSlice } from '@/store/apiSlice';
import { createOperation } from '@/store/createOperation';
import { waitForAllChanges } from '@/store/createQueue';
import { fetchUntilUnchanged } from '@/store/latestRequest';
import * as types from '@/store/signOut';
import type { AppThunk } from '@/store/store';
import { selectPriceInfo } from '@/store/utils/selectors';
import { cancelDebouncedCalls, flushDebouncedCalls } from '@/utils/debounce';
import { initializeLocaleWithServer } from './locale';
import { profileLoaded } from './operationTypes';
import { ACCOUNT_CHANGES_KEY } from './saveAccountSetting';
import { setUser } from './userSlice';

/** Fetches the profile and signs the user in. If the request fails, nothing changes. */
export const initializeUser = (): AppThunk => async (dispatch, getState) => {
  const profile = await fetchUntilUnchanged(ACCOUNT_CHANGES_KEY, async () =>
    getData(await takePrefetchedResponse<Partial<UserProfileRecord>>(GET_AUTH_PROFILE_ENDPOINT)),
  );
  const { user, vexaloUser, currency = Currencies.eth } = profile ?? {};
  if (!user || !vexaloUser) return;
  const scarcity = user.MobileScarcity || TradableUppercaseScarcities.Limited;
  // Set in one action, because the first screen depends on both `isConnected` and `termsAccepted`.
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
  setCrashReportUser({ email: user.Email, username: vexaloUser.Slug });
  void dispatch(initializeLocaleWithServer(user.Lang));
};

/**
 * Restores the last sign-in at startup. If the server can't be reached, the user is signed in with the data stored on
 * the device.
 */
export const restoreSignIn = (): AppThunk => async (dispatch) => {
  const claims = getTokenClaims(await getSecureStoreKey(SecureStoreKeys.AccessToken));
  const vexaloSlug = (await getSecureStoreKey(SecureStoreKeys.VexaloSlug)) ?? '';
  if (!claims) return;
  dispatch(setUser({ vexaloSlug, username: claims.sub ?? '' }));
  let hasValidToken = isTokenUnexpired(claims);
  for (let attempt = 1; !hasValidToken && attempt <= 2; attempt++) {
    const { newRefreshTokenReceived, logoutUser } = await getNewTokens('');
    if (logoutUser) return;
    hasValidToken = newRefreshTokenReceived;
  }
  dispatch(setUser({ isConnected: true }));
  if (hasValidToken) await dispatch(initializeUser());
};

/** Ends the session and deletes the user's data from the device. Doesn't wait for the storage to be cleared. */
export const locallyLogOutUser = (): AppThunk<void> => () => {
  endSession();
  cancelDebouncedCalls();
  setCrashReportUser(null);
  Promise.all([
    ...Object.values(SecureStoreKeys).map(secureStorage.remove),
    ...Object.values(AsyncStorageKeys).map(keyValueStorage.remove),
    deleteSharedPictures(),
  ]).catch(() => {});
};

/** How long signing out waits for the next pending save to finish. */
const MAX_SAVE_WAIT_MS = 10_000;
const waitForSaves = () => {
  flushDebouncedCalls();
  return waitForAllChanges(MAX_SAVE_WAIT_MS);
};

/** Signs out, even if the server doesn't respond. Its `fulfilled` action clears the store, see `clearOnSignOut`. */
export const userLoggedOut = createOperation(
  types.userLoggedOut,
  async ({ skipRequest }, { dispatch, rejectWithValue }) => {
    const sessionId = getSessionId();
    if (!skipRequest) {
      await waitForSaves();
      if (sessionId === getSessionId())
        await QBApi({ endpoint: POST_AUTH_LOGOUT_ENDPOINT, method: RestMethods.Post, body: {} });
      // Another sign-out has completed in the meantime, and the user may have signed in again. Keep the new session.
      if (sessionId !== getSessionId()) return rejectWithValue('Signed out already');
    }
    for (const query of dispatch(apiSlice.util.getRunningQueriesThunk())) query.abort();
    dispatch(locallyLogOutUser());
  },
  { endsSession: true },
);
