import { setTimeout as pause } from 'node:timers/promises';
import {
  GET_FILTERS_PRESETS_LIST_ENDPOINT,
  GET_LEAGUES,
  GET_PRICE_ALERTS_ENDPOINT,
  POST_REMOVE_FILTERS_PRESET_ENDPOINT,
} from '@/api/endpoints';
import { FOOTBALL_TEAMS } from '@/constants/footballTeams';
import { startServer, type ApiServer } from './server';

let api: ApiServer;
beforeAll(async () => {
  api = await startServer({ as: 'marie' });
});
afterEach(() => api.reset());
afterAll(() => api.close());

const fetchLeagues = () => fetch(`${api.url}apiv2/${GET_LEAGUES}vl_football`);

test.each([
  ['401', 401, '{"error":"Simulated failure"}'],
  ['403', 403, '{"error":"Simulated failure"}'],
  ['500', 500, '{"error":"Simulated failure"}'],
  ['errorBody', 200, '{"error":"Simulated failure","errorCode":"NOT_OWNED"}'],
  ['emptyBody', 200, ''],
  ['notJson', 200, 'Simulated failure'],
] as const)('the fault %s returns status %i and the body %s for the next two requests', async (kind, status, body) => {
  api.fault('GET_LEAGUES', kind, { times: 2, errorCode: kind === 'errorBody' ? 'NOT_OWNED' : undefined });
  for (const _ of [1, 2]) {
    const response = await fetchLeagues();
    expect([response.status, await response.text()]).toEqual([status, body]);
  }
  expect(await (await fetchLeagues()).json()).toHaveProperty('leagues');
});

test('simulates dropped connections, missing responses and slow responses', async () => {
  api.fault('GET_LEAGUES', 'connectionLost');
  await expect(fetchLeagues()).rejects.toThrow('fetch failed');
  api.fault('GET_LEAGUES', 'noResponse');
  // The request isn't ended with an abort signal, because Node 20 may lose the signal during garbage collection.
  const pendingResponse = fetchLeagues().catch(() => undefined);
  expect(await Promise.race([pendingResponse, pause(100, 'nothing')])).toBe('nothing');
  api.delay('*', 80);
  const startedAt = performance.now();
  await fetchLeagues();
  expect(performance.now() - startedAt).toBeGreaterThan(75);
});

test('a slow response contains old data', async () => {
  const fetchPresets = async () =>
    (await (await fetch(`${api.url}apiv2/${GET_FILTERS_PRESETS_LIST_ENDPOINT}`)).json()) as { name: string }[];
  const presets = await fetchPresets();
  api.delay('GET_FILTERS_PRESETS_LIST_ENDPOINT', 100);
  const slowResponse = fetchPresets();
  while (api.requests().length < 2) await pause(1);
  const body = JSON.stringify({ name: presets[0]!.name });
  await fetch(`${api.url}apiv2/${POST_REMOVE_FILTERS_PRESET_ENDPOINT}`, { method: 'POST', body });
  expect(await slowResponse).toEqual(presets);
  expect(await fetchPresets()).toEqual(presets.slice(1));
});

test('reports requests that no route serves', async () => {
  const response = await fetch(`${api.url}apiv2/watchlists/trending`);
  expect(response.status).toBe(501);
  expect(api.unserved()).toEqual([expect.stringContaining('GET /apiv2/watchlists/trending')]);
  expect(api.requests().map(({ path }) => path)).toEqual(['/apiv2/watchlists/trending']);
});

test('serves a page for links to other websites', async () => {
  const page = await fetch(`${api.url}football/cards/lea-1`, { headers: { accept: 'text/html' } });
  expect([page.status, await page.text()]).toEqual([200, expect.stringContaining('/football/cards/lea-1')]);
});

test.each([
  ["a body that isn't JSON", 'apiv2/mobile/changeLang', { method: 'POST', body: '{' }, 400],
  ['a value of the wrong type', 'apiv2/mobile/changeLang', { method: 'POST', body: '{"value":{}}' }, 400],
  ['an unknown id', 'apiv2/manager/info/nobody', {}, 404],
  ['a path with an invalid escape', 'apiv2/manager/info/%zz', {}, 400],
])('returns an error for %s', async (_, path, options, status) => {
  const response = await fetch(api.url + path, options);
  expect(response.status).toBe(status);
  expect(await response.json()).toMatchObject({ error: expect.any(String) });
});

test('accepts a query with all clubs except one', async () => {
  const teams = FOOTBALL_TEAMS.slice(1).map(({ value }) => `teamId=${value}`);
  const response = await fetch(
    `${api.url}apiv2/${GET_PRICE_ALERTS_ENDPOINT}?sort=last_trigger,desc&${teams.join('&')}`,
  );
  expect(response.status).toBe(200);
});

test('applies the settings that are submitted on the control page', async () => {
  const submitForm = (name: string, fields: Record<string, string>) =>
    fetch(`${api.url}control/${name}`, { method: 'POST', body: new URLSearchParams(fields), redirect: 'manual' });
  expect(
    (await submitForm('fault', { endpoint: 'GET_LEAGUES', kind: '500', times: '1' })).headers.get('location'),
  ).toBe('/control');
  expect((await fetchLeagues()).status).toBe(500);
  expect((await submitForm('fault', { endpoint: 'GET_NOTHING', kind: '500' })).status).toBe(404);
  await submitForm('fault', { endpoint: '*', kind: '403', times: '1' });
  expect((await fetchLeagues()).status).toBe(403);
  const page = await (await fetch(`${api.url}control`)).text();
  expect(page).toContain('<td>/apiv2/nomenclatures/leagues?sport=vl_football<td>GET_LEAGUES');

  await fetch(`${api.url}apiv2/<b>x`);
  expect(await (await fetch(`${api.url}control`)).text()).not.toContain('<b>x');
});
