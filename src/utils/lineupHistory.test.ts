import {
  countRewards,
  countThresholds,
  getChartDomain,
  getThresholdLine,
  getTiersLines,
  getTiersLinesLabels,
} from './lineupHistory';

type Entry = Parameters<typeof getChartDomain>[0][number];
const entry = (gwNumber: number, totalScore: number, rest: Partial<Entry> = {}): Entry => ({
  gwNumber,
  totalScore,
  totalCost: 0,
  ...rest,
});

test('a gameweek counts as rewarded from the lowest tier on; without a threshold, any score reaches it', () => {
  const tierScoreThresholds = { LIMITED: [330, null, 240], RARE: [null] };
  const entries = [
    entry(1, 240, { tierScoreThresholds, bountyThreshold: 250 }),
    entry(2, 239, { tierScoreThresholds, bountyThreshold: null }),
    entry(3, 400, { tierScoreThresholds: null, bountyThreshold: 400 }),
  ];
  expect([countRewards(entries), countThresholds(entries)]).toEqual([1, 2]);
});

const tiers = { tierScoreThresholds: { LIMITED: [330, null, 200] } };
test.each<[string, Entry[], [number, number]]>([
  [
    'scores, costs and tiers',
    [entry(1, 180, { totalCost: 150, ...tiers }), entry(2, 260, { totalCost: 230 })],
    [100, 350],
  ],
  ['scores alone', [entry(1, 40), entry(2, 90)], [0, 100]],
  ['a threshold, which only lowers the foot', [entry(1, 300, { bountyThreshold: 120, ...tiers })], [50, 350]],
  ['nothing', [entry(1, 0)], [0, 0]],
])('the chart reaches as far as %s', (_, entries, y) => {
  expect(getChartDomain(entries)).toEqual({ x: [1, entries.length], y });
});

test('the threshold stands out at both ends, where it has them', () => {
  const bountyThreshold = 270;
  const entries = [entry(1, 0, { bountyThreshold }), entry(2, 0), entry(3, 0, { bountyThreshold })];
  expect(getThresholdLine(entries).map(({ x }) => x)).toEqual([0.4, 3.6]);
  expect(getThresholdLine([entry(1, 0, { bountyThreshold })]).map(({ x }) => x)).toEqual([0.4]);
});

test('the names of the tiers make room for one another, each scarcity for itself', () => {
  const lines = getTiersLines([
    entry(1, 0, { tierScoreThresholds: null }),
    entry(2, 0, { tierScoreThresholds: { LIMITED: [240, 235, 230], RARE: [238, null] } }),
    entry(3, 0, { tierScoreThresholds: { LIMITED: [240, 235, 230], RARE: [238, 100] } }),
  ]);
  expect(lines.map(({ points }) => points.length)).toEqual([2, 2, 2, 2, 1]);
  const labels = getTiersLinesLabels(lines, 3, 16).map(({ scarcity, tier, y }) => `${scarcity} ${tier}: ${y}`);
  expect(labels).toEqual(['RARE 0: 238', 'RARE 1: 100', 'LIMITED 0: 240', 'LIMITED 1: 224', 'LIMITED 2: 208']);
  expect(getTiersLinesLabels(lines, 4, 16)).toEqual([]);
});
