import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { getPositiveMarks } from '@/utils/actionMarks';
import { MarkPair } from './MarkPair';

export interface PositiveDecisiveActionsProps {
  stats?: FootballPlayerGameStatsRecord;
  position?: string;
}

/** All but goals. */
export const PositiveDecisiveActions = ({ stats, position }: PositiveDecisiveActionsProps) =>
  stats && <MarkPair corner="bottomLeft" marks={getPositiveMarks(stats, position)} />;
