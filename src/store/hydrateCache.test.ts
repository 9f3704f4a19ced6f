import { DEFAULT_PICK_SCORES_PREFERENCES } from '@/constants/analysis';
import { UppercaseScarcities } from '@/constants/scarcities';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { keyValueStorage } from '@/platform/deviceStorage';
import { hydrateCache } from './hydrateCache';
import { LINEUP_BUILDER_PREFERENCES } from './lineupBuilder/defaults';
import { createStore } from './store';

const CUSTOM_PREFERENCES = { ...DEFAULT_PICK_SCORES_PREFERENCES, scarcities: [UppercaseScarcities.Rare] };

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
    JSON.stringify({ ...CUSTOM_PREFERENCES, priceDisplayed: 'x' }),
    DEFAULT_PICK_SCORES_PREFERENCES,
  ],
  ['valid values', JSON.stringify(CUSTOM_PREFERENCES), CUSTOM_PREFERENCES],
])('restores pick score preferences stored with %s', async (_, storedText, expected) => {
  await keyValueStorage.write(AsyncStorageKeys.PickScoresPreferences, storedText);
  const store = createStore();
  await store.dispatch(hydrateCache());
  expect(store.getState().pickScorePref.preferences).toEqual(expected);
});

test.each([
  ['only the changed values', '{"hidePlayerPicture":true}', true],
  ['a value of the wrong type', '{"hidePlayerPicture":"yes"}', false],
])('restores lineup builder preferences stored with %s', async (_, storedText, hidePlayerPicture) => {
  await keyValueStorage.write(AsyncStorageKeys.LineupBuilderPreferences, storedText);
  const store = createStore();
  await store.dispatch(hydrateCache());
  const expected = { ...LINEUP_BUILDER_PREFERENCES, hidePlayerPicture };
  expect(store.getState().lineupBuilder.playersPreferences).toEqual(expected);
});
