import { getMissedReturn, openSignInPage } from './signInPage';

const mockDevice = { initialUrl: 'quillbit://?code=1' as string | null };
const mockLinkListeners = new Set<(link: { url: string }) => void>();
const mockOpenURL = jest.fn();
jest.mock('expo-linking', () => ({
  getInitialURL: async () => mockDevice.initialUrl,
  openURL: async (url: string) => mockOpenURL(url),
  addEventListener: (_: string, listener: (link: { url: string }) => void) => {
    mockLinkListeners.add(listener);
    return { remove: () => mockLinkListeners.delete(listener) };
  },
}));
const mockStorage = new Map<string, unknown>();
jest.mock('./asyncStorage', () => ({
  getAsyncStorageKey: async (key: string) => mockStorage.get(key),
  setAsyncStorageKey: async (key: string, value: unknown) => mockStorage.set(key, value),
}));
const mockResults: object[] = [];
jest.mock('expo-web-browser', () => ({
  WebBrowserResultType: { OPENED: 'opened', LOCKED: 'locked' },
  dismissBrowser: async () => {},
  openBrowserAsync: async () => mockResults.shift(),
}));

test.each([
  ['only the first link from an open page', 'opened', ['quillbit://?code=1']],
  ['no link from a closed page', 'cancel', []],
])('accepts %s', async (_, type, expected) => {
  mockResults.push({ type });
  const returnedUrls: string[] = [];
  await openSignInPage('https://game.example/', (url) => returnedUrls.push(url));
  for (const url of ['quillbit://?code=1', 'quillbit://?code=2'])
    for (const listener of mockLinkListeners) listener({ url });
  expect(returnedUrls).toEqual(expected);
});

test('keeps waiting for the page after a second tap, until the page is closed', async () => {
  let close: (result: object) => void = () => {};
  mockResults.push(new Promise((resolve) => (close = resolve)), { type: 'locked' });
  const taps = [1, 2].map(() => openSignInPage('https://game.example/', () => {}));
  await new Promise((resolve) => setTimeout(resolve));
  expect(mockLinkListeners.size).toBe(1);
  close({ type: 'cancel' });
  await Promise.all(taps);
  expect(mockLinkListeners.size).toBe(0);
});

test('opens Safari if the page has never appeared', async () => {
  mockResults.push(new Promise(() => {}), { type: 'locked' });
  void openSignInPage('https://game.example/', () => {});
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
  await openSignInPage('https://game.example/', () => {});
  clock.mockRestore();
  expect(mockOpenURL).toHaveBeenCalledWith('https://game.example/');
  expect(mockLinkListeners.size).toBe(1);
});

test('handles a link that reaches the next run of the app, but only once', async () => {
  mockResults.push({ type: 'opened' });
  await openSignInPage('https://game.example/', () => {});
  await jest.isolateModulesAsync(async () => {
    const { getMissedReturn } = require('./signInPage') as typeof import('./signInPage');
    expect([await getMissedReturn(), await getMissedReturn()]).toEqual(['quillbit://?code=1', null]);
  });
});

test('waits for a link that reaches a new window of the same run, and handles it only once', async () => {
  mockResults.push({ type: 'opened' });
  await openSignInPage('https://game.example/', () => {});
  mockDevice.initialUrl = null;
  expect([await getMissedReturn(), mockLinkListeners.size]).toEqual([null, 1]);
  mockDevice.initialUrl = 'quillbit://?code=2';
  expect([await getMissedReturn(), await getMissedReturn(), mockLinkListeners.size]).toEqual([
    'quillbit://?code=2',
    null,
    0,
  ]);
});
