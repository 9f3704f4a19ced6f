import type { MomentumBar } from '@/components/games/MomentumBars';
import { FOOTBALL_SCORE_SCALE } from '@/constants/scoreScales';
import type { ScoringTimelineBarRecord } from '@/records/games';
import { getColorRefForGameScore } from '@/theme/statColors';
import { addMissingBarValues } from '@/utils/addMissingBarValues';

/** Number of five-minute bars: ten per half, including its added time, and one for half-time. */
const BAR_COUNT = 21;
const HALF_TIME_BAR_INDEX = 10;
const HALF_TIME_MINUTE = 45;
/** Replaces a score of 0, so that the bar stays visible. */
const EMPTY_BAR_SCORE = 2;

const createHalfTimeBar = (substitutions?: Pick<MomentumBar, 'subbedOn' | 'subbedOff'>): MomentumBar => ({
  ...substitutions,
  startMin: 5 * HALF_TIME_BAR_INDEX,
  score: 30,
  colorRef: 'outline',
  isHalfTime: true,
});
const createFaintBar = (index: number, score = EMPTY_BAR_SCORE): MomentumBar =>
  index === HALF_TIME_BAR_INDEX
    ? createHalfTimeBar()
    : { startMin: 5 * index, score, colorRef: 'transparentInverseSurfaceLow' };

const isAddedTime = ({ startMin, isOvertime }: ScoringTimelineBarRecord) =>
  startMin === HALF_TIME_MINUTE && !!isOvertime;
const isFirstHalf = (bar: ScoringTimelineBarRecord) => bar.startMin < HALF_TIME_MINUTE || isAddedTime(bar);

/**
 * Returns whether the player came on or went off during a bar. Leaves out substitutions that the neighboring bar also
 * has.
 */
const getSubstitutions = (bar: ScoringTimelineBarRecord, neighbor?: ScoringTimelineBarRecord) => ({
  subbedOn: bar.subbedOn && !neighbor?.subbedOn,
  subbedOff: bar.subbedOff && !neighbor?.subbedOff,
});

/**
 * Returns bars for the whole game from a player's timeline. Faint bars fill the time before and after the timeline. If
 * the player was substituted off, each faint bar after that is as high as the bar before it, even if that is the
 * half-time bar.
 */
export const createMomentumBars = (receivedBars: readonly ScoringTimelineBarRecord[] = []): MomentumBar[] => {
  const timeline = addMissingBarValues(receivedBars);
  const [firstBar] = timeline;
  const lastBar = timeline.at(-1);
  if (!firstBar || !lastBar) return [];
  const firstIndex = firstBar.startMin / 5 + (isFirstHalf(firstBar) ? 0 : 2);
  const bars = Array.from({ length: firstIndex }, (_, index) => createFaintBar(index));
  timeline.forEach((bar, i) => {
    const [previous, next] = [timeline[i - 1], timeline[i + 1]];
    const isInFirstHalf = isFirstHalf(bar);
    bars.push({
      ...bar,
      ...getSubstitutions(bar, isInFirstHalf ? next : previous),
      startMin: isInFirstHalf ? bar.startMin : bar.startMin + 10,
      score: bar.score || EMPTY_BAR_SCORE,
      colorRef: getColorRefForGameScore(bar.score, FOOTBALL_SCORE_SCALE),
    });
    if (isAddedTime(bar)) bars.push(createHalfTimeBar(getSubstitutions(bar, previous)));
  });
  while (bars.length < BAR_COUNT)
    bars.push(createFaintBar(bars.length, lastBar.subbedOff ? bars.at(-1)?.score : undefined));
  return bars;
};
