import type { AcquiredCardRecord } from './gallery';
import type { PlayerAvailabilityRecord } from './players';
import type { CurrencyValues, TradingAverageRecord } from './prices';

/** A card that a manager won with a lineup. */
export interface GamingRewardCardRecord extends TradingAverageRecord {
  card: AcquiredCardRecord & { /** Price of the card's last sale, in ETH. */ LastPrice?: number };
  player_name?: string;
  player_status?: PlayerAvailabilityRecord | null;
  competition_name?: string;
  gameweek?: { GwNumber: number };
  /** Gameweek number on Vexalo. Missing for older gameweeks. */
  vexalo_gw_number?: number;
  lineup?: { Rank: number; /** A decimal number, possibly as a string. */ Score?: number | string };
  /** May be missing if the tier is 0. */
  tier?: number;
  /**
   * Position in the reward pool, in percent. `undefined` if unknown. If the position is 0, the response omits the
   * field.
   */
  pool_position?: number | null;
  total_lineups_for_division: number;
  // Floor price of comparable cards
  floor_price: number;
  floor_price_eur: number;
  floor_price_gbp: number;
  floor_price_usd: number;
}

export const REWARD_SCARCITIES = ['limited', 'rare', 'super_rare', 'unique'] as const;
export type RewardScarcity = (typeof REWARD_SCARCITIES)[number];

/**
 * Rewards that a manager won in a gameweek. `count` fields contain the number of cards, and `value` fields contain
 * their value today (`now`) or on the day they were won (`then`).
 */
export type RewardsGraphEntryRecord = {
  gameweek: { GwNumber: number; EndDate: string };
  /** Money won, excluding the value of cards. */
  total_details?: CurrencyValues;
} & Partial<Record<`value_${RewardScarcity}_${'now' | 'then'}_details`, CurrencyValues>> &
  Partial<Record<`count_${RewardScarcity | 'custom_series'}_won`, number>>;

/** All-time rewards of a manager's football lineups. */
export interface GamingStatsRecord {
  total_rewards: number;
  /** Number of reward cards that the manager still owns. */
  total_rewards_kept?: number;
  limited_earned?: number;
  rare_earned?: number;
  super_rare_earned?: number;
  unique_earned?: number;
  custom_series_earned?: number;
  // Current value of all reward cards, and of the reward cards that the manager still owns
  total_rewards_valuation_details?: CurrencyValues;
  total_rewards_kept_valuation_details?: CurrencyValues;
  /** Money won, excluding the value of cards. */
  total_earnings_details?: CurrencyValues;
  total_lineups?: number;
  total_winning_lineups?: number;
  cards?: GamingRewardCardRecord[] | null;
  /** By gameweek number. */
  rewards_graph?: Record<string, RewardsGraphEntryRecord> | null;
}
