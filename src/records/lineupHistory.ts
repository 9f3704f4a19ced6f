import type { Currencies } from '@/constants/currencies';
import type { FootballPlayerGameStatsRecord } from './games';
import type { CardReward } from './rewards';

interface RewardPrice {
  /** A decimal number; "0" for nothing. */
  price: string;
  currency: Currencies;
}
/** Money that a lineup wins, in two currencies. */
export interface RewardMoneyRecord {
  primary: RewardPrice;
  secondary?: RewardPrice | null;
}

/** What the ranks of a competition have won so far, from the best one down. */
export interface PrizePoolRecord {
  cards?: PrizePoolCardRecord[] | null;
  /** How many are entered until now. */
  lineups?: number;
}
export interface PrizePoolCardRecord {
  min_rank: number;
  max_rank: number;
  /** What these ranks score on average; -1 where it is not known. */
  min_score: number;
  moneyReward?: RewardMoneyRecord | null;
  cardRewards?: CardReward[] | null;
}

/** What a lineup would have scored in a past gameweek. */
export interface LineupPerformanceRecord {
  totalScore: number;
  totalCost: number;
  /** The score that the competition asks for; none or 0 where it asks for none. */
  bountyThreshold?: number | null;
  /** By scarcity: the score that each tier asks for, the star tier first. */
  tierScoreThresholds?: Record<string, (number | null)[]> | null;
}
export interface HistoricalPerformanceEntryRecord extends LineupPerformanceRecord {
  gwNumber: number;
  /** It costs no more than the competition allows. */
  isValidForCap?: boolean;
  ranking: {
    rank: number;
    rewards: { money?: RewardMoneyRecord | null; cards?: CardReward[] | null; coins?: number };
  };
  /** By the slug of its card. Whoever had no game has an empty `GameId`. */
  lineup: Record<string, { stats: FootballPlayerGameStatsRecord; score: number; cost?: number } | undefined>;
}
export interface LineupHistoricalPerformanceRecord {
  /** The newest gameweek is the last one. */
  performance: HistoricalPerformanceEntryRecord[];
  /** There are gameweeks before these, or after them. */
  hasOlder?: boolean;
  hasNewer?: boolean;
}
