import { FootballPositions } from '@/constants/positions';
import type { FootballPlayerGameStatsRecord } from '@/records/games';

type StatName = keyof FootballPlayerGameStatsRecord;

/** Icon names of the decisive actions, each with the stats that count the action. Positive actions come first. */
const DECISIVE_ACTIONS = [
  ['Assist', 'AdjustedGoalAssist'],
  ['Goal', 'Goals'],
  ['PenaltyWon', 'AssistPenaltyWon'],
  ['SaveOnTheLine', 'ClearanceOffLine', 'LastManTackle'],
  ['PenaltySave', 'PenaltySaves', 'PenaltySave'],
  ['CleanSheet', 'CleanSheet'],
  ['RedCard', 'RedCard'],
  ['OwnGoal', 'OwnGoals'],
  ['PenaltyFault', 'PenaltyConceded'],
  ['ErrorLeadToGoal', 'ErrorLeadToGoal'],
] as const satisfies (readonly [string, StatName, StatName?])[];
/** A decisive action, identified by the name of its icon. */
export type DecisiveAction = (typeof DECISIVE_ACTIONS)[number][0];

/**
 * Returns one icon name per decisive action of a football player in a game. Only goalkeepers get one for a clean sheet.
 */
export const getDecisiveActions = (stats: FootballPlayerGameStatsRecord, position?: string): DecisiveAction[] =>
  DECISIVE_ACTIONS.flatMap(([icon, ...statNames]) => {
    if (icon === 'CleanSheet' && position !== FootballPositions.Goalkeeper) return [];
    const actionCount = statNames.reduce((total, statName) => total + (stats[statName] || 0), 0);
    return Array.from({ length: Math.max(actionCount, 0) }, () => icon);
  });
