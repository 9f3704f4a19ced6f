import type { HistoricalPerformanceEntryRecord } from '@/records/lineupHistory';

type Entry = Pick<
  HistoricalPerformanceEntryRecord,
  'gwNumber' | 'totalScore' | 'totalCost' | 'bountyThreshold' | 'tierScoreThresholds'
>;
type Entries = readonly Entry[];
interface Point {
  /** A gameweek, or a place beside it. */
  x: number;
  /** Points. */
  y: number;
}

const tierScoresOf = ({ tierScoreThresholds }: Entry) =>
  Object.values(tierScoreThresholds ?? {})
    .flat()
    .filter((score) => score !== null);

/** In how many gameweeks the score would have brought a card. */
export const countRewards = (entries: Entries) =>
  entries.filter((entry) => tierScoresOf(entry).some((score) => score <= entry.totalScore)).length;
/** In how many it reached what the competition asks for. */
export const countThresholds = (entries: Entries) =>
  entries.filter(({ totalScore, bountyThreshold }) => totalScore >= (bountyThreshold ?? 0)).length;

const STEP = 50;

/** What the chart reaches from and to. */
export const getChartDomain = (entries: Entries): { x: [number, number]; y: [number, number] } => {
  const tiers = entries.flatMap(tierScoresOf);
  const highestTier = Math.max(0, ...tiers);
  const lowestTier = Math.min(highestTier, ...tiers);
  const bounty = entries.findLast(({ bountyThreshold }) => !!bountyThreshold && bountyThreshold > 0)?.bountyThreshold;
  const figures = entries.flatMap(({ totalScore, totalCost }) => [totalScore, totalCost]).filter((one) => one > 0);
  const low = Math.min(...figures, lowestTier, bounty ?? lowestTier);
  const high = Math.max(...figures, highestTier);
  const gameweeks = entries.map(({ gwNumber }) => gwNumber);
  return {
    x: [Math.min(...gameweeks), Math.max(...gameweeks)],
    y: [Math.max(0, Math.floor(low / STEP) * STEP - STEP), Math.ceil(high / STEP) * STEP],
  };
};

/** How far the threshold stands out beside the first and the last gameweek. */
const OVERHANG = 0.6;

export const getThresholdLine = (entries: Entries): Point[] =>
  entries
    .map(({ gwNumber, bountyThreshold }, i) => {
      const side = i === entries.length - 1 ? OVERHANG : 0;
      return { x: gwNumber + (i === 0 ? -OVERHANG : side), y: bountyThreshold ?? 0 };
    })
    .filter(({ y }) => y > 0);

interface TierLine {
  scarcity: string;
  /** 0 is the star tier. */
  tier: number;
  /** Its name stands further right, beside that of another scarcity. */
  isShifted: boolean;
  points: Point[];
}

/** What each tier asked for, gameweek by gameweek. */
export const getTiersLines = (entries: Entries): TierLine[] => {
  const lines: TierLine[] = [];
  let firstScarcity: string | undefined;
  for (const { gwNumber: x, tierScoreThresholds } of entries) {
    const scarcities = Object.entries(tierScoreThresholds ?? {});
    if (scarcities.length > 1) firstScarcity ??= scarcities[0]?.[0];
    for (const [scarcity, scores] of scarcities) {
      scores.forEach((y, tier) => {
        if (y === null) return;
        const known = lines.find((line) => line.scarcity === scarcity && line.tier === tier);
        if (known) known.points.push({ x, y });
        else lines.push({ scarcity, tier, isShifted: scarcity === firstScarcity, points: [{ x, y }] });
      });
    }
  }
  return lines;
};

/** Where the names of the tiers stand beside the last gameweek: none nearer to the one above it than `gap` points. */
export const getTiersLinesLabels = (lines: readonly TierLine[], lastGameweek: number, gap: number) => {
  const labels = lines.flatMap((line) => {
    const point = line.points.find(({ x }) => x === lastGameweek);
    return point ? { ...line, ...point } : [];
  });
  return [false, true].flatMap((isShifted) => {
    let above = Infinity;
    return labels
      .filter((label) => label.isShifted === isShifted)
      .sort((a, b) => b.y - a.y)
      .map((label) => {
        above = Math.min(label.y, above - gap);
        return { ...label, y: above };
      });
  });
};
