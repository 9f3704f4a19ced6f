import type { FootballPlayerGameStatsRecord } from '@/store/games/records';
import { getGoalMarks } from '@/utils/actionMarks';
import { MarkPair } from './MarkPair';

export const GoalsIcons = ({ stats }: { stats?: FootballPlayerGameStatsRecord }) =>
  stats && <MarkPair corner="bottomRight" marks={getGoalMarks(stats)} />;
