import type { UnknownAction } from '@reduxjs/toolkit';
import {
  ASK_PASSWORD_RESET,
  GET_MOBILE_LOGIN_URL_ENDPOINT,
  POST_AUTH_QUILLBIT_LOGIN_ENDPOINT,
  POST_AUTH_VEXALO_MOBILE_LOGIN_ENDPOINT,
  POST_VALIDATE_REGISTRATION_ENDPOINT,
} from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { claimsOf } from '@/api/tokens';
import { write } from '@/i18n/translate';
import { SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { getMissedReturn, leaveSignInPage, openSignInPage } from '@/platform/signInPage';
import type { SignInAnswer } from '@/records/user';
import { apiSlice } from '@/store/apiSlice';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { devDebug } from '@/utils/devDebug';
import {
  setAccountValidationError,
  setIsUnlinkedAccount,
  setIsVerifyingAccount,
  setIsWrongAccount,
  setLoginErrorMessage,
  setLoginUrl,
} from './authSlice';
import { initializeUser, userLoggedOut } from './operations';
import { passwordReset } from './operationTypes';
import { setTermsAccepted, setUser } from './userSlice';

/** The waiting screen stays for as long while the first screen comes up behind it. */
const CHANGE_OF_SCREENS = 500;

const failureText = () => write('login.error.authentication');

/** Gives what went wrong, for who wants to tell it. */
export const updateLoginUrl = (): PlainOperation<Promise<string>> => async (dispatch) => {
  const result = await QBApi<string>({ endpoint: GET_MOBILE_LOGIN_URL_ENDPOINT });
  const address = hasError(result) ? '' : result.data;
  if (typeof address !== 'string' || !address)
    return result.status ? failureText() : write('lineupBuilder.summary.errorSubTitle');
  dispatch(setLoginUrl(address));
  return '';
};

const logIn =
  (endpoint: string, body: object, refused: UnknownAction): PlainOperation =>
  async (dispatch, getState) => {
    leaveSignInPage();
    dispatch(apiSlice.util.resetApiState()); // the screens of the last manager are gone by now
    dispatch(setIsVerifyingAccount(true));
    const request = { endpoint, method: RestMethods.Post, body, retry: false };
    const answer = recordOf(await QBApi<SignInAnswer>(request));
    const claims = claimsOf(answer?.accessToken);
    if (!answer || !claims) {
      dispatch(refused);
      dispatch(setIsVerifyingAccount(false));
      return;
    }
    dispatch(setLoginErrorMessage(''));
    const { accessToken, refreshToken, vexaloSlug } = answer;
    // Nothing is stored for an account that can't be used: the next start would take it for a sign-in.
    if (!vexaloSlug) {
      dispatch(setIsUnlinkedAccount(true));
      dispatch(setIsVerifyingAccount(false));
      return;
    }
    // A sign-in that ran out while the app was closed has left the choices of its manager: for his return, and nobody else.
    const last = getState().user.vexaloSlug;
    if (last && last !== vexaloSlug) {
      await dispatch(userLoggedOut({ skipRequest: true }));
      dispatch(setIsVerifyingAccount(true));
    }
    await setSecureStoreKey(SecureStoreKeys.AccessToken, accessToken);
    await setSecureStoreKey(SecureStoreKeys.RefreshToken, refreshToken);
    void setSecureStoreKey(SecureStoreKeys.VexaloSlug, vexaloSlug);
    dispatch(setUser({ vexaloSlug, username: claims.sub ?? '' }));
    const gameweek = selectGameweekCenterSelectedGameWeek(getState());
    if (gameweek) dispatch(selectedGameweekChanged(gameweek)); // it has stayed, and opens on today again
    await dispatch(initializeUser()); // lets the manager in
    if (!getState().user.isConnected) dispatch(setLoginErrorMessage(failureText()));
    setTimeout(() => dispatch(setIsVerifyingAccount(false)), CHANGE_OF_SCREENS);
  };

/**
 * `code` is what the outside game has sent back with the manager: it works once. Whoever is signed in stays so: any link
 * into the app can hold a code, of any account.
 */
export const logInWithVexaloCode =
  (code: string): PlainOperation =>
  async (dispatch, getState) => {
    if (getState().user.isConnected) return;
    devDebug('[logInWithVexaloCode] received code');
    if (!code || code === 'null') {
      console.error('[Login] No code provided');
      dispatch(setLoginErrorMessage(failureText()));
      return;
    }
    dispatch(setIsUnlinkedAccount(false));
    await dispatch(logIn(POST_AUTH_VEXALO_MOBILE_LOGIN_ENDPOINT, { code }, setLoginErrorMessage(failureText())));
  };

/** For accounts from before the outside game signed managers in. */
export const logInWithQuillbit =
  (username: string, password: string): PlainOperation =>
  async (dispatch) => {
    if (!username || !password) return;
    await dispatch(
      logIn(POST_AUTH_QUILLBIT_LOGIN_ENDPOINT, { username: username.trim(), password }, setIsWrongAccount(true)),
    );
  };

const codeOf = (address: string) => new URL(address).searchParams.get('code') ?? '';

/**
 * Goes on with a sign-in whose page came back after the phone had ended the app. Where the manager had given the page up,
 * another link may have started the app: that one has no code, and nothing has failed.
 */
export const resumeSignIn = (): PlainOperation => async (dispatch) => {
  const address = await getMissedReturn();
  const code = address && codeOf(address);
  if (code) await dispatch(logInWithVexaloCode(code));
};

/** Shows the outside game's sign-in page. While its address is unknown, asks for that and shows nothing. */
export const loginWithVexalo = (): PlainOperation => async (dispatch, getState) => {
  const { loginUrl } = getState().auth;
  if (!loginUrl) {
    console.error('[Login] No login url found, refetching it');
    dispatch(setLoginErrorMessage(await dispatch(updateLoginUrl())));
    return;
  }
  dispatch(setLoginErrorMessage(''));
  try {
    await openSignInPage(loginUrl, (address) => dispatch(logInWithVexaloCode(codeOf(address))));
  } catch (error) {
    console.error('[Login] The sign-in page does not open', error);
  }
};

/** Accepts the terms, with or without an e-mail address. */
export const validateRegistration = (): PlainOperation => async (dispatch, getState) => {
  dispatch(setAccountValidationError(false));
  const body = { email: getState().auth.emailAddress.trim(), termsAccepted: true };
  const result = await QBApi({ endpoint: POST_VALIDATE_REGISTRATION_ENDPOINT, method: RestMethods.Post, body });
  if (!getState().user.isConnected) return; // signed out meanwhile
  dispatch(hasError(result) ? setAccountValidationError(true) : setTermsAccepted(true));
};

/** Lets the server send a mail. What becomes of it is not told, so that nobody learns whose names it knows. */
export const askForPasswordReset = operation(passwordReset, async ({ username }, { rejectWithValue }) => {
  if (!username) return rejectWithValue('No user name');
  const result = await QBApi({
    endpoint: ASK_PASSWORD_RESET,
    method: RestMethods.Post,
    body: { username: username.trim() },
  });
  if (hasError(result)) return rejectWithValue(String(result.error));
});
