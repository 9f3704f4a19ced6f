import { openSignInPage } from './signInPage';

const mockLinks = new Set<(link: { url: string }) => void>();
jest.mock('expo-linking', () => ({
  addEventListener: (_: string, listen: (link: { url: string }) => void) => {
    mockLinks.add(listen);
    return { remove: () => mockLinks.delete(listen) };
  },
}));
const mockClosed = { type: 'opened' };
jest.mock('expo-web-browser', () => ({
  WebBrowserResultType: { OPENED: 'opened', LOCKED: 'locked' },
  dismissBrowser: async () => {},
  openBrowserAsync: async () => mockClosed,
}));

test.each([
  ['that is open', 'opened', ['quillbit://?code=1']],
  ['that a second tap finds open', 'locked', ['quillbit://?code=1']],
  ['that was closed', 'cancel', []],
])('a link comes back from a page %s', async (_, type, expected) => {
  mockClosed.type = type;
  const returns: string[] = [];
  await openSignInPage('https://game.example/', (address) => returns.push(address));
  for (const url of ['quillbit://?code=1', 'quillbit://?code=2']) for (const listen of mockLinks) listen({ url });
  expect(returns).toEqual(expected);
});
