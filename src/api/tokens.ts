import { Mutex } from 'async-mutex';
import { jwtDecode, type JwtPayload } from 'jwt-decode';
import { secureStorage } from '@/platform/deviceStorage';
import { getSecureStoreKey, SecureStoreKeys } from '@/platform/secureStore';
import type { SessionTokensRecord } from '@/records/user';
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
    console.error('[getTokenClaims] the access token is invalid'); // the error itself may quote the token
    return undefined;
  }
};

export const isTokenUnexpired = (claims: JwtPayload | undefined): boolean => (claims?.exp ?? 0) * 1000 > Date.now();

/** Returns the id of the stored access token, or an empty string if there is no token or if it has no id. */
export const getCurrentAccessTokenId = async (): Promise<string> =>
  getTokenClaims(await getSecureStoreKey(SecureStoreKeys.AccessToken))?.jti ?? '';

export const getIsAccessTokenValid = async (): Promise<boolean> =>
  isTokenUnexpired(getTokenClaims(await getSecureStoreKey(SecureStoreKeys.AccessToken)));

export interface TokenRenewalResult {
  /** Whether the refused request can be sent again with the stored token. */
  newRefreshTokenReceived: boolean;
  /**
   * Whether the session has ended. If both flags are `false`, the tokens couldn't be renewed, and the next refused
   * request tries again.
   */
  logoutUser: boolean;
}
const TOKENS_RENEWED: TokenRenewalResult = { newRefreshTokenReceived: true, logoutUser: false };
const SESSION_ENDED: TokenRenewalResult = { newRefreshTokenReceived: false, logoutUser: true };
const RENEWAL_FAILED: TokenRenewalResult = { newRefreshTokenReceived: false, logoutUser: false };

const isNonEmptyString = (value: unknown): value is string => typeof value === 'string' && value !== '';

const renewTokens = async (refusedTokenId: string, sessionId: number): Promise<TokenRenewalResult> => {
  // Another request may have renewed the tokens in the meantime.
  if ((await getCurrentAccessTokenId()) !== refusedTokenId && (await getIsAccessTokenValid())) return TOKENS_RENEWED;
  const storedRefreshToken = await secureStorage.read(SecureStoreKeys.RefreshToken);
  if (!storedRefreshToken) return SESSION_ENDED;
  const response = await executeFetch(apiConfig.mainApi + POST_AUTH_REFRESH_TOKENS_ENDPOINT, {
    method: 'POST',
    headers: BASE_REQUEST_HEADERS,
    body: JSON.stringify({ refreshToken: storedRefreshToken }),
  });
  if (response.status === 401) return SESSION_ENDED;
  const { accessToken, refreshToken } = JSON.parse(await response.text()) as Partial<SessionTokensRecord>;
  if (!isNonEmptyString(accessToken)) {
    console.error('[getNewTokens] wrong access token format');
    return RENEWAL_FAILED;
  }
  if (!isNonEmptyString(refreshToken)) {
    console.error('[getNewTokens] wrong refresh token format');
    return RENEWAL_FAILED;
  }
  // Tokens stored after a sign-out would sign the user in again at the next start.
  if (sessionId !== getSessionId()) return RENEWAL_FAILED;
  // The refresh token is stored first, so that the user stays signed in if the app is closed between the two.
  await Promise.all([
    secureStorage.write(SecureStoreKeys.RefreshToken, refreshToken),
    secureStorage.write(SecureStoreKeys.AccessToken, accessToken),
  ]);
  return TOKENS_RENEWED;
};

const renewalMutex = new Mutex();

/**
 * Renews the tokens after the access token with the id `refusedTokenId` was refused. Concurrent calls wait for each
 * other, so that the first one renews the tokens for all. Never throws.
 */
export const getNewTokens = (refusedTokenId: string): Promise<TokenRenewalResult> => {
  const sessionId = getSessionId();
  return renewalMutex.runExclusive(async () => {
    try {
      return await renewTokens(refusedTokenId, sessionId);
    } catch (error) {
      // The error for invalid JSON quotes the body, which may contain tokens.
      console.error('[getNewTokens]', error instanceof SyntaxError ? error.name : error);
      return RENEWAL_FAILED;
    }
  });
};
