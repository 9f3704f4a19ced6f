import type { FootballPlayerGameStatsRecord } from '@/store/games/records';
import { getNegativeMarks } from '@/utils/actionMarks';
import { MarkPair } from './MarkPair';

/** With yellow cards, which decide nothing yet. */
export const NegativeDecisiveActions = ({ stats }: { stats?: FootballPlayerGameStatsRecord }) =>
  stats && <MarkPair marks={getNegativeMarks(stats)} />;
