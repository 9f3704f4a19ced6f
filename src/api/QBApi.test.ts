import { apiConfig } from './apiConfig';
import { Errors } from './errors';
import { hasError, QBApi, recordOf } from './QBApi';

const fetched = jest.spyOn(globalThis, 'fetch');
beforeEach(() => {
  process.env.EXPO_PUBLIC_API_URL = 'http://api.example/';
  fetched.mockReset();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
const answers = (...list: (Response | Error)[]) => {
  for (const answer of list)
    if (answer instanceof Error) fetched.mockRejectedValueOnce(answer);
    else fetched.mockResolvedValueOnce(answer);
};
const lost = new TypeError('fetch failed');

test.each([
  [200, '{"eur":2000}', { success: true, data: { eur: 2000 } }],
  [200, '{"error":null,"eur":2000}', { success: true, data: { eur: 2000 } }],
  [200, 'null', { success: true, data: null }],
  [200, '0', { success: true, data: 0 }],
  [204, null, { success: true, data: true }],
  [200, '{"error":"Not yours","errorCode":"NOT_OWNED"}', { error: 'Not yours', errorCode: 'NOT_OWNED' }],
  [200, '{"error":false}', { error: false }],
  [200, '', { error: Errors.JSONParseError }],
  [500, 'Too many players', { error: Errors.JSONParseError }],
  [500, '{"leagues":[]}', { error: Errors.UnknownFetchError }],
  [404, '{"error":"No such player"}', { error: 'No such player' }],
  [200, '{"error":"No such player","errorCode":"UNEXISTING"}', { error: 'No such player', status: 404 }],
  [403, '{"error":"Secret"}', { error: 'Not authorized' }],
])('an answer %i with the body %s', async (status, body, expected) => {
  answers(new Response(body, { status }));
  const result = await QBApi({ endpoint: 'stats/ethPrice' });
  expect(result).toMatchObject({ success: false, ...expected });
  expect(hasError(result)).toBe(!result.success);
  expect('error' in result).toBe(!result.success);
});

test.each([
  ['{"eur":2000}', { eur: 2000 }],
  ['null', undefined],
  ['"text"', undefined],
  [null, undefined],
])('of the body %s a record is %j', async (body, record) => {
  answers(new Response(body, { status: body ? 200 : 204 }));
  expect(recordOf(await QBApi<object>({ endpoint: 'stats/ethPrice' }))).toEqual(record);
});

test.each([
  ['', true, 404],
  ['{"error":"No such draft"}', true, 404],
  ['\n<html>No server is up</html>', false, undefined],
])('a deletion that is answered 404 with the body %j', async (body, success, status) => {
  answers(new Response(body, { status: 404 }));
  const result = await QBApi({ endpoint: 'drafts/1', method: 'DELETE' });
  expect(result.success).toBe(success);
  expect(result.status).toBe(status);
});

test('pages are asked for and told in headers', async () => {
  answers(
    new Response('[]', {
      headers: { 'x-qb-paginate-has-next': 'true', 'x-qb-paginate-too-many': 'True', 'x-qb-paginate-total': '41' },
    }),
    new Response('[]'),
  );
  expect(await QBApi({ endpoint: 'cards', offset: 0, limit: 20 })).toMatchObject({
    paginationHasNext: true,
    paginationHasTooMany: false,
    paginationTotal: '41',
  });
  expect(await QBApi({ endpoint: 'cards' })).toMatchObject({ paginationHasNext: false, paginationTotal: '0' });
  const [paged, whole] = fetched.mock.calls.map(([, request]) => request?.headers);
  expect(paged).toMatchObject({ 'x-qb-paginate-offset': '0', 'x-qb-paginate-limit': '20' });
  expect(whole).not.toHaveProperty('x-qb-paginate-offset');
});

test('a lost request is sent once more, and one that cannot be sent is not', async () => {
  answers(lost, new Response('{"eur":2000}'), lost, lost, new TypeError('Invalid header'));
  expect(await QBApi({ endpoint: 'stats/ethPrice' })).toMatchObject({ success: true });
  expect(await QBApi({ endpoint: 'stats/ethPrice' })).toMatchObject({ error: Errors.UnknownFetchError });
  expect(await QBApi({ endpoint: 'stats/ethPrice' })).toMatchObject({ error: Errors.UnknownFetchError });
  expect(fetched).toHaveBeenCalledTimes(5);
});

describe('an API that keeps silent', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const silence = new Promise<never>(() => {});
  /** After how many seconds a request ends. */
  const secondsOf = async (request: Parameters<typeof QBApi>[0]) => {
    const began = Date.now();
    let ended = 0;
    void QBApi(request).then((result) => {
      expect(result).toMatchObject({ success: false, error: Errors.UnknownFetchError });
      ended = Date.now();
    });
    await jest.advanceTimersByTimeAsync(120_000);
    return (ended - began) / 1000;
  };

  test.each([
    ['decision/lub/drafts', apiConfig.mainApi, 24],
    ['autocomplete', apiConfig.searchApi, 24],
    ['lub/drafts', apiConfig.decisionApi, 60],
    ['lineup', apiConfig.suggestionApi, 60],
  ])('%s on %s is given up after two waits, %i s in all', async (endpoint, api, seconds) => {
    fetched.mockReturnValue(silence);
    expect(await secondsOf({ endpoint, api })).toBe(seconds);
    const signals = fetched.mock.calls.map(([, request]) => request?.signal);
    expect(signals).toEqual([expect.objectContaining({ aborted: true }), expect.objectContaining({ aborted: true })]);
    expect(signals[0]).not.toBe(signals[1]);
  });

  test('a body that stalls is given up without asking again', async () => {
    fetched.mockImplementation(async () => new Response(new ReadableStream()));
    expect(await secondsOf({ endpoint: 'auth/profile' })).toBe(12);
    expect(fetched).toHaveBeenCalledTimes(1);
  });

  test('a large body on a slow line arrives', async () => {
    const parts = [...new TextEncoder().encode('{"name":"Élodie"}')].map((byte) => Uint8Array.of(byte));
    const body = new ReadableStream({
      pull: (line) =>
        new Promise<void>((done) => {
          setTimeout(() => {
            const part = parts.shift();
            if (part) line.enqueue(part);
            else line.close();
            done();
          }, 5000);
        }),
    });
    answers(new Response(body));
    const result = QBApi({ endpoint: 'auth/profile' });
    await jest.advanceTimersByTimeAsync(120_000);
    expect(await result).toMatchObject({ data: { name: 'Élodie' } });
  });
});
