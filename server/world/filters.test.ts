import { Sports } from '@/constants/sports';
import { TEST_NOW } from '@/testing/testNow';
import { CAST } from './cast';
import { fitsFilters, type PlayerFilters } from './filters';
import type { Sport } from './gameweeks';
import { ageOf, clubAt, playersOf } from './players';

const players = playersOf(Sports.VexaloFootball);
const find = (filters: PlayerFilters) => players.filter((player) => fitsFilters(player, filters, TEST_NOW));

test('filters find players, however a request names what it wants', () => {
  const goalkeepers = players.filter(({ position }) => position === 'Goalkeeper');
  for (const positions of [['Goalkeeper'], ['gk'], ['GOALKEEPER', 'GK']])
    expect(find({ positions })).toEqual(goalkeepers);
  for (const open of [['all'], ['0'], [''], []])
    expect(find({ positions: open, leagues: open, teams: open })).toEqual(players);

  const french = find({ leagues: ['ligue-1'] });
  expect(french.length).toBeGreaterThan(200);
  for (const league of ['Ligue 1', 'French League 1']) expect(find({ leagues: [league] })).toEqual(french);
  expect(find({ leagues: ['Champion America'] })).toEqual(find({ leagues: ['major-league-soccer'] }));
  expect(find({ leagues: ['Eredivisie'] })).toEqual([]);
  expect(find({ teams: ['lens-lens'] }).every((player) => clubAt(player, TEST_NOW) === 'lens-lens')).toBe(true);

  const ages = (from: number, to: number) => find({ ages: [from, to] }).map((player) => ageOf(player, TEST_NOW));
  expect([Math.min(...ages(20, 22)), Math.max(...ages(20, 22))]).toEqual([20, 22]);
  expect(ages(0, 99)).toHaveLength(players.length);
  expect(find({ search: 'VAUCIGNY-tórv' }).map(({ id }) => id)).toEqual([CAST.playerWithHyphen]);
});

test.each<[Sport, PlayerFilters, PlayerFilters]>([
  [Sports.VexaloBaseball, { positions: ['SS'] }, { positions: ['Shortstop'] }],
  [Sports.VexaloBaseball, { positions: ['MI'] }, { positions: ['2B', 'SS', 'C'] }],
  [Sports.VexaloBasketball, { positions: ['Guard'] }, { positions: ['pg', 'sg', 'g', 'g-f'] }],
  [Sports.VexaloBasketball, { playingStatuses: ['Key Player'] }, { playingStatuses: ['starter'] }],
])('in %s, %j finds the same players as %j', (sport, one, other) => {
  const found = (filters: PlayerFilters) => playersOf(sport).filter((player) => fitsFilters(player, filters, TEST_NOW));
  expect(found(one).length).toBeGreaterThan(10);
  expect(found(one)).toEqual(found(other));
  expect(found(one).length).toBeLessThan(playersOf(sport).length);
});
