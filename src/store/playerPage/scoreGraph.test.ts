import type { VX5ScorePeriods } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { ScorePointRecord } from '@/records/playerPage';
import { getVX5ScoreGraphStartDate } from '@/utils/graphPeriods';
import { getFormattedVX5ScoreGraphData } from './getFormattedVX5ScoreGraphData';

beforeAll(() => void jest.useFakeTimers({ now: new Date('2026-12-31T12:00:00Z') }));
afterAll(() => void jest.useRealTimers());

const point = (x: number, GameTime: string, fields: Partial<ScorePointRecord> = {}): ScorePointRecord => {
  return { x, y: 50, GwNumber: x, Played: true, game: { GameTime }, ...fields };
};
const POINTS = [
  point(550, '2026-12-01T00:00:00Z'),
  point(551, '2026-12-11T00:00:00Z', { GwNumber: 'NA' }),
  point(552, '2026-12-31T12:00:00Z'),
];

test.each<[Sports, VX5ScorePeriods, string]>([
  [Sports.VexaloFootball, '1m', '550 552'],
  [Sports.VexaloFootball, 'L5', '0 0.4'],
  [Sports.VexaloBasketball, 'L40', '0 0.05'],
  [Sports.VexaloBaseball, '1m', '0.016 1'], // since the 30th of November, at noon
])('games of %s over %s stand at %s: one that is not drawn leaves a gap', (sport, period, places) => {
  const shown = { period, startDate: getVX5ScoreGraphStartDate(period) };
  const points = getFormattedVX5ScoreGraphData(POINTS, shown, 'dark', sport);
  expect(points.map(({ x }) => Number(x.toFixed(3))).join(' ')).toBe(places);
});

test('a game that he did not play has the colours of no score', () => {
  const shown = { startDate: '' };
  const points = [point(1, '', { Played: false, y: 35 }), point(2, '', { y: null }), point(3, '')];
  const [missed, empty, good] = getFormattedVX5ScoreGraphData(points, shown, 'light');
  expect(missed).toMatchObject({ dnp: true, y: 35 });
  expect(new Set([missed, empty, good].map((one) => one?.pointColor)).size).toBe(3);
});
