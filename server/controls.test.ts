import { setTimeout as pause } from 'node:timers/promises';
import { GET_LEAGUES, GET_PRICE_ALERTS_ENDPOINT } from '@/api/endpoints';
import { FOOTBALL_TEAMS } from '@/constants/footballTeams';
import { startServer, type ApiServer } from './server';

let api: ApiServer;
beforeAll(async () => {
  api = await startServer({ as: 'marie' });
});
afterEach(() => api.reset());
afterAll(() => api.close());

const leagues = () => fetch(`${api.url}apiv2/${GET_LEAGUES}vl_football`);

test.each([
  ['401', 401, '{"error":"Asked to fail"}'],
  ['403', 403, '{"error":"Asked to fail"}'],
  ['500', 500, '{"error":"Asked to fail"}'],
  ['errorBody', 200, '{"error":"Asked to fail","errorCode":"NOT_OWNED"}'],
  ['emptyBody', 200, ''],
  ['notJson', 200, 'Asked to fail'],
] as const)('the fault %s answers %i and %s, as often as asked', async (kind, status, body) => {
  api.fault('GET_LEAGUES', kind, { times: 2, errorCode: kind === 'errorBody' ? 'NOT_OWNED' : undefined });
  for (const _ of [1, 2]) {
    const answer = await leagues();
    expect([answer.status, await answer.text()]).toEqual([status, body]);
  }
  expect(await (await leagues()).json()).toHaveProperty('leagues');
});

test('a broken line, no answer, and a late one', async () => {
  api.fault('GET_LEAGUES', 'brokenLine');
  await expect(leagues()).rejects.toThrow('fetch failed');
  api.fault('GET_LEAGUES', 'noAnswer');
  // No signal ends the waiting: Node 20 may lose it while it clears its memory.
  const waiting = leagues().catch(() => undefined);
  expect(await Promise.race([waiting, pause(100, 'nothing')])).toBe('nothing');
  api.delay('*', 80);
  const began = performance.now();
  await leagues();
  expect(performance.now() - began).toBeGreaterThan(75);
});

test('what nobody serves is named with its endpoint and file', async () => {
  const answer = await fetch(`${api.url}apiv2/watchlists/trending`);
  expect(answer.status).toBe(501);
  expect(api.unserved()).toEqual([expect.stringContaining('GET /apiv2/watchlists/trending')]);
  expect(api.requests().map(({ path }) => path)).toEqual(['/apiv2/watchlists/trending']);
});

test('a link to another web site finds a page', async () => {
  const page = await fetch(`${api.url}football/cards/lea-1`, { headers: { accept: 'text/html' } });
  expect([page.status, await page.text()]).toEqual([200, expect.stringContaining('/football/cards/lea-1')]);
});

test.each([
  ['a body that is no JSON', 'apiv2/mobile/changeLang', { method: 'POST', body: '{' }, 400],
  ['a value of the wrong type', 'apiv2/mobile/changeLang', { method: 'POST', body: '{"value":{}}' }, 400],
  ['an unknown id', 'apiv2/manager/info/nobody', {}, 404],
  ['a path that cannot be read', 'apiv2/manager/info/%zz', {}, 400],
])('%s gets an error', async (_, path, options, status) => {
  const answer = await fetch(api.url + path, options);
  expect(answer.status).toBe(status);
  expect(await answer.json()).toMatchObject({ error: expect.any(String) });
});

test('an address may name all clubs but one', async () => {
  const teams = FOOTBALL_TEAMS.slice(1).map(({ value }) => `teamId=${value}`);
  const answer = await fetch(`${api.url}apiv2/${GET_PRICE_ALERTS_ENDPOINT}?sort=last_trigger,desc&${teams.join('&')}`);
  expect(answer.status).toBe(200);
});

test('the control page sends its forms to the same controls', async () => {
  const press = (name: string, fields: Record<string, string>) =>
    fetch(`${api.url}control/${name}`, { method: 'POST', body: new URLSearchParams(fields), redirect: 'manual' });
  expect((await press('fault', { endpoint: 'GET_LEAGUES', kind: '500', times: '1' })).headers.get('location')).toBe(
    '/control',
  );
  expect((await leagues()).status).toBe(500);
  expect((await press('fault', { endpoint: 'GET_NOTHING', kind: '500' })).status).toBe(404);
  await press('fault', { endpoint: '*', kind: '403', times: '1' });
  expect((await leagues()).status).toBe(403);
  const page = await (await fetch(`${api.url}control`)).text();
  expect(page).toContain('<td>/apiv2/nomenclatures/leagues?sport=vl_football<td>GET_LEAGUES');

  await fetch(`${api.url}apiv2/<b>x`);
  expect(await (await fetch(`${api.url}control`)).text()).not.toContain('<b>x');
});
