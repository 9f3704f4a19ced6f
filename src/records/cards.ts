import type { CardTagTypes, LowercaseCardStatuses } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { UppercaseScarcities } from '@/constants/scarcities';
import type { PlayerLiteRecord, PlayerRecord } from './players';
import type {
  CurrencyValues,
  MarketPriceRecord,
  PastValuationRecord,
  MultiCurrencyPrice,
  TradingAverageRecord,
} from './prices';
import type { TeamRecord } from './teams';

/** A card as the API sends it. */
export interface CardRecord {
  TokenId: string;
  /** The card's slug on Vexalo. */
  Slug?: string;
  PlayerId?: string;
  /** The player's club in the card's season. */
  TeamId?: string;
  Scarcity: UppercaseScarcities;
  Season?: string | number;
  SerialNumber?: number;
  /** One of `CardEditions` or an edition that the app doesn't know. Regular cards have "classic" or none. */
  CardEdition?: string;
  /** Position on the card. If missing, the player's position applies. */
  Position?: string;
  /** Multiplier for the player's score, usually as a string such as "1.05". */
  Power?: string | number;
  /** `Power` without the scarcity bonus. */
  PowerNoScarcityBonus?: string | number;
  /** Bonuses that make up the card's power. `season` is "0" for cards of past seasons. */
  CardPower?: Partial<Record<'season' | 'xp' | 'scarcity' | 'collection', string | number>>;
  /** Experience points. `Level` is the level that the card has reached with them. */
  Exp?: number;
  Level?: number;
  PictureUrl?: string;
  /** Picture of the player. */
  AvatarUrl?: string;
}

/** A card in instant buy responses. */
export interface LiteCardRecord {
  scarcity: UppercaseScarcities;
  season?: string | number;
  serialNumber?: number;
  position?: string;
  power?: string | number;
  pictureUrl?: string;
}

/**
 * A card's power as a multiplier, and the bonuses that it consists of. Bonuses are fractions, such as 0.05 for 5%.
 * Instant buys have a `CardPowerFiguresRecord` instead.
 */
export interface PowerBreakdownRecord {
  Power?: number;
  /** Greater than 0 for cards of the current season. */
  Season?: number;
  Scarcity?: number;
  Xp?: number;
  Collection?: number;
}
export type CardPowerFiguresRecord = { [Field in Lowercase<keyof PowerBreakdownRecord>]?: string | number };

/** A manager who buys, sells or bids on a card. */
export interface TraderRecord {
  Nickname?: string;
  TeamName?: string;
  PictureUrl?: string;
  VexaloAddress?: string;
}

/** A card with its player and the player's club. */
interface CardWithPlayerAndTeam {
  card: CardRecord;
  player?: PlayerRecord;
  team?: Partial<TeamRecord>;
}

/** An entry in a card's ownership history. */
export interface CardMoveRecord {
  /** The prices are 0 or missing if the card wasn't bought. */
  move: { type: LowercaseCardStatuses; date?: string } & Partial<MultiCurrencyPrice>;
  manager_receiving?: TraderRecord;
}

export interface CardInfoRecord {
  info: CardWithPlayerAndTeam & {
    powerBreakdown?: PowerBreakdownRecord | null;
    /** A value greater than 0 means that the card has this attribute. */
    collection_metadata?: Record<'firstSerialNumber' | 'shirtMatchingSerialNumber' | 'specialEdition', number>;
  };
  /** Newest first. */
  moves?: CardMoveRecord[] | null;
}

export interface AuctionBidRecord {
  /** `Price` is in ETH. */
  bid: { CreationDate: string; Price: number | string };
  manager?: TraderRecord;
  bid_price_fiat?: Partial<Record<'eur' | 'usd' | 'gbp', number>>;
}

export interface AuctionDetailsRecord {
  auction: {
    AuctionId?: string;
    /** When the auction ended. `null` while it is running. */
    EndingDate?: string | null;
    EndingAt?: string | null;
    EndingPrice?: number;
    CurrentPrice?: number;
  };
  card?: CardWithPlayerAndTeam & {
    /** Average price of recent sales of comparable cards. */
    rt?: TradingAverageRecord;
    /** Floor price of comparable cards. */
    bmp?: MarketPriceRecord;
  };
  /** Minimum amount of the next bid, in ETH. 0 if no bid is possible. */
  next_bid?: number;
  bids?: AuctionBidRecord[] | null;
  /** Power that the card would have if a manager bought it now. */
  adjustedPowerAfterBuy?: PowerBreakdownRecord | null;
  /** The card's value when the auction ended. */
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
 * Value of everything that one side of a transaction gives, in one currency. `eth` only includes money. The other
 * fields also include cards, valued on the day of the transaction (`valuation_history`), at today's average prices
 * (`cards`) or at today's floor prices (`floor`).
 */
export type TransactionSideValueRecord = Record<'eth' | 'valuation_history' | 'cards' | 'floor', number>;

export interface OfferDetailsRecord {
  offer: {
    OfferId?: string;
    /** `true` if any manager can buy the card, `false` if the offer is made to a single manager. */
    PublicOffer?: boolean;
    EndingAt?: string | null;
    /** `null` until the offer is accepted. */
    AcceptationDate?: string | null;
    /** Price in ETH, despite the name. */
    ReceiveAmountInWei?: number;
  };
  /** Cards that the sender of the offer gives, and cards that they get in return. */
  players_sent?: OfferedCardRecord[] | null;
  players_received?: OfferedCardRecord[] | null;
  manager_sending?: TraderRecord;
  manager_receiving?: TraderRecord;
  sent_value?: TransactionValuesRecord;
  received_value?: TransactionValuesRecord;
}
export type OfferedCardRecord = CardWithPlayerAndTeam & { adjustedPowerAfterBuy?: PowerBreakdownRecord | null };
export type TransactionValuesRecord = Record<
  'value_eth' | 'value_eur' | 'value_gbp' | 'value_usd',
  TransactionSideValueRecord
>;

/** Details and loading state of a card that the user has opened. */
export interface CardPageRecord {
  id: string;
  /** `null` until the first response. */
  cardInfo: CardInfoRecord | null;
  cardInfoLoading: boolean;
}

/** Tag with which a card's owner sets a price or marks the card as not for sale. */
export interface CardTagRecord {
  /** For a dynamic price, its offset from the market price, such as "DYN_M5" for -5%. If missing, no price is set. */
  status?: string;
  tagType: CardTagTypes;
  // Only for fixed prices
  price?: number;
  currency?: Currencies;
}

/** A card that the user owns. */
export interface OwnedCardRecord {
  card: CardRecord;
  cardTag?: CardTagRecord | null;
  /** Whether the card is in one of the user's current lineups. */
  inVX5Use?: boolean;
  /** The user's active offer to sell the card. */
  offer?: { EndingAt: string; AmountReference: number; Currency: Currencies } | null;
}

export interface CardsOwnedRecord {
  playerId: string;
  cards: OwnedCardRecord[];
}
