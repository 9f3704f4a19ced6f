import type { CardSpecialAttributes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { DurationsBeforeEnd, PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import type { PriceAlertsSortOrders, PriceAlertTypesLocal } from '@/constants/priceAlerts';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import type { PlayerAvailabilityRecord, PlayerLiteRecord, PlayerRecord } from './players';
import type { CurrencyValues } from './prices';

interface FixedPriceCondition<Price> {
  priceType: 'custom';
  currency: Currencies;
  price: Price;
}
/** Price relative to the floor price or the latest valuation. `pricePct` is the required discount in percent. */
interface RelativePriceCondition {
  priceType: 'floor' | 'last_avg';
  pricePct: number;
}
type PriceConditionType = 'custom' | 'floor' | 'last_avg';
/** An alert's price conditions, keyed by type. */
export type PriceConditions = Partial<Record<PriceConditionType, FixedPriceCondition<number> | RelativePriceCondition>>;

/** Form values for creating or editing a price alert. */
export interface CreatePriceAlertParamsRecord {
  type: PriceAlertTypes;
  scarcity: TradableUppercaseScarcities;
  /** Editions and seasons that the alert is limited to. Empty arrays mean all cards. */
  cardEditions: CardSpecialAttributes[];
  seasons: string[];
  /** Contains at most one condition of each type. Fixed prices are stored as text. */
  priceFilters: (FixedPriceCondition<string> | RelativePriceCondition)[];
  /** Only applies to offers. */
  acceptedCurrency: PurchaseOptions;
  /** When to send an auction alert, such as 5 minutes before the auction ends. */
  durationsBeforeEnd: DurationsBeforeEnd[];
}

/** Request body for creating or editing a price alert. */
export interface PriceAlertRequestRecord {
  playerIds: string[];
  listingType: PriceAlertTypes;
  priceFilters: PriceConditions;
  scarcity: TradableUppercaseScarcities;
  editions: CardSpecialAttributes[];
  seasons: string[];
  acceptedCurrency: PurchaseOptions;
  durationsBeforeEnd: DurationsBeforeEnd[];
  sendMobile: boolean;
  sendWeb: boolean;
}

/** Filters and sort order of the user's alerts. An empty array means no restriction. */
export interface PriceAlertsFiltersRecord {
  sport: Sports;
  type: PriceAlertTypesLocal;
  sortOrder: PriceAlertsSortOrders;
  scarcities: TradableUppercaseScarcities[];
  cardEditions: CardSpecialAttributes[];
  seasons: string[];
  /** Competition ids. */
  competitionsEligible: string[];
  /** Club slugs. */
  teams: string[];
  positions: string[];
  playingStatuses: string[];
}

export interface PriceAlertRecord {
  alertConfigId: string;
  /**
   * The first id identifies the alert's player. Alerts for several players can't be created in the app, and are only
   * shown among the alerts of the first player.
   */
  playerIds: string[];
  listingType: PriceAlertTypes;
  /** Empty for an alert without a price condition. */
  priceFilters: PriceConditions;
  /** When to send an auction alert, such as 5 minutes before the auction ends. */
  durationsBeforeEnd?: DurationsBeforeEnd[] | null;
  /** Editions and seasons that the alert is limited to. */
  editions?: CardSpecialAttributes[] | null;
  seasons?: string[] | null;
  scarcity: TradableUppercaseScarcities;
  acceptedCurrency?: PurchaseOptions;
  /** Price below which the alert is currently sent. */
  computedPrice?: CurrencyValues;
  /** Empty if the alert was never sent. */
  lastSent?: string | null;
  lastUpdated?: string;
}

/** Player data that is returned with price alerts. */
export interface PriceAlertPlayerRecord extends Omit<PlayerLiteRecord, 'slug'> {
  status?: PlayerAvailabilityRecord;
  playingStatus?: PlayerRecord['PlayingStatus'];
  team?: {
    teamId: string;
    displayName?: string;
    shortName?: string;
    pictureUrl?: string;
    league?: string;
    international?: boolean;
  };
}

/** Prices keyed by scarcity, then by currency. */
export type PricesByScarcity = Partial<Record<TradableUppercaseScarcities, Partial<Record<Currencies, number>>>>;

/** Floor prices or latest valuations of a player's cards. */
export interface FloorPricesRecord {
  playerId: string;
  scarcities: PricesByScarcity;
}
export type LastValuationsRecord = FloorPricesRecord;

/** Price alerts with their players, as returned by the API. Players and their prices are keyed by player id. */
export interface PriceAlertsResponse {
  alertConfigs?: PriceAlertRecord[] | null;
  floorPrices?: Record<string, PricesByScarcity> | null;
  latestValuations?: Record<string, PricesByScarcity> | null;
  players?: Record<string, PriceAlertPlayerRecord> | null;
}

/** A `PriceAlertsResponse` without missing fields, and with the players in an array. */
export interface NormalizedPriceAlerts {
  alertConfigs: PriceAlertRecord[];
  floorPrices: Record<string, PricesByScarcity>;
  latestValuations: Record<string, PricesByScarcity>;
  players: PriceAlertPlayerRecord[];
}
