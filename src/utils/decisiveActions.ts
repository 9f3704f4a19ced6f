import { FootballPositions } from '@/constants/positions';
import type { FootballPlayerGameStatsRecord } from '@/records/games';

type Count = keyof FootballPlayerGameStatsRecord;

/** The good ones first. Some are counted in two places. */
const ACTIONS = [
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
] as const satisfies (readonly [string, Count, Count?])[];
/** The name of its icon. */
export type DecisiveAction = (typeof ACTIONS)[number][0];

/** An icon for each decisive action of a football player in a game. Only goalkeepers are praised for a clean sheet. */
export const getDecisiveActions = (stats: FootballPlayerGameStatsRecord, position?: string): DecisiveAction[] =>
  ACTIONS.flatMap(([icon, ...counts]) => {
    if (icon === 'CleanSheet' && position !== FootballPositions.Goalkeeper) return [];
    const sum = counts.reduce((total, count) => total + (stats[count] || 0), 0);
    return Array.from({ length: Math.max(sum, 0) }, () => icon);
  });
