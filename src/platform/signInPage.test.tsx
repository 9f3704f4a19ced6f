import { getMissedReturn, openSignInPage } from './signInPage';

const mockPhone = { openedBy: 'quillbit://?code=1' as string | null };
const mockLinks = new Set<(link: { url: string }) => void>();
jest.mock('expo-linking', () => ({
  getInitialURL: async () => mockPhone.openedBy,
  addEventListener: (_: string, listen: (link: { url: string }) => void) => {
    mockLinks.add(listen);
    return { remove: () => mockLinks.delete(listen) };
  },
}));
const mockKept = new Map<string, unknown>();
jest.mock('./asyncStorage', () => ({
  getAsyncStorageKey: async (key: string) => mockKept.get(key),
  setAsyncStorageKey: async (key: string, value: unknown) => mockKept.set(key, value),
}));
const mockAnswers: object[] = [];
jest.mock('expo-web-browser', () => ({
  WebBrowserResultType: { OPENED: 'opened', LOCKED: 'locked' },
  dismissBrowser: async () => {},
  openBrowserAsync: async () => mockAnswers.shift(),
}));

test.each([
  ['that is open', 'opened', ['quillbit://?code=1']],
  ['that was closed', 'cancel', []],
])('a link comes back from a page %s', async (_, type, expected) => {
  mockAnswers.push({ type });
  const returns: string[] = [];
  await openSignInPage('https://game.example/', (address) => returns.push(address));
  for (const url of ['quillbit://?code=1', 'quillbit://?code=2']) for (const listen of mockLinks) listen({ url });
  expect(returns).toEqual(expected);
});

test('after a second tap the page counts until it is closed', async () => {
  let close: (answer: object) => void = () => {};
  mockAnswers.push(new Promise((resolve) => (close = resolve)), { type: 'locked' });
  const taps = [1, 2].map(() => openSignInPage('https://game.example/', () => {}));
  await new Promise((answered) => setTimeout(answered));
  expect(mockLinks.size).toBe(1);
  close({ type: 'cancel' });
  await Promise.all(taps);
  expect(mockLinks.size).toBe(0);
});

test('what comes back to the next run of the app is taken once', async () => {
  mockAnswers.push({ type: 'opened' });
  await openSignInPage('https://game.example/', () => {});
  await jest.isolateModulesAsync(async () => {
    const { getMissedReturn } = require('./signInPage') as typeof import('./signInPage');
    expect([await getMissedReturn(), await getMissedReturn()]).toEqual(['quillbit://?code=1', null]);
  });
});

test('what comes back to a new window of the same run is taken once, and waited for until then', async () => {
  mockAnswers.push({ type: 'opened' });
  await openSignInPage('https://game.example/', () => {});
  mockPhone.openedBy = null;
  expect([await getMissedReturn(), mockLinks.size]).toEqual([null, 1]);
  mockPhone.openedBy = 'quillbit://?code=2';
  expect([await getMissedReturn(), await getMissedReturn(), mockLinks.size]).toEqual(['quillbit://?code=2', null, 0]);
});
