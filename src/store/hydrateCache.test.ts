import { DEFAULT_PICK_SCORES_PREFERENCES } from '@/constants/analysis';
import { UppercaseScarcities } from '@/constants/scarcities';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { keyValueStorage } from '@/platform/deviceStorage';
import { hydrateCache } from './hydrateCache';
import { LINEUP_BUILDER_PREFERENCES } from './lineupBuilder/defaults';
import { createStore } from './store';

const CHOSEN = { ...DEFAULT_PICK_SCORES_PREFERENCES, scarcities: [UppercaseScarcities.Rare] };

test.each([
  ['"dark"', 'dark'],
  ['dark', 'dark'], // written without quotes
  ['""', 'device'],
  ['false', 'device'],
  ['"purple"', 'device'],
])('the theme kept as %s starts as %s', async (text, theme) => {
  await keyValueStorage.write(AsyncStorageKeys.Theme, text);
  const store = createStore();
  await store.dispatch(hydrateCache());
  expect(store.getState().utils).toMatchObject({ theme, storeHydrated: true });
});

test.each([
  ['another shape', '"x"', DEFAULT_PICK_SCORES_PREFERENCES],
  ['a part missing', '{"hidePlayerPicture":false}', { ...DEFAULT_PICK_SCORES_PREFERENCES, hidePlayerPicture: false }],
  ['a choice that is gone', JSON.stringify({ ...CHOSEN, priceDisplayed: 'x' }), DEFAULT_PICK_SCORES_PREFERENCES],
  ['its own shape', JSON.stringify(CHOSEN), CHOSEN],
])('preferences kept with %s', async (_, text, expected) => {
  await keyValueStorage.write(AsyncStorageKeys.PickScoresPreferences, text);
  const store = createStore();
  await store.dispatch(hydrateCache());
  expect(store.getState().pickScorePref.preferences).toEqual(expected);
});

test.each([
  ['only what was ever changed', '{"hidePlayerPicture":true}', true],
  ['a choice of another kind', '{"hidePlayerPicture":"yes"}', false],
])('preferences of the lineup builder kept with %s', async (_, text, hidePlayerPicture) => {
  await keyValueStorage.write(AsyncStorageKeys.LineupBuilderPreferences, text);
  const store = createStore();
  await store.dispatch(hydrateCache());
  const expected = { ...LINEUP_BUILDER_PREFERENCES, hidePlayerPicture };
  expect(store.getState().lineupBuilder.playersPreferences).toEqual(expected);
});
