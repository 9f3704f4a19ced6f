import type { UppercaseScarcities } from '@/constants/scarcities';

/** A card as the API sends it. */
export interface CardRecord {
  TokenId: string;
  PlayerId?: string;
  Scarcity: UppercaseScarcities;
  Season?: string | number;
  SerialNumber?: number;
  /** One of `CardEditions`, or one that the app doesn't know; empty for an ordinary card. */
  CardEdition?: string;
  Position?: string;
  /** The multiplier of its player's score, mostly as text: "1.05". */
  Power?: string | number;
  /** What its power is made of. A card of a past season has "0" as `season`. */
  CardPower?: { season?: string };
  PictureUrl?: string;
}
