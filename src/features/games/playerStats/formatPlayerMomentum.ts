import type { MomentumBar } from '@/components/games/MomentumBars';
import { FOOTBALL_SCORE_SCALE } from '@/constants/scoreScales';
import type { ScoringTimelineBarRecord } from '@/records/games';
import { getColorRefForGameScore } from '@/theme/figureColors';
import { wholeBars } from '@/utils/wholeBars';

/** Five minutes each: nine of the first half, its added time, the break, and as many of the second half. */
const SLOTS = 21;
const BREAK = 10;
const HALF = 45;
/** So that even nothing can be seen. */
const LEAST = 2;

const markBreak = (changes?: Pick<MomentumBar, 'subbedOn' | 'subbedOff'>): MomentumBar => ({
  ...changes,
  startMin: 5 * BREAK,
  score: 30,
  colorRef: 'outline',
  isHalfTime: true,
});
const fill = (slot: number, score = LEAST): MomentumBar =>
  slot === BREAK ? markBreak() : { startMin: 5 * slot, score, colorRef: 'transparentInverseSurfaceLow' };

const isAddedTime = ({ startMin, isOvertime }: ScoringTimelineBarRecord) => startMin === HALF && !!isOvertime;
const isFirstHalf = (bar: ScoringTimelineBarRecord) => bar.startMin < HALF || isAddedTime(bar);

/** A change that two neighbours tell is shown by one of them. */
const changesIn = (bar: ScoringTimelineBarRecord, neighbour?: ScoringTimelineBarRecord) => ({
  subbedOn: bar.subbedOn && !neighbour?.subbedOn,
  subbedOff: bar.subbedOff && !neighbour?.subbedOff,
});

/** A player's timeline as a whole game: the minutes without him are faint, and his last score goes on once he is off. */
export const formatPlayerMomentum = (told: readonly ScoringTimelineBarRecord[] = []): MomentumBar[] => {
  const timeline = wholeBars(told);
  const [first] = timeline;
  const last = timeline.at(-1);
  if (!first || !last) return [];
  const firstSlot = first.startMin / 5 + (isFirstHalf(first) ? 0 : 2);
  const bars = Array.from({ length: firstSlot }, (_, slot) => fill(slot));
  timeline.forEach((bar, i) => {
    const [before, after] = [timeline[i - 1], timeline[i + 1]];
    const isEarly = isFirstHalf(bar);
    bars.push({
      ...bar,
      ...changesIn(bar, isEarly ? after : before),
      startMin: isEarly ? bar.startMin : bar.startMin + 10,
      score: bar.score || LEAST,
      colorRef: getColorRefForGameScore(bar.score, FOOTBALL_SCORE_SCALE),
    });
    if (isAddedTime(bar)) bars.push(markBreak(changesIn(bar, before)));
  });
  while (bars.length < SLOTS) bars.push(fill(bars.length, last.subbedOff ? bars.at(-1)?.score : undefined));
  return bars;
};
