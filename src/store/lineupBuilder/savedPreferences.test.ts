import { createStore } from '@/store/store';
import { locallyLogOutUser } from '@/store/user/operations';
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

test('stores no change for the next user if the user signs out meanwhile', async () => {
  const change = setLineupBuilderPreferencesInAsyncStorage({ sort: 'cost' });
  createStore().dispatch(locallyLogOutUser());
  await change;
  expect(await getLineupBuilderPreferencesFromAsyncStorage()).toBeNull();
});
