import { Mutex } from 'async-mutex';
import { jwtDecode, type JwtPayload } from 'jwt-decode';
import { secureStorage } from '@/platform/deviceStorage';
import { getSecureStoreKey, SecureStoreKeys } from '@/platform/secureStore';
import type { SessionTokensRecord } from '@/records/user';
import { devDebug } from '@/utils/devDebug';
import { apiConfig } from './apiConfig';
import { POST_AUTH_REFRESH_TOKENS_ENDPOINT } from './endpoints';
import { BASE_REQUEST_HEADERS, executeFetch } from './executeFetch';
import { getSessionId } from './session';

/** Decodes an access token's id, owner and expiry time. Returns `undefined` if the token is missing or invalid. */
export const getTokenClaims = (accessToken: string | null | undefined): JwtPayload | undefined => {
  if (!accessToken) return undefined;
  try {
    return jwtDecode<JwtPayload | null>(accessToken) ?? undefined;
  } catch {
    console.error('[getTokenClaims] the access token is invalid'); // the error itself would reveal the token
    return undefined;
  }
};

export const isUnexpired = (claims: JwtPayload | undefined): boolean => (claims?.exp ?? 0) * 1000 > Date.now();

/** Returns an empty string if there is no token or if it has no id. */
export const getCurrentAccessTokenId = async (): Promise<string> =>
  getTokenClaims(await getSecureStoreKey(SecureStoreKeys.AccessToken))?.jti ?? '';

export const getIsAccessTokenValid = async (): Promise<boolean> =>
  isUnexpired(getTokenClaims(await getSecureStoreKey(SecureStoreKeys.AccessToken)));

export interface TokenRenewal {
  /** Whether the refused request can be sent again with the stored token. */
  newRefreshTokenReceived: boolean;
  /** Whether the session has ended. If both flags are `false`, the next refused request tries again. */
  logoutUser: boolean;
}
const RENEWED: TokenRenewal = { newRefreshTokenReceived: true, logoutUser: false };
const SESSION_ENDED: TokenRenewal = { newRefreshTokenReceived: false, logoutUser: true };
const FAILED: TokenRenewal = { newRefreshTokenReceived: false, logoutUser: false };

const isToken = (value: unknown): value is string => typeof value === 'string' && value !== '';

const renewTokens = async (refusedTokenId: string, sessionId: number): Promise<TokenRenewal> => {
  if ((await getCurrentAccessTokenId()) !== refusedTokenId && (await getIsAccessTokenValid())) {
    devDebug('[getNewTokens] tokens already renewed, retry query directly');
    return RENEWED;
  }
  const storedRefreshToken = await secureStorage.read(SecureStoreKeys.RefreshToken);
  if (!storedRefreshToken) {
    devDebug('[getNewTokens] no refresh token in the secure store, logout');
    return SESSION_ENDED;
  }
  const response = await executeFetch(apiConfig.mainApi + POST_AUTH_REFRESH_TOKENS_ENDPOINT, {
    method: 'POST',
    headers: BASE_REQUEST_HEADERS,
    body: JSON.stringify({ refreshToken: storedRefreshToken }),
  });
  if (response.status === 401) {
    devDebug('[getNewTokens] refresh token expired, logout');
    return SESSION_ENDED;
  }
  const { accessToken, refreshToken } = JSON.parse(await response.text()) as Partial<SessionTokensRecord>;
  if (!isToken(accessToken)) {
    console.error('[getNewTokens] wrong access token format');
    return FAILED;
  }
  if (!isToken(refreshToken)) {
    console.error('[getNewTokens] wrong refresh token format');
    return FAILED;
  }
  // Tokens stored after a sign-out would sign the user in again at the next start.
  if (sessionId !== getSessionId()) return FAILED;
  devDebug('[getNewTokens] successfully renewed tokens');
  await Promise.all([
    secureStorage.write(SecureStoreKeys.AccessToken, accessToken),
    secureStorage.write(SecureStoreKeys.RefreshToken, refreshToken),
  ]);
  return RENEWED;
};

const mutex = new Mutex();

/**
 * Renews the tokens after a request with the token `refusedTokenId` was refused. Concurrent calls wait for each other,
 * so that the first one renews the tokens for all. Never throws.
 */
export const getNewTokens = (refusedTokenId: string): Promise<TokenRenewal> => {
  const sessionId = getSessionId();
  return mutex.runExclusive(async () => {
    try {
      return await renewTokens(refusedTokenId, sessionId);
    } catch (error) {
      // The error for invalid JSON quotes the body, which may contain tokens.
      console.error('[getNewTokens]', error instanceof SyntaxError ? error.name : error);
      return FAILED;
    }
  });
};
