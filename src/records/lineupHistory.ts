import type { Currencies } from '@/constants/currencies';
import type { FootballPlayerGameStatsRecord } from './games';
import type { CardReward } from './rewards';

interface RewardAmount {
  /** Decimal number as a string. "0" if no money is won. */
  price: string;
  currency: Currencies;
}
/** Money reward. `secondary` contains the same amount in another currency. */
export interface RewardMoneyRecord {
  primary: RewardAmount;
  secondary?: RewardAmount | null;
}

/** Rewards in a competition by rank, best rank first. */
export interface PrizePoolRecord {
  cards?: PrizePoolCardRecord[] | null;
  /** Number of entered lineups. */
  lineups?: number;
}
export interface PrizePoolCardRecord {
  min_rank: number;
  max_rank: number;
  /** Average score at these ranks, despite the name. -1 if unknown. */
  min_score: number;
  moneyReward?: RewardMoneyRecord | null;
  cardRewards?: CardReward[] | null;
}

/** Result that a lineup would have had in a past gameweek. */
export interface LineupPerformanceRecord {
  totalScore: number;
  totalCost: number;
  /** Score that is rewarded regardless of rank. Missing or 0 if there is none. */
  bountyThreshold?: number | null;
  /** Required score for each reward tier, keyed by scarcity. The star tier comes first. */
  tierScoreThresholds?: Record<string, (number | null)[]> | null;
}
export interface HistoricalPerformanceEntryRecord extends LineupPerformanceRecord {
  gwNumber: number;
  /** Whether the cost of the lineup is within the competition's limit. */
  isValidForCap?: boolean;
  ranking: {
    rank: number;
    rewards: { money?: RewardMoneyRecord | null; cards?: CardReward[] | null; coins?: number };
  };
  /** Keyed by card slug. `stats.GameId` is empty if the player had no game. */
  lineup: Record<string, { stats: FootballPlayerGameStatsRecord; score: number; cost?: number } | undefined>;
}
export interface LineupHistoricalPerformanceRecord {
  /** In chronological order. */
  performance: HistoricalPerformanceEntryRecord[];
  /** Whether there are older gameweeks to load. `hasNewer` is for newer ones. */
  hasOlder?: boolean;
  hasNewer?: boolean;
}
