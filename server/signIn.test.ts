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

const ask = async (path: string, body?: object, token = '') => {
  const answer = await fetch(`${api.url}apiv2/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization: `bearer ${token}` },
    body: body && JSON.stringify(body),
    redirect: 'manual',
  });
  const text = await answer.text();
  return { status: answer.status, data: text && (JSON.parse(text) as unknown) };
};
const signIn = async (username: string) => (await ask('auth/login', { username, password: 'quillbit' })).data as Tokens;
const renew = (refreshToken: string) => ask('auth/refreshTokens', { refreshToken });
const profile = (token: string) => ask('auth/profile', undefined, token);

test.each([
  ['marie', 'quillbit', 200, { vexaloSlug: 'marie-orvelin' }],
  ['lea', 'quillbit', 200, { accessToken: expect.any(String) }],
  ['marie', 'wrong', 401, { error: expect.any(String) }],
  ['nobody', 'quillbit', 401, { error: expect.any(String) }],
  ['locked', 'quillbit', 400, { error: expect.any(String) }],
])('%s signs in with the password %s: %i', async (username, password, status, data) => {
  expect(await ask('auth/login', { username, password })).toEqual({ status, data: expect.objectContaining(data) });
});

test('an account that is not linked gets no slug', async () => {
  expect(await signIn('lea')).not.toHaveProperty('vexaloSlug');
});

test('a sign-in runs out, is renewed, and ends', async () => {
  const first = await signIn('noah');
  expect(jwtDecode(first.accessToken)).toMatchObject({ sub: 'noah', exp: TEST_NOW / 1000 + 3600 });
  expect(await profile(first.accessToken)).toMatchObject({ status: 200, data: { currency: 'gbp' } });
  expect(await profile(first.refreshToken)).toMatchObject({ status: 401 });

  api.advance(3_600_000);
  expect(await profile(first.accessToken)).toMatchObject({ status: 401 });
  const second = (await renew(first.refreshToken)).data as Tokens;
  expect(await profile(second.accessToken)).toMatchObject({ status: 200 });

  // The app repeats a renewal whose answer it missed; later, the old token is of no use.
  api.advance(60_000);
  expect(await renew(first.refreshToken)).toMatchObject({ status: 200 });
  api.advance(1);
  expect(await renew(first.refreshToken)).toMatchObject({ status: 401 });

  expect((await ask('auth/logout', {}, second.accessToken)).data).toEqual({ success: true });
  expect(await profile(second.accessToken)).toMatchObject({ status: 401 });
  expect(await renew(second.refreshToken)).toMatchObject({ status: 401 });
});

test('a token that was changed is refused', async () => {
  const [header, body = '', signature] = (await signIn('noah')).accessToken.split('.');
  const other = Buffer.from(Buffer.from(body, 'base64url').toString().replace('noah', 'marie')).toString('base64url');
  expect(await profile(`${header}.${other}.${signature}`)).toMatchObject({ status: 401 });
});

test('the sign-in page leads back with a code that works once', async () => {
  const { data: url } = (await ask('user/mobile-vexalo-login-url')) as { data: string };
  const press = async (query: string) =>
    (await fetch(`${url}/marie${query}`, { redirect: 'manual' })).headers.get('location') ?? '';

  const location = await press('');
  expect(location).toMatch(/^quillbit:\/\/\?code=/);
  const code = location.split('code=')[1];
  expect(await ask('auth/mobileLoginWithVexalo', { code })).toMatchObject({ status: 200 });
  expect(await ask('auth/mobileLoginWithVexalo', { code })).toMatchObject({ status: 400 });

  expect(await press('?back=http://127.0.0.1:8081/')).toMatch(/^http:\/\/127.0.0.1:8081\/\?code=/);
  expect(await press('?back=http://elsewhere.example/')).toMatch(/^quillbit:/);
});

test('what an account saves lasts until the reset, for this account alone', async () => {
  const { accessToken } = await signIn('marie');
  await ask('user/changeCurrency', { currency: 'usd', secondary: null }, accessToken);
  await ask('mobile/changeLang', { value: 'fr' }, accessToken);
  expect((await profile(accessToken)).data).toMatchObject({ currency: 'usd', user: { MobileFiat: '', Lang: 'fr' } });
  expect((await profile((await signIn('nina')).accessToken)).data).toMatchObject({ currency: 'eth' });

  await ask('user/deleteAccount', {}, accessToken);
  expect(await profile(accessToken)).toMatchObject({ status: 401 });
  api.reset();
  expect((await profile(accessToken)).data).toMatchObject({ currency: 'eth', user: { Lang: '' } });
});
