import {
  getLineupBuilderPreferencesFromAsyncStorage,
  setLineupBuilderPreferencesInAsyncStorage,
} from './savedPreferences';

test('quick changes are all kept, the last of a field winning', async () => {
  await Promise.all(
    [{ sort: 'cost' }, { hidden: true }, { sort: 'score' }].map(setLineupBuilderPreferencesInAsyncStorage),
  );
  expect(await getLineupBuilderPreferencesFromAsyncStorage()).toEqual({ sort: 'score', hidden: true });
});
