import type { FootballPlayerGameStatsRecord, ScoringTimelineBarRecord } from '@/records/games';
import { getDecisiveActions, type DecisiveAction } from './decisiveActions';

const REPETITION_BADGES = ['X3', 'X4', 'X5', 'X6'] as const;
const REMAINING_ACTIONS_BADGES = ['TwoMore', 'ThreeMore', 'FourMore', 'FiveMore', 'SixMore'] as const;

/** Name of an icon for an event in a game, or of a badge with a number of actions. */
export type ActionIconName =
  | DecisiveAction
  | 'YellowCard'
  | 'SubIn'
  | 'SubOff'
  | 'SubsWithInjury'
  | 'HalfTime'
  | (typeof REPETITION_BADGES | typeof REMAINING_ACTIONS_BADGES)[number];

const getCountBadge = (count: number, badges: readonly ActionIconName[]) =>
  badges[Math.min(count - 3, badges.length - 1)]!;

/**
 * Limits the icons to two. If there are more, the second one is a badge. It shows either how often the same action
 * occurred ("X3") or the number of other actions ("TwoMore").
 */
const limitToTwoIcons = (icons: ActionIconName[], canShowRepetitions = true): ActionIconName[] => {
  const [firstIcon] = icons;
  if (!firstIcon || icons.length < 3) return icons;
  const isRepeated = canShowRepetitions && icons.every((icon) => icon === firstIcon);
  return [firstIcon, getCountBadge(icons.length, isRepeated ? REPETITION_BADGES : REMAINING_ACTIONS_BADGES)];
};

const NEGATIVE_ACTIONS: ActionIconName[] = ['RedCard', 'OwnGoal', 'PenaltyFault', 'ErrorLeadToGoal'];

// These functions return icons for a football player's actions in a game. The icons are shown in the corners of the
// player's picture.
export const getGoalIcons = (stats: FootballPlayerGameStatsRecord) =>
  limitToTwoIcons(getDecisiveActions(stats).filter((icon) => icon === 'Goal'));
export const getPositiveActionIcons = (stats: FootballPlayerGameStatsRecord, position?: string) =>
  limitToTwoIcons(
    getDecisiveActions(stats, position).filter((icon) => icon !== 'Goal' && !NEGATIVE_ACTIONS.includes(icon)),
  );
export const getNegativeActionIcons = (stats: FootballPlayerGameStatsRecord) => {
  const yellowCards = Array.from({ length: stats.YellowCard ?? 0 }, (): ActionIconName => 'YellowCard');
  const otherIcons = getDecisiveActions(stats).filter((icon) => NEGATIVE_ACTIONS.includes(icon));
  return limitToTwoIcons([...yellowCards, ...otherIcons], false);
};

type BarField = keyof ScoringTimelineBarRecord;
const MOMENTUM_ICONS: readonly [BarField, ActionIconName][] = [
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
/** Returns the icons that are shown at the end of a bar in the momentum chart. Each bar covers five minutes. */
export const getMomentumIcons = (bar: ScoringTimelineBarRecord) =>
  limitToTwoIcons(
    MOMENTUM_ICONS.flatMap(([field, icon]) => {
      const count = bar[field];
      return Array.from({ length: count === true ? 1 : Math.max(Number(count) || 0, 0) }, () => icon);
    }),
  );
