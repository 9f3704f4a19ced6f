import { Mutex } from 'async-mutex';
import { jwtDecode, type JwtPayload } from 'jwt-decode';
import { secureStorage } from '@/platform/deviceStorage';
import { getSecureStoreKey, SecureStoreKeys } from '@/platform/secureStore';
import type { SessionTokensRecord } from '@/records/user';
import { devDebug } from '@/utils/devDebug';
import { apiConfig } from './apiConfig';
import { POST_AUTH_REFRESH_TOKENS_ENDPOINT } from './endpoints';
import { BASE_REQUEST_HEADERS, executeFetch } from './executeFetch';
import { currentSession } from './session';

/** What an access token says of itself: its id, whose it is and when it ends. Nothing for what is no token. */
export const claimsOf = (accessToken: string | null | undefined): JwtPayload | undefined => {
  if (!accessToken) return undefined;
  try {
    return jwtDecode<JwtPayload | null>(accessToken) ?? undefined;
  } catch {
    console.error('[claimsOf] the access token is none'); // the error itself quotes it
    return undefined;
  }
};

export const isAlive = (claims: JwtPayload | undefined): boolean => (claims?.exp ?? 0) * 1000 > Date.now();

/** Empty when there is no token, or one without an id. */
export const getCurrentAccessTokenId = async (): Promise<string> =>
  claimsOf(await getSecureStoreKey(SecureStoreKeys.AccessToken))?.jti ?? '';

export const getIsAccessTokenValid = async (): Promise<boolean> =>
  isAlive(claimsOf(await getSecureStoreKey(SecureStoreKeys.AccessToken)));

export interface Renewal {
  /** The refused request can be sent again, with the token that is now stored. */
  newRefreshTokenReceived: boolean;
  /** The sign-in has ended. Without it and without new tokens the next refused request tries again. */
  logoutUser: boolean;
}
const RENEWED: Renewal = { newRefreshTokenReceived: true, logoutUser: false };
const SIGN_IN_ENDED: Renewal = { newRefreshTokenReceived: false, logoutUser: true };
const FAILED: Renewal = { newRefreshTokenReceived: false, logoutUser: false };

const isToken = (value: unknown): value is string => typeof value === 'string' && value !== '';

const renew = async (refusedTokenId: string, session: number): Promise<Renewal> => {
  if ((await getCurrentAccessTokenId()) !== refusedTokenId && (await getIsAccessTokenValid())) {
    devDebug('[getNewTokens] tokens already renewed, retry query directly');
    return RENEWED;
  }
  const stored = await secureStorage.read(SecureStoreKeys.RefreshToken);
  if (!stored) {
    devDebug('[getNewTokens] no refresh token in the secure store, logout');
    return SIGN_IN_ENDED;
  }
  const answer = await executeFetch(apiConfig.mainApi + POST_AUTH_REFRESH_TOKENS_ENDPOINT, {
    method: 'POST',
    headers: BASE_REQUEST_HEADERS,
    body: JSON.stringify({ refreshToken: stored }),
  });
  if (answer.status === 401) {
    devDebug('[getNewTokens] refresh token expired, logout');
    return SIGN_IN_ENDED;
  }
  const { accessToken, refreshToken } = JSON.parse(await answer.text()) as Partial<SessionTokensRecord>;
  if (!isToken(accessToken)) {
    console.error('[getNewTokens] wrong access token format');
    return FAILED;
  }
  if (!isToken(refreshToken)) {
    console.error('[getNewTokens] wrong refresh token format');
    return FAILED;
  }
  // Stored after a sign-out, they would sign the manager in again at the next start.
  if (session !== currentSession()) return FAILED;
  devDebug('[getNewTokens] successfully renewed tokens');
  await Promise.all([
    secureStorage.write(SecureStoreKeys.AccessToken, accessToken),
    secureStorage.write(SecureStoreKeys.RefreshToken, refreshToken),
  ]);
  return RENEWED;
};

const lock = new Mutex();

/**
 * Renews the sign-in after a request was refused that bore the token of this id. Requests that are refused together
 * wait for one another, so that the first renews for all. Never throws.
 */
export const getNewTokens = (refusedTokenId: string): Promise<Renewal> => {
  const session = currentSession();
  return lock.runExclusive(async () => {
    try {
      return await renew(refusedTokenId, session);
    } catch (error) {
      // A body that is no JSON is quoted by the error, tokens included.
      console.error('[getNewTokens]', error instanceof SyntaxError ? error.name : error);
      return FAILED;
    }
  });
};
