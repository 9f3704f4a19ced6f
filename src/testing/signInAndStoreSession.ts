import { POST_AUTH_QUILLBIT_LOGIN_ENDPOINT } from '@/api/endpoints';
import { QBApi, getData, RestMethods } from '@/api/QBApi';
import { SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import type { SignInResponse } from '@/records/user';

/** Signs in through the API and stores the session on the device, as the app does. */
export const signInAndStoreSession = async (username: string) => {
  const body = { username, password: 'quillbit' };
  const request = { endpoint: POST_AUTH_QUILLBIT_LOGIN_ENDPOINT, method: RestMethods.Post, body };
  const response = getData(await QBApi<SignInResponse>(request));
  if (!response) throw new Error(`Could not sign in as "${username}".`);
  await setSecureStoreKey(SecureStoreKeys.AccessToken, response.accessToken);
  await setSecureStoreKey(SecureStoreKeys.RefreshToken, response.refreshToken);
  await setSecureStoreKey(SecureStoreKeys.VexaloSlug, response.vexaloSlug ?? '');
  return response;
};
