import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { getNegativeMarks } from '@/utils/actionMarks';
import { MarkPair } from './MarkPair';

/** With yellow cards, which decide nothing yet. */
export const NegativeDecisiveActions = ({ stats }: { stats?: FootballPlayerGameStatsRecord }) =>
  stats && <MarkPair corner="topLeft" marks={getNegativeMarks(stats)} />;
