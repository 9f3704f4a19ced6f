import {
  countRewards,
  countThresholds,
  getChartDomain,
  getThresholdLine,
  getTiersLines,
  getTiersLinesLabels,
} from './lineupHistory';

type GameweekPerformance = Parameters<typeof getChartDomain>[0][number];
const createPerformance = (
  gwNumber: number,
  totalScore: number,
  otherFields: Partial<GameweekPerformance> = {},
): GameweekPerformance => ({
  gwNumber,
  totalScore,
  totalCost: 0,
  ...otherFields,
});

test('counts gameweeks that reached any tier, and gameweeks that reached the threshold or have none', () => {
  const tierScoreThresholds = { LIMITED: [330, null, 240], RARE: [null] };
  const performances = [
    createPerformance(1, 240, { tierScoreThresholds, bountyThreshold: 250 }),
    createPerformance(2, 239, { tierScoreThresholds, bountyThreshold: null }),
    createPerformance(3, 400, { tierScoreThresholds: null, bountyThreshold: 400 }),
  ];
  expect([countRewards(performances), countThresholds(performances)]).toEqual([1, 2]);
});

const tiers = { tierScoreThresholds: { LIMITED: [330, null, 200] } };
test.each<[string, GameweekPerformance[], [number, number]]>([
  [
    'scores, costs and tiers',
    [createPerformance(1, 180, { totalCost: 150, ...tiers }), createPerformance(2, 260, { totalCost: 230 })],
    [100, 350],
  ],
  ['scores without tiers', [createPerformance(1, 40), createPerformance(2, 90)], [0, 100]],
  ['a threshold below all scores', [createPerformance(1, 300, { bountyThreshold: 120, ...tiers })], [50, 350]],
  ['a gameweek without a score', [createPerformance(1, 0)], [0, 0]],
])('fits the chart to %s', (_, performances, scoreRange) => {
  expect(getChartDomain(performances)).toEqual({ x: [1, performances.length], y: scoreRange });
});

test('extends the threshold line beyond the first and last gameweek', () => {
  const bountyThreshold = 270;
  const performances = [
    createPerformance(1, 0, { bountyThreshold }),
    createPerformance(2, 0),
    createPerformance(3, 0, { bountyThreshold }),
  ];
  expect(getThresholdLine(performances).map(({ x }) => x)).toEqual([0.4, 3.6]);
  expect(getThresholdLine([createPerformance(1, 0, { bountyThreshold })]).map(({ x }) => x)).toEqual([0.4]);
});

test('keeps the tier labels of each scarcity from overlapping', () => {
  const lines = getTiersLines([
    createPerformance(1, 0, { tierScoreThresholds: null }),
    createPerformance(2, 0, { tierScoreThresholds: { LIMITED: [240, 235, 230], RARE: [238, null] } }),
    createPerformance(3, 0, { tierScoreThresholds: { LIMITED: [240, 235, 230], RARE: [238, 100] } }),
  ]);
  expect(lines.map(({ points }) => points.length)).toEqual([2, 2, 2, 2, 1]);
  const labels = getTiersLinesLabels(lines, 3, 16).map(({ scarcity, tier, y }) => `${scarcity} ${tier}: ${y}`);
  expect(labels).toEqual(['RARE 0: 238', 'RARE 1: 100', 'LIMITED 0: 240', 'LIMITED 1: 224', 'LIMITED 2: 208']);
  expect(getTiersLinesLabels(lines, 4, 16)).toEqual([]);
});
