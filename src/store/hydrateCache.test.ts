import { DEFAULT_PICK_SCORES_PREFERENCES } from '@/constants/analysis';
import { Currencies } from '@/constants/currencies';
import { UppercaseScarcities } from '@/constants/scarcities';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { keyValueStorage } from '@/platform/deviceStorage';
import { hydrateCache } from './hydrateCache';
import { LINEUP_BUILDER_PREFERENCES } from './lineupBuilder/defaults';
import { createStore } from './store';
import { setUser } from './user/userSlice';

const CUSTOM_PICK_SCORE_PREFERENCES = { ...DEFAULT_PICK_SCORES_PREFERENCES, scarcities: [UppercaseScarcities.Rare] };

test('reads every stored preference', async () => {
  const readSpy = jest.spyOn(keyValueStorage, 'read');
  await createStore().dispatch(hydrateCache());
  for (const key of Object.values(AsyncStorageKeys)) expect(readSpy).toHaveBeenCalledWith(key);
});

test.each([
  ['"dark"', 'dark'],
  ['dark', 'dark'], // stored without quotes
  ['""', 'device'],
  ['false', 'device'],
  ['"purple"', 'device'],
])('restores the stored theme %s as %s', async (storedText, theme) => {
  await keyValueStorage.write(AsyncStorageKeys.Theme, storedText);
  const store = createStore();
  await store.dispatch(hydrateCache());
  expect(store.getState().utils).toMatchObject({ theme, storeHydrated: true });
});

test.each([
  ['the wrong type', '"x"', DEFAULT_PICK_SCORES_PREFERENCES],
  ['a missing field', '{"hidePlayerPicture":false}', { ...DEFAULT_PICK_SCORES_PREFERENCES, hidePlayerPicture: false }],
  [
    'an option that no longer exists',
    JSON.stringify({ ...CUSTOM_PICK_SCORE_PREFERENCES, priceDisplayed: 'x' }),
    DEFAULT_PICK_SCORES_PREFERENCES,
  ],
  ['valid values', JSON.stringify(CUSTOM_PICK_SCORE_PREFERENCES), CUSTOM_PICK_SCORE_PREFERENCES],
])('validates pick score preferences stored with %s', async (_, storedText, expected) => {
  await keyValueStorage.write(AsyncStorageKeys.PickScoresPreferences, storedText);
  const store = createStore();
  await store.dispatch(hydrateCache());
  expect(store.getState().pickScorePref.preferences).toEqual(expected);
});

test('shows pick scores in the main currency even if the profile arrives before the stored preferences', async () => {
  await keyValueStorage.write(AsyncStorageKeys.PickScoresPreferences, JSON.stringify(CUSTOM_PICK_SCORE_PREFERENCES));
  const store = createStore();
  const restoration = store.dispatch(hydrateCache());
  store.dispatch(setUser({ vexaloId: 'm1', mainCurrency: Currencies.eur }));
  await restoration;
  expect(store.getState().pickScorePref.preferences.localCurrency).toBe(Currencies.eur);
});

test.each([
  ['only the changed values', '{"hidePlayerPicture":true}', true],
  ['a value of the wrong type', '{"hidePlayerPicture":"yes"}', false],
])('validates lineup builder preferences stored with %s', async (_, storedText, hidePlayerPicture) => {
  await keyValueStorage.write(AsyncStorageKeys.LineupBuilderPreferences, storedText);
  const store = createStore();
  await store.dispatch(hydrateCache());
  const expected = { ...LINEUP_BUILDER_PREFERENCES, hidePlayerPicture };
  expect(store.getState().lineupBuilder.playersPreferences).toEqual(expected);
});
