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

const createDivision = (RarityType: string, name: string, fields?: Partial<FootballDivision>) =>
  ({ DivisionId: name, divisionFullDisplayName: name, RarityType, ...fields }) as FootballDivision;
const FOOTBALL_DIVISIONS = [
  createDivision('common', 'Rookie League'),
  createDivision('rare_pro', 'Pro'),
  createDivision('limited', 'Two'),
  createDivision('limited', 'One'),
  createDivision('rare', 'Off', { Enabled: false }),
  createDivision('rare', 'Three'),
  createDivision('common', 'Training'),
];
const BASKETBALL_DIVISIONS = [
  { divisionId: 'One', displayName: 'Contender Super Rare' },
  { divisionId: 'Two', displayName: 'Champion Rare' },
] as Division[];

const createStoreWithTournaments = (divisions: Division[], sport: Sports) => {
  const store = createStore();
  const tournaments = getFullTournaments(divisions, GAMEWEEK, sport);
  const meta = { arg: { gameweek: GAMEWEEK, scarcity, sport }, requestId: '' };
  store.dispatch(fetchGameweekTournaments.fulfilled({ scarcity, tournaments }, meta));
  store.dispatch(setGameweekCenterSport({ sport }));
  return store;
};

test('lists the favorite scarcity first in pickers and leaves out disabled tournaments', () => {
  const store = createStoreWithTournaments(FOOTBALL_DIVISIONS, Sports.VexaloFootball);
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
  expect(selectGameweekTournaments(store.getState())).toHaveLength(FOOTBALL_DIVISIONS.length);
});

test('sorts basketball tournaments by the scarcity in their name', () => {
  const store = createStoreWithTournaments(BASKETBALL_DIVISIONS, Sports.VexaloBasketball);
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  expect(selectGroupedGameweekTournaments(store.getState()).map(({ value }) => value)).toEqual(['Two', 'One']);
  expect(selectFootballGameweekTournamentsSorted(store.getState())).toEqual([]);
});

test('sorts football tournaments by rarity, then by name', () => {
  const store = createStoreWithTournaments(FOOTBALL_DIVISIONS, Sports.VexaloFootball);
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  const names = selectFootballGameweekTournamentsSorted(store.getState()).map((record) => record.DivisionId);
  expect(names).toEqual(['One', 'Two', 'Off', 'Three', 'Pro', 'Rookie League', 'Training']);
});
