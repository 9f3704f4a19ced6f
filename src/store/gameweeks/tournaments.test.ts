import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type { Division, FootballDivision } from '@/records/gameweeks';
import { createStore } from '@/store/store';
import { setScarcity } from '@/store/user/userSlice';
import { buildGameweek } from '@/testing/gameweeks';
import { getFullTournaments } from '@/utils/tournaments';
import { setGameweekCenterSport } from './gameweekCenterSlice';
import { fetchGameweekTournaments, selectedGameweekChanged } from './operationTypes';
import {
  selectFootballGameweekTournamentsSorted,
  selectGameweekTournaments,
  selectGroupedGameweekTournaments,
  selectGroupedGameweekTournamentsWithAll,
} from './tournamentSelectors';

const GAMEWEEK = buildGameweek(10, '2026-03-02T12:00:00Z', '2026-03-05T12:00:00Z');
const scarcity = TradableUppercaseScarcities.Limited;

const division = (RarityType: string, name: string, fields?: Partial<FootballDivision>) =>
  ({ DivisionId: name, divisionFullDisplayName: name, RarityType, ...fields }) as FootballDivision;
const FOOTBALL = [
  division('common', 'Rookie League'),
  division('rare_pro', 'Pro'),
  division('limited', 'Two'),
  division('limited', 'One'),
  division('rare', 'Off', { Enabled: false }),
  division('rare', 'Three'),
  division('common', 'Training'),
];
const BASKETBALL = [
  { divisionId: 'One', displayName: 'Contender Super Rare' },
  { divisionId: 'Two', displayName: 'Champion Rare' },
] as Division[];

const storeWith = (divisions: Division[], sport: Sports) => {
  const store = createStore();
  const tournaments = getFullTournaments(divisions, GAMEWEEK, sport);
  const meta = { arg: { gameweek: GAMEWEEK, scarcity, sport }, requestId: '' };
  store.dispatch(fetchGameweekTournaments.fulfilled({ scarcity, tournaments }, meta));
  store.dispatch(setGameweekCenterSport({ sport }));
  return store;
};

test('pickers begin with the favourite scarcity and leave out what is closed', () => {
  const store = storeWith(FOOTBALL, Sports.VexaloFootball);
  const names = () => selectGroupedGameweekTournaments(store.getState()).map(({ name }) => name);
  expect(selectGroupedGameweekTournamentsWithAll(store.getState())).toEqual([]);
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  expect(names()).toEqual(['Two', 'One', 'Three', 'Training', 'Pro']);
  store.dispatch(setScarcity(TradableUppercaseScarcities.Rare));
  expect(names()).toEqual(['Three', 'Two', 'One', 'Training', 'Pro']);
  store.dispatch(setScarcity(TradableUppercaseScarcities.CustomSeries));
  expect(names()).toEqual(['Training', 'Two', 'One', 'Three', 'Pro']);
  expect(selectGroupedGameweekTournamentsWithAll(store.getState())[0]).toEqual({
    name: 'All tournaments',
    value: 'all',
  });
  expect(selectGameweekTournaments(store.getState())).toHaveLength(FOOTBALL.length);
});

test('basketball tournaments are grouped by the scarcity in their name', () => {
  const store = storeWith(BASKETBALL, Sports.VexaloBasketball);
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  expect(selectGroupedGameweekTournaments(store.getState()).map(({ value }) => value)).toEqual(['Two', 'One']);
  expect(selectFootballGameweekTournamentsSorted(store.getState())).toEqual([]);
});

test('the list of football tournaments goes by rarity, then by name', () => {
  const store = storeWith(FOOTBALL, Sports.VexaloFootball);
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  const names = selectFootballGameweekTournamentsSorted(store.getState()).map((record) => record.DivisionId);
  expect(names).toEqual(['One', 'Two', 'Off', 'Three', 'Pro', 'Rookie League', 'Training']);
});
