import { FOOTBALL_SCORING_MATRIX_2022 } from '@/constants/footballScoring';
import { FootballInGameStats as Stat } from '@/constants/gameStatistics';
import type { ScoringTimelineBarRecord } from '@/records/games';
import {
  getDetailedStatsPoints,
  getInitialCategory,
  getTotalFootballCategoryScore,
  STATS_CATEGORIES,
} from './detailedStats';
import { formatPlayerMomentum } from './formatPlayerMomentum';

type Bar = ScoringTimelineBarRecord;
const minutes = (from: number, to: number) =>
  Array.from({ length: (to - from) / 5 + 1 }, (_, i): Bar => ({ startMin: from + 5 * i, score: 40 }));
const ADDED: Bar = { startMin: 45, isOvertime: true, score: 40 };
const FIRST_HALF = [...minutes(0, 40), ADDED];
const last = (bars: Bar[], changes: Partial<Bar>) =>
  bars.map((bar, i) => (i === bars.length - 1 ? { ...bar, ...changes } : bar));

// A player's minutes, one sign for each bar: "#" his, "." without him, "=" after he went off, "|" the break.
const draw = (timeline?: Bar[]) =>
  formatPlayerMomentum(timeline)
    .map(({ isHalfTime, colorRef, score }) => {
      if (isHalfTime) return '|';
      return colorRef.startsWith('quality') ? '#' : score === 2 ? '.' : '=';
    })
    .join('');

test.each<[string, Bar[] | undefined, string]>([
  ['a whole game', [...FIRST_HALF, ...minutes(45, 90)], '##########|##########'],
  ['a game that is on', minutes(0, 15), '####......|..........'],
  ['a game that has null for its first minute', last(minutes(0, 0), { startMin: undefined }), '#.........|..........'],
  ['a substitute from the 60th minute on', minutes(60, 90), '..........|...#######'],
  ['a substitute of the first half, while it is on', minutes(30, 35), '......##..|..........'],
  ['a player who went off', last([...FIRST_HALF, ...minutes(45, 60)], { subbedOff: true }), '##########|####======'],
  ['nobody', undefined, ''],
])('the timeline of %s', (_, timeline, drawing) => {
  expect(draw(timeline)).toBe(drawing);
  expect(formatPlayerMomentum(timeline).map(({ startMin }) => startMin / 5)).toEqual(
    drawing.split('').map((__, i) => i),
  );
});

test('a change at half time shows at the break alone', () => {
  const on = { subbedOn: true };
  const bars = formatPlayerMomentum([
    { ...ADDED, ...on },
    { ...minutes(45, 45)[0]!, ...on },
  ]);
  expect(bars.filter(({ subbedOn }) => subbedOn).map(({ isHalfTime }) => isHalfTime)).toEqual([true]);
});

test('what a statistic is worth hangs on the position', () => {
  const pointsOf = (position: string) =>
    getDetailedStatsPoints(Stat.AccuratePass, position, 40, FOOTBALL_SCORING_MATRIX_2022);
  expect([pointsOf('Defender'), pointsOf('Midfielder'), pointsOf('Coach')]).toEqual([3.2, 4, 0]);
  const sheet = { GoalsConceded: 2, WonTackle: 3, CleanSheet: 1 };
  const shown = STATS_CATEGORIES[getInitialCategory('Defender')];
  expect(getTotalFootballCategoryScore(FOOTBALL_SCORING_MATRIX_2022, sheet, 'Defender', shown)).toBe(1);
});
