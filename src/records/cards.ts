import type { CardTagTypes, LowercaseCardStatuses } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { UppercaseScarcities } from '@/constants/scarcities';
import type { PlayerLiteRecord, PlayerRecord } from './players';
import type {
  CurrencyValues,
  MarketPriceRecord,
  PastValuationRecord,
  PriceObject,
  TradingAverageRecord,
} from './prices';
import type { TeamRecord } from './teams';

/** A card as the API sends it. */
export interface CardRecord {
  TokenId: string;
  /** Only good for links to the outside game. */
  Slug?: string;
  PlayerId?: string;
  /** The club of its season. */
  TeamId?: string;
  Scarcity: UppercaseScarcities;
  Season?: string | number;
  SerialNumber?: number;
  /** One of `CardEditions`, or one that the app doesn't know; empty for an ordinary card. */
  CardEdition?: string;
  /** The player's own one counts where it is missing. */
  Position?: string;
  /** The multiplier of its player's score, mostly as text: "1.05". */
  Power?: string | number;
  /** Without the bonus for its scarcity. */
  PowerNoScarcityBonus?: string | number;
  /** What its power is made of. A card of a past season has "0" as `season`. */
  CardPower?: Partial<Record<'season' | 'xp' | 'scarcity' | 'collection', string | number>>;
  /** Its experience, as points and as the level that they reach. */
  Exp?: number;
  Level?: number;
  PictureUrl?: string;
  /** Its player's. */
  AvatarUrl?: string;
}

/** A card as instant buys send it. */
export interface LiteCardRecord {
  scarcity: UppercaseScarcities;
  season?: string | number;
  serialNumber?: number;
  position?: string;
  power?: string | number;
  pictureUrl?: string;
}

/** A card's power, as a multiplier, and what it is made of, as fractions: 0.05 is 5%. Instant buys write them as text. */
export interface PowerBreakdownRecord {
  Power?: number;
  /** Above 0 for a card of the running season. */
  Season?: number;
  Scarcity?: number;
  Xp?: number;
  Collection?: number;
}
export type CardPowerFiguresRecord = { [Part in Lowercase<keyof PowerBreakdownRecord>]?: string | number };

/** A manager who takes part in a deal. */
export interface DealerRecord {
  Nickname?: string;
  TeamName?: string;
  PictureUrl?: string;
  /** On the outside game. */
  VexaloAddress?: string;
}

/** A card with its player and his club, who can be missing. */
interface CardEntryRecord {
  card: CardRecord;
  player?: PlayerRecord;
  team?: Partial<TeamRecord>;
}

/** How a card changed hands once. */
export interface CardMoveRecord {
  /** The price, in ETH and in money, is missing for what was not bought. */
  move: { type: LowercaseCardStatuses; date?: string } & Partial<PriceObject>;
  manager_receiving?: DealerRecord;
}

export interface CardInfoRecord {
  info: CardEntryRecord & {
    powerBreakdown?: PowerBreakdownRecord | null;
    /** Each is above 0 for a card that has it. */
    collection_metadata?: Record<'firstSerialNumber' | 'shirtMatchingSerialNumber' | 'specialEdition', number>;
  };
  /** In the order in which they are shown. */
  moves?: CardMoveRecord[] | null;
}

export interface AuctionBidRecord {
  /** In ETH. */
  bid: { CreationDate: string; Price: number | string };
  manager?: DealerRecord;
  bid_price_fiat?: Partial<Record<'eur' | 'usd' | 'gbp', number>>;
}

export interface AuctionDetailsRecord {
  auction: {
    AuctionId?: string;
    /** Null while it runs. */
    EndingDate?: string | null;
    EndingAt?: string | null;
    EndingPrice?: number;
    CurrentPrice?: number;
  };
  card?: CardEntryRecord & {
    /** The average of the last sales of such cards. */
    rt?: TradingAverageRecord;
    /** Their floor price. */
    bmp?: MarketPriceRecord;
  };
  /** In ETH; 0 where no bid is possible. */
  next_bid?: number;
  bids?: AuctionBidRecord[] | null;
  /** For whoever buys it now. */
  adjustedPowerAfterBuy?: PowerBreakdownRecord | null;
  /** What the card was worth when the auction ended. */
  valuation_then?: PastValuationRecord;
}

export interface InstantBuyRecord {
  instantBuy: CurrencyValues & { endDate?: string };
  card?: LiteCardRecord;
  player?: PlayerLiteRecord;
  team?: { pictureUrl?: string };
  adjustedPowerAfterBuy?: CardPowerFiguresRecord | null;
}

/**
 * What one side of a deal gives, in one currency: the money alone, and everything by its worth on that day, by today's
 * average prices and by today's floor prices.
 */
export type SideValueRecord = Record<'eth' | 'valuation_history' | 'cards' | 'floor', number>;

export interface OfferDetailsRecord {
  offer: {
    OfferId?: string;
    /** A card on sale for everybody. Otherwise one manager proposes a trade to another. */
    PublicOffer?: boolean;
    EndingAt?: string | null;
    /** Nothing until the offer is accepted. */
    AcceptationDate?: string | null;
    /** The price, in ETH. */
    ReceiveAmountInWei?: number;
  };
  /** What the sender gives, and what he gets. */
  players_sent?: OfferedCardRecord[] | null;
  players_received?: OfferedCardRecord[] | null;
  manager_sending?: DealerRecord;
  manager_receiving?: DealerRecord;
  sent_value?: TransactionValuesRecord;
  received_value?: TransactionValuesRecord;
}
export type OfferedCardRecord = CardEntryRecord & { adjustedPowerAfterBuy?: PowerBreakdownRecord | null };
export type TransactionValuesRecord = Record<'value_eth' | 'value_eur' | 'value_gbp' | 'value_usd', SideValueRecord>;

/** What is known of a card that was opened. */
export interface CardPageRecord {
  id: string;
  /** Null until the first answer. */
  cardInfo: CardInfoRecord | null;
  cardInfoLoading: boolean;
}

/** What the owner of a card asks for it. */
export interface CardTagRecord {
  /** How far a dynamic price lies from the valuation, as "DYN_M5"; without any status there is no price. */
  status?: string;
  tagType: CardTagTypes;
  // Of a fixed price
  price?: number;
  currency?: Currencies;
}

/** A card of the signed-in manager. */
export interface OwnedCardRecord {
  card: CardRecord;
  cardTag?: CardTagRecord | null;
  /** It is in one of his lineups. */
  inVX5Use?: boolean;
  /** Its running sale offer. */
  offer?: { EndingAt: string; AmountReference: number; Currency: Currencies } | null;
}

export interface CardsOwnedRecord {
  playerId: string;
  cards: OwnedCardRecord[];
}
