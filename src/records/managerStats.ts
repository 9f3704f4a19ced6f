import type { Currencies } from '@/constants/currencies';
import type { TradableUppercaseScarcities, UppercaseScarcities } from '@/constants/scarcities';

interface MoneyAmount {
  price: number;
  currency: Currencies;
}
/** Amount in the requested currency, and in the user's secondary currency if there is one. */
export interface StatsAmountRecord {
  primary?: MoneyAmount;
  secondary?: MoneyAmount;
}

export type CardCountsByScarcity = Partial<Record<UppercaseScarcities, number>>;
export type RewardCountsByTier = Partial<Record<'tier0' | 'tier1' | 'tier2' | 'tier3' | 'unknown', number>>;
export type GalleryValueByScarcity = Partial<Record<TradableUppercaseScarcities, StatsAmountRecord>>;

interface ManagerKeyStatsRecord {
  owned_cards?: { current?: CardCountsByScarcity | null; rewards?: number };
  total_purchases?: StatsAmountRecord;
  total_sales?: StatsAmountRecord;
  gallery_value?: StatsAmountRecord;
  gaming_yield?: { total?: StatsAmountRecord; nb_thresholds?: number; nb_podiums?: number };
}
interface ManagerAdvancedStatsRecord {
  /** Cards won as rewards. `kept` and `sold` count them by scarcity, and `tiers` counts all of them by tier. */
  total_rewards?: {
    kept?: CardCountsByScarcity | null;
    sold?: CardCountsByScarcity | null;
    tiers?: RewardCountsByTier;
  };
  gaming_yield?: {
    value_thresholds?: StatsAmountRecord;
    value_podiums?: StatsAmountRecord;
    /** Number of lineups rewarded for reaching 205 points, and for reaching 250 points. */
    threshold_details?: Partial<Record<'205' | '250', number>>;
  };
  spent_on_auctions?: StatsAmountRecord;
  spent_on_offers?: StatsAmountRecord;
  realized_profit_and_loss?: StatsAmountRecord;
  total_profit_and_loss?: StatsAmountRecord;
  gallery_valuation_per_scarcity?: GalleryValueByScarcity;
  multiple_on_investment?: number;
}

/** Size and value of a manager's gallery on a given day. */
interface RosterHistoryItemRecord {
  date: string;
  cards_owned: number;
  estimated_gallery_value: number;
}

type FinancialAmounts = Record<
  | 'estimated_gallery_value'
  | 'total_purchases'
  | 'total_sales'
  /** Money won with lineups, in the requested currency despite the name. */
  | 'total_eth_gains'
  | 'total_trading_exposure'
  /** Profit or loss on sold cards, despite the name. */
  | 'total_exposure'
  /** Profit or loss on all cards, despite the name. */
  | 'total_realized_profit_and_loss',
  number
>;
/** A manager's finances as of a given day. -1 means that an amount is unknown. */
export interface FinancialHistoryItemRecord extends FinancialAmounts {
  date: string;
  cards_owned: number;
  multiple_on_investment: number;
}

/** A manager's cards, rewards and finances. `roster_history` and `financial_history` start with the oldest day. */
export interface ManagerStatsRecord {
  key_stats?: ManagerKeyStatsRecord;
  advanced_stats?: ManagerAdvancedStatsRecord | null;
  roster_history?: { items?: RosterHistoryItemRecord[] };
  financial_history?: { items?: FinancialHistoryItemRecord[] };
}
