import { Sports } from '@/constants/sports';
import { TEST_NOW } from '@/testing/testNow';
import { CAST } from '../world/cast';
import { filtered, type PlayerFilters } from '../world/filtered';
import type { Sport } from '../world/gameweeks';
import { ageOf, clubAt, playersOf } from '../world/players';
import { pageOf } from './paging';
import { sorted } from './sorted';

const rows = [
  { id: 'a', points: 3 },
  { id: 'b', points: -1 },
  { id: 'd', points: 7 },
  { id: 'c', points: 7 },
];

test.each([
  ['points,desc', 'cdab'],
  ['points asc', 'acdb'],
  ['points_asc', 'acdb'],
])('a list sorted by "%s" has what is missing at its end', (order, ids) => {
  const list = sorted(rows, order, { points: ({ points }) => points }, ({ id }) => id);
  expect(list.map(({ id }) => id).join('')).toBe(ids);
});

const ten = Array.from({ length: 10 }, (_, i) => i);
const page = (offset?: string, limit?: string) =>
  pageOf(ten, { 'x-qb-paginate-offset': offset, 'x-qb-paginate-limit': limit });

test('a page is a part of a list, and says whether more follows', () => {
  expect(page('4', '3')).toEqual({
    items: [4, 5, 6],
    headers: { 'x-qb-paginate-has-next': 'true', 'x-qb-paginate-too-many': 'false', 'x-qb-paginate-total': '10' },
  });
  expect(page('7', '3').headers['x-qb-paginate-has-next']).toBe('false');
  expect(page().items).toEqual(ten);
  expect(page('11', '3').items).toEqual([]); // it was longer a moment ago
  expect(() => page('40', '3')).toThrow('beyond');
  expect(() => page('-1', '3')).toThrow('no count');
});

const players = playersOf(Sports.VexaloFootball);
const find = (filters: PlayerFilters) => filtered(players, filters, TEST_NOW, (player) => player);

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
  const found = (filters: PlayerFilters) => filtered(playersOf(sport), filters, TEST_NOW, (player) => player);
  expect(found(one).length).toBeGreaterThan(10);
  expect(found(one)).toEqual(found(other));
  expect(found(one).length).toBeLessThan(playersOf(sport).length);
});
