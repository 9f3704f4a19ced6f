import type { CardSpecialAttributes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { DurationsBeforeEnd, PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { Availability, PlayerLiteRecord, PlayerRecord } from '@/store/players/records';
import type { CurrencyValues } from '@/utils/priceRecords';

/** A price that an alert waits for, by its kind: a fixed one, or so many per cent below the floor or the valuation. */
export interface PriceConditions {
  custom?: { priceType: 'custom'; currency: Currencies; price: number };
  floor?: { priceType: 'floor'; pricePct: number };
  last_avg?: { priceType: 'last_avg'; pricePct: number };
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
  shortName?: string;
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
