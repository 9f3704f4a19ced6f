import type { UnknownAction } from '@reduxjs/toolkit';
import {
  ASK_PASSWORD_RESET,
  GET_MOBILE_LOGIN_URL_ENDPOINT,
  POST_AUTH_QUILLBIT_LOGIN_ENDPOINT,
  POST_AUTH_VEXALO_MOBILE_LOGIN_ENDPOINT,
  POST_VALIDATE_REGISTRATION_ENDPOINT,
} from '@/api/endpoints';
import { hasError, QBApi, getData, RestMethods } from '@/api/QBApi';
import { getTokenClaims } from '@/api/tokens';
import { t } from '@/i18n/translate';
import { SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { getMissedReturn, stopWaitingForSignIn, openSignInPage } from '@/platform/signInPage';
import type { SignInResponse } from '@/records/user';
import { apiSlice } from '@/store/apiSlice';
import { createOperation } from '@/store/createOperation';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import type { AppThunk } from '@/store/store';
import {
  setAccountValidationError,
  setIsUnlinkedAccount,
  setIsVerifyingAccount,
  setIsWrongAccount,
  setLoginErrorMessage,
  setLoginUrl,
} from './authSlice';
import { initializeUser, userLoggedOut } from './operations';
import { resetPassword } from './operationTypes';
import { setTermsAccepted, setUser } from './userSlice';

/** How long `isVerifyingAccount` stays set after the last request of a sign-in. */
const SIGN_IN_END_DELAY_MS = 500;

const getLoginErrorText = () => t('login.error.authentication');

/** Fetches the URL of Vexalo's sign-in page. Resolves to an error message, or to an empty string on success. */
export const updateLoginUrl = (): AppThunk<Promise<string>> => async (dispatch) => {
  const result = await QBApi<string>({ endpoint: GET_MOBILE_LOGIN_URL_ENDPOINT });
  const url = hasError(result) ? '' : result.data;
  if (typeof url !== 'string' || !url)
    return result.status ? getLoginErrorText() : t('lineupBuilder.summary.errorSubTitle');
  dispatch(setLoginUrl(url));
  return '';
};

const logIn =
  (endpoint: string, body: object, failureAction: UnknownAction): AppThunk =>
  async (dispatch, getState) => {
    stopWaitingForSignIn();
    dispatch(apiSlice.util.resetApiState()); // the previous user's screens are closed by now, so none refetches
    dispatch(setIsVerifyingAccount(true));
    const request = { endpoint, method: RestMethods.Post, body, retry: false };
    const response = getData(await QBApi<SignInResponse>(request));
    const claims = getTokenClaims(response?.accessToken);
    if (!response || !claims) {
      dispatch(failureAction);
      dispatch(setIsVerifyingAccount(false));
      return;
    }
    dispatch(setLoginErrorMessage(''));
    const { accessToken, refreshToken, vexaloSlug } = response;
    // The account isn't linked and can't be used. Its tokens aren't stored, because the next start would sign the user
    // in with them.
    if (!vexaloSlug) {
      dispatch(setIsUnlinkedAccount(true));
      dispatch(setIsVerifyingAccount(false));
      return;
    }
    // If a sign-in expired while the app was closed, the previous user's settings are still on the device. They are
    // deleted if a different user signs in.
    const previousVexaloSlug = getState().user.vexaloSlug;
    if (previousVexaloSlug && previousVexaloSlug !== vexaloSlug) {
      await dispatch(userLoggedOut({ skipRequest: true }));
      dispatch(setIsVerifyingAccount(true));
    }
    await setSecureStoreKey(SecureStoreKeys.AccessToken, accessToken);
    await setSecureStoreKey(SecureStoreKeys.RefreshToken, refreshToken);
    void setSecureStoreKey(SecureStoreKeys.VexaloSlug, vexaloSlug);
    dispatch(setUser({ vexaloSlug, username: claims.sub ?? '' }));
    const gameweek = selectGameweekCenterSelectedGameWeek(getState());
    // Signing out keeps the selected gameweek and day. Selecting the gameweek again resets the day.
    if (gameweek) dispatch(selectedGameweekChanged(gameweek));
    await dispatch(initializeUser()); // sets `isConnected` on success
    if (!getState().user.isConnected) dispatch(setLoginErrorMessage(getLoginErrorText()));
    setTimeout(() => dispatch(setIsVerifyingAccount(false)), SIGN_IN_END_DELAY_MS);
  };

/**
 * Signs in with a one-time code from Vexalo. The code is ignored while a user is signed in, because any link that opens
 * the app can contain a code for another account.
 */
export const logInWithVexaloCode =
  (code: string): AppThunk =>
  async (dispatch, getState) => {
    if (getState().user.isConnected) return;
    if (!code || code === 'null') {
      console.error('[Login] No code provided');
      dispatch(setLoginErrorMessage(getLoginErrorText()));
      return;
    }
    dispatch(setIsUnlinkedAccount(false));
    await dispatch(logIn(POST_AUTH_VEXALO_MOBILE_LOGIN_ENDPOINT, { code }, setLoginErrorMessage(getLoginErrorText())));
  };

/** Signs in with a Quillbit password. Only for accounts created before signing in with Vexalo was possible. */
export const logInWithQuillbit =
  (username: string, password: string): AppThunk =>
  async (dispatch) => {
    if (!username || !password) return;
    await dispatch(
      logIn(POST_AUTH_QUILLBIT_LOGIN_ENDPOINT, { username: username.trim(), password }, setIsWrongAccount(true)),
    );
  };

const getSignInCode = (url: string) => new URL(url).searchParams.get('code') ?? '';

/**
 * Completes a sign-in if the system closed the app while the sign-in page was open. A link without a code isn't
 * reported as an error, because it may have nothing to do with the sign-in.
 */
export const resumeSignIn = (): AppThunk => async (dispatch) => {
  const url = await getMissedReturn();
  const code = url && getSignInCode(url);
  if (code) await dispatch(logInWithVexaloCode(code));
};

/** Opens Vexalo's sign-in page. If its URL hasn't loaded yet, fetches the URL instead. */
export const loginWithVexalo = (): AppThunk => async (dispatch, getState) => {
  const { loginUrl } = getState().auth;
  if (!loginUrl) {
    console.error('[Login] No login url found, refetching it');
    dispatch(setLoginErrorMessage(await dispatch(updateLoginUrl())));
    return;
  }
  dispatch(setLoginErrorMessage(''));
  try {
    await openSignInPage(loginUrl, (url) => dispatch(logInWithVexaloCode(getSignInCode(url))));
  } catch (error) {
    console.error('[Login] could not open the sign-in page', error);
  }
};

/** Accepts the terms and saves the email address, which may be empty. */
export const validateRegistration = (): AppThunk => async (dispatch, getState) => {
  dispatch(setAccountValidationError(false));
  const body = { email: getState().auth.emailAddress.trim(), termsAccepted: true };
  const result = await QBApi({ endpoint: POST_VALIDATE_REGISTRATION_ENDPOINT, method: RestMethods.Post, body });
  if (!getState().user.isConnected) return; // the user has signed out meanwhile
  if (hasError(result)) return void dispatch(setAccountValidationError(true));
  dispatch(setUser({ emailAddress: body.email }));
  dispatch(setTermsAccepted(true));
};

/** Requests a password reset email. The result isn't shown, so that nobody can find out which usernames exist. */
export const askForPasswordReset = createOperation(resetPassword, async ({ username }, { rejectWithValue }) => {
  if (!username) return rejectWithValue('No user name');
  const result = await QBApi({
    endpoint: ASK_PASSWORD_RESET,
    method: RestMethods.Post,
    body: { username: username.trim() },
  });
  if (hasError(result)) return rejectWithValue(String(result.error));
});
