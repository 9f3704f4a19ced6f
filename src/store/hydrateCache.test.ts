import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { keyValueStorage } from '@/platform/deviceStorage';
import { hydrateCache } from './hydrateCache';
import { createStore } from './store';

test.each([
  ['"dark"', 'dark'],
  ['dark', 'dark'], // written without quotes
  ['""', 'device'],
  ['false', 'device'],
])('the theme kept as %s starts as %s', async (text, theme) => {
  await keyValueStorage.write(AsyncStorageKeys.Theme, text);
  const store = createStore();
  await store.dispatch(hydrateCache());
  expect(store.getState().utils).toMatchObject({ theme, storeHydrated: true });
});
