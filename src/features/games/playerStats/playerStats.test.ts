import { FOOTBALL_SCORING_MATRIX_2022 } from '@/constants/footballScoring';
import { FootballInGameStats as Stat } from '@/constants/gameStatistics';
import type { ScoringTimelineBarRecord } from '@/records/games';
import { createMomentumBars } from './createMomentumBars';
import {
  getDetailedStatsPoints,
  getInitialCategory,
  getTotalFootballCategoryScore,
  STATS_CATEGORIES,
} from './detailedStats';

type Bar = ScoringTimelineBarRecord;
const createBars = (from: number, to: number) =>
  Array.from({ length: (to - from) / 5 + 1 }, (_, i): Bar => ({ startMin: from + 5 * i, score: 40 }));
const ADDED_TIME: Bar = { startMin: 45, isOvertime: true, score: 40 };
const FIRST_HALF = [...createBars(0, 40), ADDED_TIME];
const changeLastBar = (bars: Bar[], changes: Partial<Bar>) =>
  bars.map((bar, i) => (i === bars.length - 1 ? { ...bar, ...changes } : bar));

// Draws one character per bar: "#" while the player is on, "=" after they went off, "|" for half-time, "." otherwise.
const drawTimeline = (timeline?: Bar[]) =>
  createMomentumBars(timeline)
    .map(({ isHalfTime, colorRef, score }) => {
      if (isHalfTime) return '|';
      return colorRef.startsWith('quality') ? '#' : score === 2 ? '.' : '=';
    })
    .join('');

test.each<[string, Bar[] | undefined, string]>([
  ['a whole game', [...FIRST_HALF, ...createBars(45, 90)], '##########|##########'],
  ['a game in progress', createBars(0, 15), '####......|..........'],
  [
    'a game whose first bar has no start minute',
    changeLastBar(createBars(0, 0), { startMin: undefined }),
    '#.........|..........',
  ],
  ['a player who came on in the 60th minute', createBars(60, 90), '..........|...#######'],
  ['a first-half substitute in a game in progress', createBars(30, 35), '......##..|..........'],
  [
    'a player who was substituted off',
    changeLastBar([...FIRST_HALF, ...createBars(45, 60)], { subbedOff: true }),
    '##########|####======',
  ],
  ['a player without data', undefined, ''],
])('formats the timeline of %s', (_, timeline, drawing) => {
  expect(drawTimeline(timeline)).toBe(drawing);
  expect(createMomentumBars(timeline).map(({ startMin }) => startMin / 5)).toEqual(drawing.split('').map((__, i) => i));
});

test('shows a half-time substitution only on the half-time bar', () => {
  const substitution = { subbedOn: true };
  const bars = createMomentumBars([
    { ...ADDED_TIME, ...substitution },
    { ...createBars(45, 45)[0]!, ...substitution },
  ]);
  expect(bars.filter(({ subbedOn }) => subbedOn).map(({ isHalfTime }) => isHalfTime)).toEqual([true]);
});

test("gives different points for the same stat depending on the player's position", () => {
  const getPassPoints = (position: string) =>
    getDetailedStatsPoints(Stat.AccuratePass, position, 40, FOOTBALL_SCORING_MATRIX_2022);
  expect([getPassPoints('Defender'), getPassPoints('Midfielder'), getPassPoints('Coach')]).toEqual([3.2, 4, 0]);
  const playerStats = { GoalsConceded: 2, WonTackle: 3, CleanSheet: 1 };
  const categoryStats = STATS_CATEGORIES[getInitialCategory('Defender')];
  expect(getTotalFootballCategoryScore(FOOTBALL_SCORING_MATRIX_2022, playerStats, 'Defender', categoryStats)).toBe(1);
});
