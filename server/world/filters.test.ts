import { Sports } from '@/constants/sports';
import { TEST_NOW } from '@/testing/testNow';
import { EDGE_CASE_IDS } from './edgeCases';
import { matchesPlayerFilters, type PlayerFilters } from './filters';
import type { Sport } from './gameweeks';
import { ageOf, clubIdAt, playersOf } from './players';

const players = playersOf(Sports.VexaloFootball);
const findPlayers = (filters: PlayerFilters) =>
  players.filter((player) => matchesPlayerFilters(player, filters, TEST_NOW));

test('finds players regardless of how a request spells the filter values', () => {
  const goalkeepers = players.filter(({ position }) => position === 'Goalkeeper');
  for (const positions of [['Goalkeeper'], ['gk'], ['GOALKEEPER', 'GK']])
    expect(findPlayers({ positions })).toEqual(goalkeepers);
  for (const unsetValues of [['all'], ['0'], [''], []])
    expect(findPlayers({ positions: unsetValues, leagues: unsetValues, teams: unsetValues })).toEqual(players);

  const frenchLeaguePlayers = findPlayers({ leagues: ['ligue-1'] });
  expect(frenchLeaguePlayers.length).toBeGreaterThan(200);
  for (const league of ['Ligue 1', 'French League 1'])
    expect(findPlayers({ leagues: [league] })).toEqual(frenchLeaguePlayers);
  expect(findPlayers({ leagues: ['Champion America'] })).toEqual(findPlayers({ leagues: ['major-league-soccer'] }));
  expect(findPlayers({ leagues: ['Eredivisie'] })).toEqual([]);
  expect(findPlayers({ teams: ['lens-lens'] }).every((player) => clubIdAt(player, TEST_NOW) === 'lens-lens')).toBe(
    true,
  );

  const getAges = (from: number, to: number) =>
    findPlayers({ ages: [from, to] }).map((player) => ageOf(player, TEST_NOW));
  expect([Math.min(...getAges(20, 22)), Math.max(...getAges(20, 22))]).toEqual([20, 22]);
  expect(getAges(0, 99)).toHaveLength(players.length);
  expect(findPlayers({ search: 'VAUCIGNY-tórv' }).map(({ id }) => id)).toEqual([EDGE_CASE_IDS.playerWithHyphen]);
});

test.each<[Sport, PlayerFilters, PlayerFilters]>([
  [Sports.VexaloBaseball, { positions: ['SS'] }, { positions: ['Shortstop'] }],
  [Sports.VexaloBaseball, { positions: ['MI'] }, { positions: ['2B', 'SS', 'C'] }],
  [Sports.VexaloBasketball, { positions: ['Guard'] }, { positions: ['pg', 'sg', 'g', 'g-f'] }],
  [Sports.VexaloBasketball, { playingStatuses: ['Key Player'] }, { playingStatuses: ['starter'] }],
])('in %s, %j finds the same players as %j', (sport, firstFilters, secondFilters) => {
  const findMatches = (filters: PlayerFilters) =>
    playersOf(sport).filter((player) => matchesPlayerFilters(player, filters, TEST_NOW));
  expect(findMatches(firstFilters).length).toBeGreaterThan(10);
  expect(findMatches(firstFilters)).toEqual(findMatches(secondFilters));
  expect(findMatches(firstFilters).length).toBeLessThan(playersOf(sport).length);
});
