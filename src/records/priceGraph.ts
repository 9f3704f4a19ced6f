import type { CardSeasonTypes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { RestrictedTransactionTypes, Transactions } from '@/constants/market';
import type { GraphTimeFrames } from '@/constants/playerPage';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { CardRecord } from './cards';

/** Valuation of a player's cards on a given day. */
export interface ValuationPointRecord {
  /** Date as an ISO string or in milliseconds. */
  x: string | number;
  y: number;
}

export interface ValuationHistory {
  split: CardSeasonTypes;
  data: ValuationPointRecord[];
}

/** A card sale or an expired listing. */
interface PriceGraphTransactionRecord {
  /** Date in milliseconds. */
  x: number;
  /** Price in the requested currency. */
  y: number;
  date: string;
  type: RestrictedTransactionTypes;
  /** Currency symbol. */
  currency?: string;
  buyer?: string;
  buyerPictureUrl?: string;
  seller?: string;
  sellerPictureUrl?: string;
  card: Pick<CardRecord, 'PictureUrl' | 'Season' | 'SerialNumber' | 'Scarcity'>;
  /** Whether the card was from the current season when it was sold or listed. */
  was_new_season?: boolean;
}

export interface PriceGraphSeriesRecord {
  id: Transactions;
  /** Date of the earliest available data. The graph doesn't start before it. */
  min_date?: string;
  data?: PriceGraphTransactionRecord[] | null;
}

export interface PriceGraphResponse {
  /** Floor price in the requested currency. 0 if there is none. */
  floor?: number;
  /**
   * Valuations for the requested season type. `histories` contains separate valuations for in-season and classic cards.
   */
  history?: ValuationHistory;
  histories?: ValuationHistory[] | null;
  prices?: PriceGraphSeriesRecord[] | null;
}

/** The price graph of a player page, with its filters and data. */
export interface PriceGraphRecord {
  /** Key of the page's navigation route. */
  id: string;
  playerId: string;
  /** Shown in the title. */
  playerName: string;

  currency: Currencies;
  scarcity: TradableUppercaseScarcities;
  cardSeasonType: CardSeasonTypes;
  /** Selected filter options. If the user selects all options at once, "all" is included. */
  seasons: string[];
  positions: string[];

  /** `null` if the user has picked the dates manually. */
  priceGraphTimeFrame: GraphTimeFrames | null;
  priceGraphStartDate: string;
  priceGraphEndDate: string;

  /** If false, the graph hides direct offers, although they are still fetched. */
  priceGraphShowDirectOffers: boolean;
  /** Expired listings are only fetched if this is true. */
  priceGraphShowExpiredListings: boolean;

  loading: boolean;
  /** Whether the prices failed to load. */
  hasFailed: boolean;
  /**
   * Index of the selected transaction on the graph. -1 selects the latest one. `undefined` until the prices are loaded.
   */
  priceGraphTooltipIndex?: number;
  floor: number;
  histories: ValuationHistory[];
  priceGraphData: PriceGraphSeriesRecord[];
}

/** A transaction's point on the graph. */
export interface PriceGraphPointRecord {
  /** Position in the displayed period, from 0 at the start to 1 at the end. */
  x: number;
  y: number;
  id: string;
  tooltipData: {
    /** The transaction's series, such as expired listings or the user's own sales. */
    category: Transactions;
    /** How the card was offered, even if nobody bought it. */
    type: RestrictedTransactionTypes;
    price: number;
    date: string;
    currencySymbol: string;
    /** Empty if there is no buyer. */
    buyerName: string;
    buyerPictureUrl?: string;
    sellerName: string;
    sellerPictureUrl?: string;
    cardPictureUrl?: string;
    cardSerialNumber?: number;
    scarcity: CardRecord['Scarcity'];
    was_new_season?: boolean;
  };
}
