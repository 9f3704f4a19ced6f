import type { CardSpecialAttributes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { DurationsBeforeEnd, PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import type { PriceAlertsSortOrders, PriceAlertTypesLocal } from '@/constants/priceAlerts';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import type { Availability, PlayerLiteRecord, PlayerRecord } from './players';
import type { CurrencyValues } from './prices';

interface FixedPrice<Price> {
  priceType: 'custom';
  currency: Currencies;
  price: Price;
}
/** So many per cent below the floor price or the latest valuation. */
interface RelativePrice {
  priceType: 'floor' | 'last_avg';
  pricePct: number;
}
type PriceType = 'custom' | 'floor' | 'last_avg';
/** The prices that an alert waits for, each under its type. */
export type PriceConditions = Partial<Record<PriceType, FixedPrice<number> | RelativePrice>>;

/** The form in which an alert is made or changed. */
export interface CreatePriceAlertParamsRecord {
  type: PriceAlertTypes;
  scarcity: TradableUppercaseScarcities;
  /** Which cards it is limited to. Nothing chosen means all. */
  cardEditions: CardSpecialAttributes[];
  seasons: string[];
  /** At most one of each type. A fixed price stands here as it was typed. */
  priceFilters: (FixedPrice<string> | RelativePrice)[];
  /** Counts for offers. */
  acceptedCurrency: PurchaseOptions;
  /** Counts for auctions. */
  durationsBeforeEnd: DurationsBeforeEnd[];
}

/** What is sent to make or to change an alert. */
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

/** Which alerts the manager's list shows, and in which order. Nothing chosen means all. */
export interface PriceAlertsFiltersRecord {
  sport: Sports;
  type: PriceAlertTypesLocal;
  sortOrder: PriceAlertsSortOrders;
  scarcities: TradableUppercaseScarcities[];
  cardEditions: CardSpecialAttributes[];
  seasons: string[];
  /** By id. */
  competitionsEligible: string[];
  /** As the clubs' filter names them. */
  teams: string[];
  positions: string[];
  playingStatuses: string[];
}

export interface PriceAlertRecord {
  alertConfigId: string;
  /** The first is the alert's player. An alert on several, made elsewhere, is shown in no list. */
  playerIds: string[];
  listingType: PriceAlertTypes;
  /** Empty for an alert without a price. */
  priceFilters: PriceConditions;
  /** When an auction alert fires. */
  durationsBeforeEnd?: DurationsBeforeEnd[] | null;
  /** What cards the alert is limited to. */
  editions?: CardSpecialAttributes[] | null;
  seasons?: string[] | null;
  scarcity: TradableUppercaseScarcities;
  acceptedCurrency?: PurchaseOptions;
  /** What the conditions come to at present. */
  computedPrice?: CurrencyValues;
  /** Empty for an alert that never fired. */
  lastSent?: string | null;
  lastUpdated?: string;
}

/** A player as the answers with alerts send him. */
export interface PlayerOfAlertsRecord extends Omit<PlayerLiteRecord, 'slug'> {
  status?: Availability;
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

/** By scarcity and currency. */
export type AlertPrices = Partial<Record<TradableUppercaseScarcities, Partial<Record<Currencies, number>>>>;

/** What a player's cards cost at the least, or what they were worth at last. */
export interface FloorPricesRecord {
  playerId: string;
  scarcities: AlertPrices;
}
export type LastValuationsRecord = FloorPricesRecord;

/** What the API answers: alerts with the players that they watch. Players and their prices come by player id. */
export interface PriceAlertsAnswer {
  alertConfigs?: PriceAlertRecord[] | null;
  floorPrices?: Record<string, AlertPrices> | null;
  latestValuations?: Record<string, AlertPrices> | null;
  players?: Record<string, PlayerOfAlertsRecord> | null;
}

/** The same, with nothing left out and the players in a list. */
export interface PriceAlertsRecord {
  alertConfigs: PriceAlertRecord[];
  floorPrices: Record<string, AlertPrices>;
  latestValuations: Record<string, AlertPrices>;
  players: PlayerOfAlertsRecord[];
}
