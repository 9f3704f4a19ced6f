import { jwtDecode } from 'jwt-decode';
import { TEST_NOW } from '@/testing/testNow';
import { startServer, type ApiServer } from './server';

let api: ApiServer;
beforeAll(async () => {
  api = await startServer({ now: TEST_NOW });
});
afterEach(() => api.reset());
afterAll(() => api.close());

interface Tokens {
  accessToken: string;
  refreshToken: string;
  vexaloSlug?: string;
}

const request = async (path: string, body?: object, token = '') => {
  const response = await fetch(`${api.url}apiv2/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization: `bearer ${token}` },
    body: body && JSON.stringify(body),
    redirect: 'manual',
  });
  const text = await response.text();
  return { status: response.status, data: text && (JSON.parse(text) as unknown) };
};
const signIn = async (username: string) =>
  (await request('auth/login', { username, password: 'quillbit' })).data as Tokens;
const renewTokens = (refreshToken: string) => request('auth/refreshTokens', { refreshToken });
const fetchProfile = (token: string) => request('auth/profile', undefined, token);

test.each([
  ['marie', 'quillbit', 200, { vexaloSlug: 'marie-orvelin' }],
  ['lea', 'quillbit', 200, { accessToken: expect.any(String) }],
  ['marie', 'wrong', 401, { error: expect.any(String) }],
  ['nobody', 'quillbit', 401, { error: expect.any(String) }],
  ['locked', 'quillbit', 400, { error: expect.any(String) }],
])('a login as %s with the password %s returns status %i', async (username, password, status, data) => {
  expect(await request('auth/login', { username, password })).toEqual({ status, data: expect.objectContaining(data) });
});

test("returns no manager slug for an account that isn't linked to Vexalo", async () => {
  expect(await signIn('lea')).not.toHaveProperty('vexaloSlug');
});

test('expires access tokens after an hour, renews them, and revokes them on logout', async () => {
  const firstTokens = await signIn('noah');
  expect(jwtDecode(firstTokens.accessToken)).toMatchObject({ sub: 'noah', exp: TEST_NOW / 1000 + 3600 });
  expect(await fetchProfile(firstTokens.accessToken)).toMatchObject({ status: 200, data: { currency: 'gbp' } });
  expect(await fetchProfile(firstTokens.refreshToken)).toMatchObject({ status: 401 });

  api.advance(3_600_000);
  expect(await fetchProfile(firstTokens.accessToken)).toMatchObject({ status: 401 });
  const renewedTokens = (await renewTokens(firstTokens.refreshToken)).data as Tokens;
  expect(await fetchProfile(renewedTokens.accessToken)).toMatchObject({ status: 200 });

  // The app retries a renewal if it didn't receive the response, so the old refresh token keeps working for a minute.
  api.advance(60_000);
  expect(await renewTokens(firstTokens.refreshToken)).toMatchObject({ status: 200 });
  api.advance(1);
  expect(await renewTokens(firstTokens.refreshToken)).toMatchObject({ status: 401 });

  expect((await request('auth/logout', {}, renewedTokens.accessToken)).data).toEqual({ success: true });
  expect(await fetchProfile(renewedTokens.accessToken)).toMatchObject({ status: 401 });
  expect(await renewTokens(renewedTokens.refreshToken)).toMatchObject({ status: 401 });
});

test('refuses a modified token', async () => {
  const [header, body = '', signature] = (await signIn('noah')).accessToken.split('.');
  const changedBody = Buffer.from(Buffer.from(body, 'base64url').toString().replace('noah', 'marie')).toString(
    'base64url',
  );
  expect(await fetchProfile(`${header}.${changedBody}.${signature}`)).toMatchObject({ status: 401 });
});

test('the sign-in page redirects to the app with a single-use code', async () => {
  const { data: url } = (await request('user/mobile-vexalo-login-url')) as { data: string };
  const signInAsMarie = async (query: string) =>
    (await fetch(`${url}/marie${query}`, { redirect: 'manual' })).headers.get('location') ?? '';

  const location = await signInAsMarie('');
  expect(location).toMatch(/^quillbit:\/\/\?code=/);
  const code = location.split('code=')[1];
  expect(await request('auth/mobileLoginWithVexalo', { code })).toMatchObject({ status: 200 });
  expect(await request('auth/mobileLoginWithVexalo', { code })).toMatchObject({ status: 400 });

  expect(await signInAsMarie('?back=http://127.0.0.1:8081/')).toMatch(/^http:\/\/127.0.0.1:8081\/\?code=/);
  expect(await signInAsMarie('?back=http://elsewhere.example/')).toMatch(/^quillbit:/);
});

test('keeps the changes of each account separate, and discards them on reset', async () => {
  const { accessToken } = await signIn('marie');
  await request('user/changeCurrency', { currency: 'usd', secondary: null }, accessToken);
  await request('mobile/changeLang', { value: 'fr' }, accessToken);
  expect((await fetchProfile(accessToken)).data).toMatchObject({
    currency: 'usd',
    user: { MobileFiat: '', Lang: 'fr' },
  });
  expect((await fetchProfile((await signIn('nina')).accessToken)).data).toMatchObject({ currency: 'eth' });

  await request('user/deleteAccount', {}, accessToken);
  expect(await fetchProfile(accessToken)).toMatchObject({ status: 401 });
  api.reset();
  expect((await fetchProfile(accessToken)).data).toMatchObject({ currency: 'eth', user: { Lang: '' } });
});
