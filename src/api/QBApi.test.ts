import { apiConfig } from './apiConfig';
import { Errors } from './errors';
import { hasError, QBApi, getData } from './QBApi';

const fetchMock = jest.spyOn(globalThis, 'fetch');
beforeEach(() => {
  process.env.EXPO_PUBLIC_API_URL = 'http://api.example/';
  fetchMock.mockReset();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
const mockResponses = (...responses: (Response | Error)[]) => {
  for (const response of responses)
    if (response instanceof Error) fetchMock.mockRejectedValueOnce(response);
    else fetchMock.mockResolvedValueOnce(response);
};
const networkError = new TypeError('fetch failed');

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
])('converts a response with status %i and the body %s into a result', async (status, body, expected) => {
  mockResponses(new Response(body, { status }));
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
])('reads the data of the body %s as %j', async (body, expectedData) => {
  mockResponses(new Response(body, { status: body ? 200 : 204 }));
  expect(getData(await QBApi<object>({ endpoint: 'stats/ethPrice' }))).toEqual(expectedData);
});

test.each([
  ['', true, 404],
  ['{"error":"No such draft"}', true, 404],
  ['\n<html>No server is up</html>', false, undefined],
])('treats a DELETE that returns 404 as successful, unless the body is HTML: %j', async (body, success, status) => {
  mockResponses(new Response(body, { status: 404 }));
  const result = await QBApi({ endpoint: 'drafts/1', method: 'DELETE' });
  expect(result.success).toBe(success);
  expect(result.status).toBe(status);
});

test('sends and reads pagination in headers', async () => {
  mockResponses(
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
  const [pagedHeaders, unpagedHeaders] = fetchMock.mock.calls.map(([, request]) => request?.headers);
  expect(pagedHeaders).toMatchObject({ 'x-qb-paginate-offset': '0', 'x-qb-paginate-limit': '20' });
  expect(unpagedHeaders).not.toHaveProperty('x-qb-paginate-offset');
});

test('retries once after a network error, but not after an invalid request', async () => {
  mockResponses(
    networkError,
    new Response('{"eur":2000}'),
    networkError,
    networkError,
    new TypeError('Invalid header'),
  );
  expect(await QBApi({ endpoint: 'stats/ethPrice' })).toMatchObject({ success: true });
  expect(await QBApi({ endpoint: 'stats/ethPrice' })).toMatchObject({ error: Errors.UnknownFetchError });
  expect(await QBApi({ endpoint: 'stats/ethPrice' })).toMatchObject({ error: Errors.UnknownFetchError });
  expect(fetchMock).toHaveBeenCalledTimes(5);
});

describe('timeouts', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const noResponse = new Promise<never>(() => {});
  /** Returns how many seconds it takes until the request fails. */
  const measureSecondsUntilFailure = async (request: Parameters<typeof QBApi>[0]) => {
    const startTime = Date.now();
    let endTime = 0;
    void QBApi(request).then((result) => {
      expect(result).toMatchObject({ success: false, error: Errors.UnknownFetchError });
      endTime = Date.now();
    });
    await jest.advanceTimersByTimeAsync(120_000);
    return (endTime - startTime) / 1000;
  };

  test.each([
    ['decision/lub/drafts', apiConfig.mainApi, 24],
    ['autocomplete', apiConfig.searchApi, 24],
    ['lub/drafts', apiConfig.decisionApi, 60],
    ['lineup', apiConfig.suggestionApi, 60],
  ])('%s on %s fails after two attempts, %i s in total', async (endpoint, api, seconds) => {
    fetchMock.mockReturnValue(noResponse);
    expect(await measureSecondsUntilFailure({ endpoint, api })).toBe(seconds);
    const signals = fetchMock.mock.calls.map(([, request]) => request?.signal);
    expect(signals).toEqual([expect.objectContaining({ aborted: true }), expect.objectContaining({ aborted: true })]);
    expect(signals[0]).not.toBe(signals[1]);
  });

  test('aren’t followed by a retry if the body stalls', async () => {
    fetchMock.mockImplementation(async () => new Response(new ReadableStream()));
    expect(await measureSecondsUntilFailure({ endpoint: 'auth/profile' })).toBe(12);
    expect(fetchMock).toHaveBeenCalledTimes(1);
  });

  test('don’t affect a large body that arrives slowly', async () => {
    const chunks = [...new TextEncoder().encode('{"name":"Élodie"}')].map((byte) => Uint8Array.of(byte));
    const body = new ReadableStream({
      pull: (controller) =>
        new Promise<void>((resolve) => {
          setTimeout(() => {
            const chunk = chunks.shift();
            if (chunk) controller.enqueue(chunk);
            else controller.close();
            resolve();
          }, 5000);
        }),
    });
    mockResponses(new Response(body));
    const result = QBApi({ endpoint: 'auth/profile' });
    await jest.advanceTimersByTimeAsync(120_000);
    expect(await result).toMatchObject({ data: { name: 'Élodie' } });
  });
});
