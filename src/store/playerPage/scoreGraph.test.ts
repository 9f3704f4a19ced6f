import type { VX5ScorePeriods } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { ScorePointRecord } from '@/records/playerPage';
import { getVX5ScoreGraphStartDate } from '@/utils/graphPeriods';
import { getFormattedVX5ScoreGraphData } from './getFormattedVX5ScoreGraphData';

beforeAll(() => void jest.useFakeTimers({ now: new Date('2026-12-31T12:00:00Z') }));
afterAll(() => void jest.useRealTimers());

const createPoint = (x: number, GameTime: string, fields: Partial<ScorePointRecord> = {}): ScorePointRecord => {
  return { x, y: 50, GwNumber: x, Played: true, game: { GameTime }, ...fields };
};
const POINTS = [
  createPoint(550, '2026-12-01T00:00:00Z'),
  createPoint(551, '2026-12-11T00:00:00Z', { GwNumber: 'NA' }),
  createPoint(552, '2026-12-31T12:00:00Z'),
];

test.each<[Sports, VX5ScorePeriods, string]>([
  [Sports.VexaloFootball, '1m', '550 552'],
  [Sports.VexaloFootball, 'L5', '0 0.4'],
  [Sports.VexaloBasketball, 'L40', '0 0.05'],
  [Sports.VexaloBaseball, '1m', '0.016 1'], // the month begins at noon on November 30
])('places the points for %s over %s at %s, with a gap for each hidden game', (sport, period, expected) => {
  const graphPeriod = { period, startDate: getVX5ScoreGraphStartDate(period) };
  const points = getFormattedVX5ScoreGraphData(POINTS, graphPeriod, 'dark', sport);
  expect(points.map(({ x }) => Number(x.toFixed(3))).join(' ')).toBe(expected);
});

test('uses a separate color for a game that the player missed, whatever its score', () => {
  const graphPeriod = { startDate: '' };
  const points = [createPoint(1, '', { Played: false, y: 35 }), createPoint(2, '', { y: null }), createPoint(3, '')];
  const [missed, empty, good] = getFormattedVX5ScoreGraphData(points, graphPeriod, 'light');
  expect(missed).toMatchObject({ dnp: true, y: 35 });
  expect(new Set([missed, empty, good].map((graphPoint) => graphPoint?.pointColor)).size).toBe(3);
});
