import { userLoggedOut } from './signOut';
import { rootReducer, type RootState } from './store';

/** By store key: all of it, or the fields that stay. Whatever is not named here belongs to the manager, and goes. */
const KEPT: Partial<Record<keyof RootState, string>> = {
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

const signOut = userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' });

test('signing out leaves what every manager needs alike, and nothing else', () => {
  const { api, ...empty } = rootReducer(undefined, { type: 'start' });
  const used = Object.entries(empty).map(([key, slice]) => [
    key,
    Object.fromEntries([...Object.keys(slice), 'all'].map((field) => [field, 'used'])),
  ]);
  const left = rootReducer({ api, ...Object.fromEntries(used) } as RootState, signOut);
  const names = Object.entries(left).map(([key, slice]) => {
    const fields = Object.entries(slice).flatMap(([field, value]) => (value === 'used' ? [field] : []));
    return [key, fields.includes('all') ? 'all' : fields.sort().join(' ')];
  });
  expect(Object.fromEntries(names.filter(([, fields]) => fields))).toEqual(KEPT);
});

test('whoever signs in next finds the store as the app begins with it', () => {
  const start = rootReducer(undefined, { type: 'start' });
  expect(rootReducer(start, signOut)).toEqual(start);
});
