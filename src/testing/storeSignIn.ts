import { POST_AUTH_QUILLBIT_LOGIN_ENDPOINT } from '@/api/endpoints';
import { QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import type { SignInAnswer } from '@/records/user';

/** Leaves on the device what a sign-in leaves there. */
export const storeSignIn = async (username: string) => {
  const body = { username, password: 'quillbit' };
  const request = { endpoint: POST_AUTH_QUILLBIT_LOGIN_ENDPOINT, method: RestMethods.Post, body };
  const answer = recordOf(await QBApi<SignInAnswer>(request));
  if (!answer) throw new Error(`${username} cannot sign in`);
  await setSecureStoreKey(SecureStoreKeys.AccessToken, answer.accessToken);
  await setSecureStoreKey(SecureStoreKeys.RefreshToken, answer.refreshToken);
  await setSecureStoreKey(SecureStoreKeys.VexaloSlug, answer.vexaloSlug ?? '');
  return answer;
};
