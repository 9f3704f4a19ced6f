import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { getGoalMarks } from '@/utils/actionMarks';
import { MarkPair } from './MarkPair';

export const GoalsIcons = ({ stats }: { stats?: FootballPlayerGameStatsRecord }) =>
  stats && <MarkPair corner="bottomRight" marks={getGoalMarks(stats)} />;
