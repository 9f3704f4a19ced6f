import type { FootballPlayerGameStatsRecord, ScoringTimelineBarRecord } from '@/records/games';
import { getDecisiveActions, type DecisiveAction } from './decisiveActions';

const SAME = ['X3', 'X4', 'X5', 'X6'] as const;
const MORE = ['TwoMore', 'ThreeMore', 'FourMore', 'FiveMore', 'SixMore'] as const;

/** The name of an icon. */
export type Mark =
  | DecisiveAction
  | 'YellowCard'
  | 'SubIn'
  | 'SubOff'
  | 'SubsWithInjury'
  | 'HalfTime'
  | (typeof SAME | typeof MORE)[number];

const badgeFor = (count: number, badges: readonly Mark[]) => badges[Math.min(count - 3, badges.length - 1)]!;

/** There is room for two. Of three and more, the second says how often the first happened, or how many others there are. */
const atMostTwo = (icons: Mark[], countsSame = true): Mark[] => {
  const [first] = icons;
  if (!first || icons.length < 3) return icons;
  const areSame = countsSame && icons.every((icon) => icon === first);
  return [first, badgeFor(icons.length, areSame ? SAME : MORE)];
};

const BAD: Mark[] = ['RedCard', 'OwnGoal', 'PenaltyFault', 'ErrorLeadToGoal'];

// What a football player did in a game, for the corners of his picture.
export const getGoalMarks = (stats: FootballPlayerGameStatsRecord) =>
  atMostTwo(getDecisiveActions(stats).filter((icon) => icon === 'Goal'));
export const getPositiveMarks = (stats: FootballPlayerGameStatsRecord, position?: string) =>
  atMostTwo(getDecisiveActions(stats, position).filter((icon) => icon !== 'Goal' && !BAD.includes(icon)));
export const getNegativeMarks = (stats: FootballPlayerGameStatsRecord) => {
  const yellowCards = Array.from({ length: stats.YellowCard ?? 0 }, (): Mark => 'YellowCard');
  const others = getDecisiveActions(stats).filter((icon) => BAD.includes(icon));
  return atMostTwo([...yellowCards, ...others], false);
};

type BarField = keyof ScoringTimelineBarRecord;
const IN_BARS: readonly [BarField, Mark][] = [
  ['goal', 'Goal'],
  ['redCard', 'RedCard'],
  ['yellowCard', 'YellowCard'],
  ['clearanceOffLine', 'SaveOnTheLine'],
  ['lastManTackle', 'SaveOnTheLine'],
  ['ownGoal', 'OwnGoal'],
  ['errorLedToGoal', 'ErrorLeadToGoal'],
  ['pkWon', 'PenaltyWon'],
  ['pkSave', 'PenaltySave'],
  ['pkConceded', 'PenaltyFault'],
  ['assist', 'Assist'],
  ['subbedOn', 'SubIn'],
  ['subbedOff', 'SubOff'],
  ['subbedOffInjured', 'SubsWithInjury'],
  ['isHalfTime', 'HalfTime'],
];
/** What happened in five minutes, for the end of their bar. */
export const getMomentumMarks = (bar: ScoringTimelineBarRecord) =>
  atMostTwo(
    IN_BARS.flatMap(([field, mark]) => {
      const count = bar[field];
      return Array.from({ length: count === true ? 1 : Math.max(Number(count) || 0, 0) }, () => mark);
    }),
  );
