import {
  getLineupBuilderPreferencesFromAsyncStorage,
  setLineupBuilderPreferencesInAsyncStorage,
} from './savedPreferences';

test('merges simultaneous changes and keeps the last value of each preference', async () => {
  await Promise.all(
    [{ sort: 'cost' }, { hidden: true }, { sort: 'score' }].map(setLineupBuilderPreferencesInAsyncStorage),
  );
  expect(await getLineupBuilderPreferencesFromAsyncStorage()).toEqual({ sort: 'score', hidden: true });
});
