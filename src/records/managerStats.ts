import type { Currencies } from '@/constants/currencies';
import type { TradableUppercaseScarcities, UppercaseScarcities } from '@/constants/scarcities';

interface Amount {
  price: number;
  currency: Currencies;
}
/** In the currency that was asked for, and in the manager's second one if he has any. */
export interface StatsAmountRecord {
  primary?: Amount;
  secondary?: Amount;
}

export type CountsByScarcity = Partial<Record<UppercaseScarcities, number>>;
export type RewardTierCounts = Partial<Record<'tier0' | 'tier1' | 'tier2' | 'tier3' | 'unknown', number>>;
export type ValuesByScarcity = Partial<Record<TradableUppercaseScarcities, StatsAmountRecord>>;

interface ManagerKeyStatsRecord {
  owned_cards?: { current?: CountsByScarcity | null; rewards?: number };
  total_purchases?: StatsAmountRecord;
  total_sales?: StatsAmountRecord;
  gallery_value?: StatsAmountRecord;
  gaming_yield?: { total?: StatsAmountRecord; nb_thresholds?: number; nb_podiums?: number };
}
interface ManagerAdvancedStatsRecord {
  /** Of the cards that he has won: those that he still has, and those that he has sold. */
  total_rewards?: { kept?: CountsByScarcity | null; sold?: CountsByScarcity | null; tiers?: RewardTierCounts };
  gaming_yield?: {
    value_thresholds?: StatsAmountRecord;
    value_podiums?: StatsAmountRecord;
    /** How often a lineup has reached 205 and 250 points. */
    threshold_details?: Partial<Record<'205' | '250', number>>;
  };
  spent_on_auctions?: StatsAmountRecord;
  spent_on_offers?: StatsAmountRecord;
  realized_profit_and_loss?: StatsAmountRecord;
  total_profit_and_loss?: StatsAmountRecord;
  gallery_valuation_per_scarcity?: ValuesByScarcity;
  multiple_on_investment?: number;
}

/** What a manager had on a day. */
interface RosterSizeRecord {
  date: string;
  cards_owned: number;
  estimated_gallery_value: number;
}

type DayAmounts = Record<
  | 'estimated_gallery_value'
  | 'total_purchases'
  | 'total_sales'
  /** Won with lineups, whatever the currency. */
  | 'total_eth_gains'
  | 'total_trading_exposure'
  /** The profit or loss from cards that were sold. */
  | 'total_exposure'
  /** That of all cards, in spite of its name. */
  | 'total_realized_profit_and_loss',
  number
>;
/** How a manager stood on a day, in the sport that was asked for. -1 is no amount. */
export interface FinancialHistoryItemRecord extends DayAmounts {
  date: string;
  cards_owned: number;
  multiple_on_investment: number;
}

/** A manager's money. The histories begin with the oldest day. */
export interface ManagerStatsRecord {
  key_stats?: ManagerKeyStatsRecord;
  advanced_stats?: ManagerAdvancedStatsRecord | null;
  roster_history?: { items?: RosterSizeRecord[] };
  financial_history?: { items?: FinancialHistoryItemRecord[] };
}
