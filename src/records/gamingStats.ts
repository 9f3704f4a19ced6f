import type { OwnCardRecord } from './gallery';
import type { Availability } from './players';
import type { CurrencyValues, TradingAverageRecord } from './prices';

/** A card that the manager has won with a lineup. */
export interface GamingRewardCardRecord extends TradingAverageRecord {
  card: OwnCardRecord & { /** What it was sold for, in ETH. */ LastPrice?: number };
  player_name?: string;
  player_status?: Availability | null;
  competition_name?: string;
  gameweek?: { GwNumber: number };
  /** As the outside game counts it. */
  vexalo_gw_number?: number;
  lineup?: { Rank: number; /** With decimals. */ Score?: number | string };
  /** It may be left out where it is 0. */
  tier?: number;
  /** Its place among the rewards, in per cent. */
  pool_position?: number | null;
  total_lineups_for_division: number;
  // Of such cards
  floor_price: number;
  floor_price_eur: number;
  floor_price_gbp: number;
  floor_price_usd: number;
}

export const REWARD_SCARCITIES = ['limited', 'rare', 'super_rare', 'unique'] as const;
export type RewardScarcity = (typeof REWARD_SCARCITIES)[number];

/** What a manager has won in a gameweek. Its cards' worth is that of today, and that of the day when they were won. */
export type RewardsGraphEntryRecord = {
  gameweek: { GwNumber: number; EndDate: string };
  /** In cash. */
  total_details?: CurrencyValues;
} & Partial<Record<`value_${RewardScarcity}_${'now' | 'then'}_details`, CurrencyValues>> &
  Partial<Record<`count_${RewardScarcity | 'custom_series'}_won`, number>>;

/** What a manager's football lineups have won, ever since. */
export interface GamingStatsRecord {
  total_rewards: number;
  /** Of these the cards that he still has. */
  total_rewards_kept?: number;
  limited_earned?: number;
  rare_earned?: number;
  super_rare_earned?: number;
  unique_earned?: number;
  custom_series_earned?: number;
  // What they are worth today
  total_rewards_valuation_details?: CurrencyValues;
  total_rewards_kept_valuation_details?: CurrencyValues;
  /** In cash. */
  total_earnings_details?: CurrencyValues;
  total_lineups?: number;
  total_winning_lineups?: number;
  cards?: GamingRewardCardRecord[] | null;
  /** By gameweek. */
  rewards_graph?: Record<string, RewardsGraphEntryRecord> | null;
}
