import { userLoggedOut } from './signOut';
import { rootReducer, type RootState } from './store';

/**
 * The fields that signing out keeps, by slice, or "all" for the whole slice. Everything else belongs to the user and is
 * cleared.
 */
const KEPT_FIELDS: Partial<Record<keyof RootState, string>> = {
  auth: 'loginUrl',
  basketballPlays: 'all',
  eligibleCompetitions: 'all',
  footballGames: 'all',
  fullGameweeks: 'all',
  games: 'gameweekDays selectedDayIndex',
  gameweekCenter: 'activeTab chosenAt selectedGameweek sport tournamentsLoading',
  gameweeks: 'all',
  gameweekTournaments: 'all',
  leagues: 'all',
  linking: 'all',
  players: 'all',
  seasons: 'all',
  teams: 'all',
  user: 'locale',
  utils: 'priceInfo priceInfoLastUpdateTime splashScreenDismissed storeHydrated theme',
  websockets: 'all',
};

const signOutAction = userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' });

test('signing out keeps only the state that all users share', () => {
  const { api, ...initialState } = rootReducer(undefined, { type: 'start' });
  const usedState = Object.entries(initialState).map(([key, slice]) => [
    key,
    Object.fromEntries([...Object.keys(slice), 'all'].map((field) => [field, 'used'])),
  ]);
  const remainingState = rootReducer({ api, ...Object.fromEntries(usedState) } as RootState, signOutAction);
  const keptFields = Object.entries(remainingState).map(([key, slice]) => {
    const fields = Object.entries(slice).flatMap(([field, value]) => (value === 'used' ? [field] : []));
    return [key, fields.includes('all') ? 'all' : fields.sort().join(' ')];
  });
  expect(Object.fromEntries(keptFields.filter(([, fields]) => fields))).toEqual(KEPT_FIELDS);
});

test('signing out doesn’t change a store that is still in its initial state', () => {
  const initialState = rootReducer(undefined, { type: 'start' });
  expect(rootReducer(initialState, signOutAction)).toEqual(initialState);
});
