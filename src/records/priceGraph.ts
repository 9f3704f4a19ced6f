import type { CardSeasonTypes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { RestrictedTransactionTypes, Transactions } from '@/constants/market';
import type { GraphTimeFrames } from '@/constants/playerPage';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { CardRecord } from './cards';

/** What a card was worth on a day. */
export interface ValuationPointRecord {
  /** The day, as text or in milliseconds. */
  x: string | number;
  y: number;
}

export interface ValuationHistory {
  split: CardSeasonTypes;
  data: ValuationPointRecord[];
}

/** A card that changed hands, or that nobody wanted at this price. */
interface PriceGraphTransactionRecord {
  /** When, in milliseconds. */
  x: number;
  /** In the currency that was asked for. */
  y: number;
  date: string;
  type: RestrictedTransactionTypes;
  /** The sign to write beside the price. */
  currency?: string;
  buyer?: string;
  buyerPictureUrl?: string;
  seller?: string;
  sellerPictureUrl?: string;
  card: Pick<CardRecord, 'PictureUrl' | 'Season' | 'SerialNumber' | 'Scarcity'>;
  /** It was of the season then in progress. */
  was_new_season?: boolean;
}

export interface PriceGraphSeriesRecord {
  id: Transactions;
  /** The graph never begins before it. */
  min_date?: string;
  data?: PriceGraphTransactionRecord[] | null;
}

export interface PriceGraphAnswer {
  /** 0 for none. */
  floor?: number;
  /** Of the seasons that were asked for together; below by their split. */
  history?: ValuationHistory;
  histories?: ValuationHistory[] | null;
  prices?: PriceGraphSeriesRecord[] | null;
}

/** The price history on a player page. */
export interface PriceGraphRecord {
  /** The key of the page's route. */
  id: string;
  playerId: string;
  /** For the title. */
  playerName: string;

  currency: Currencies;
  scarcity: TradableUppercaseScarcities;
  cardSeasonType: CardSeasonTypes;
  /** What is chosen in the filters. "all" is the mark of a whole list. */
  seasons: string[];
  positions: string[];

  /** Null when a date was picked by hand. */
  priceGraphTimeFrame: GraphTimeFrames | null;
  priceGraphStartDate: string;
  priceGraphEndDate: string;

  /** They always come, and are left out of the drawing. */
  priceGraphShowDirectOffers: boolean;
  /** They come only when they are asked for. */
  priceGraphShowExpiredListings: boolean;

  loading: boolean;
  /** The last prices that were asked for could not be had. */
  hasFailed: boolean;
  /** Which of the drawn transactions is chosen: -1 for the latest, nothing while they load. */
  priceGraphTooltipIndex?: number;
  floor: number;
  histories: ValuationHistory[];
  priceGraphData: PriceGraphSeriesRecord[];
}

/** A transaction as the graph draws it. */
export interface PriceGraphPointRecord {
  /** Where it lies in the shown time: 0 at the start, 1 at the end. */
  x: number;
  y: number;
  id: string;
  tooltipData: {
    category: Transactions;
    type: RestrictedTransactionTypes;
    price: number;
    date: string;
    currencySymbol: string;
    /** Empty where nobody is named. */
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
