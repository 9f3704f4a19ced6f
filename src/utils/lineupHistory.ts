import type { HistoricalPerformanceEntryRecord } from '@/records/lineupHistory';

type GameweekPerformance = Pick<
  HistoricalPerformanceEntryRecord,
  'gwNumber' | 'totalScore' | 'totalCost' | 'bountyThreshold' | 'tierScoreThresholds'
>;
type Performances = readonly GameweekPerformance[];
interface ChartPoint {
  /** Gameweek number. It's a fraction where a line extends beyond the first or last gameweek. */
  x: number;
  /** Score. */
  y: number;
}

const getTierThresholds = ({ tierScoreThresholds }: GameweekPerformance) =>
  Object.values(tierScoreThresholds ?? {})
    .flat()
    .filter((score) => score !== null);

/** Returns the number of gameweeks in which the score would have won a card. */
export const countRewards = (performances: Performances) =>
  performances.filter((performance) => getTierThresholds(performance).some((score) => score <= performance.totalScore))
    .length;
/**
 * Returns the number of gameweeks in which the score reached the competition's threshold, including gameweeks without a
 * threshold.
 */
export const countThresholds = (performances: Performances) =>
  performances.filter(({ totalScore, bountyThreshold }) => totalScore >= (bountyThreshold ?? 0)).length;

const SCORE_AXIS_STEP = 50;

/** Returns the chart's range of gameweeks and its range of scores. */
export const getChartDomain = (performances: Performances): { x: [number, number]; y: [number, number] } => {
  const tierThresholds = performances.flatMap(getTierThresholds);
  const highestTierThreshold = Math.max(0, ...tierThresholds);
  const lowestTierThreshold = Math.min(highestTierThreshold, ...tierThresholds);
  const latestThreshold = performances.findLast(
    ({ bountyThreshold }) => !!bountyThreshold && bountyThreshold > 0,
  )?.bountyThreshold;
  const scoresAndCosts = performances
    .flatMap(({ totalScore, totalCost }) => [totalScore, totalCost])
    .filter((value) => value > 0);
  const lowestValue = Math.min(...scoresAndCosts, lowestTierThreshold, latestThreshold ?? lowestTierThreshold);
  const highestValue = Math.max(...scoresAndCosts, highestTierThreshold);
  const gameweekNumbers = performances.map(({ gwNumber }) => gwNumber);
  return {
    x: [Math.min(...gameweekNumbers), Math.max(...gameweekNumbers)],
    y: [
      Math.max(0, Math.floor(lowestValue / SCORE_AXIS_STEP) * SCORE_AXIS_STEP - SCORE_AXIS_STEP),
      Math.ceil(highestValue / SCORE_AXIS_STEP) * SCORE_AXIS_STEP,
    ],
  };
};

/** Distance, in gameweeks, by which the threshold line extends beyond the first and last gameweek. */
const THRESHOLD_LINE_OVERHANG = 0.6;

export const getThresholdLine = (performances: Performances): ChartPoint[] =>
  performances
    .map(({ gwNumber, bountyThreshold }, i) => {
      const endOffset = i === performances.length - 1 ? THRESHOLD_LINE_OVERHANG : 0;
      return { x: gwNumber + (i === 0 ? -THRESHOLD_LINE_OVERHANG : endOffset), y: bountyThreshold ?? 0 };
    })
    .filter(({ y }) => y > 0);

interface TierLine {
  scarcity: string;
  /** 0 is the star tier. */
  tier: number;
  /** Whether the label is moved to the right, to leave room for another scarcity's labels. */
  isShifted: boolean;
  points: ChartPoint[];
}

/** Returns a line for each tier, with the score required for it in each gameweek. */
export const getTiersLines = (performances: Performances): TierLine[] => {
  const lines: TierLine[] = [];
  let firstScarcity: string | undefined;
  for (const { gwNumber: x, tierScoreThresholds } of performances) {
    const scarcities = Object.entries(tierScoreThresholds ?? {});
    if (scarcities.length > 1) firstScarcity ??= scarcities[0]?.[0];
    for (const [scarcity, scores] of scarcities) {
      scores.forEach((y, tier) => {
        if (y === null) return;
        const existingLine = lines.find((line) => line.scarcity === scarcity && line.tier === tier);
        if (existingLine) existingLine.points.push({ x, y });
        else lines.push({ scarcity, tier, isShifted: scarcity === firstScarcity, points: [{ x, y }] });
      });
    }
  }
  return lines;
};

/**
 * Returns the tier labels next to the last gameweek. Labels in the same column are at least `gap` apart on the score
 * axis.
 */
export const getTiersLinesLabels = (lines: readonly TierLine[], lastGameweekNumber: number, gap: number) => {
  const labels = lines.flatMap((line) => {
    const point = line.points.find(({ x }) => x === lastGameweekNumber);
    return point ? { ...line, ...point } : [];
  });
  return [false, true].flatMap((isShifted) => {
    let previousY = Infinity;
    return labels
      .filter((label) => label.isShifted === isShifted)
      .sort((a, b) => b.y - a.y)
      .map((label) => {
        previousY = Math.min(label.y, previousY - gap);
        return { ...label, y: previousY };
      });
  });
};
