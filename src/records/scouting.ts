import type { CardSeasonTypes } from '@/constants/cards';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import type { AutocompleteSearchTypes } from '@/constants/watchlists';
import type { PlayerRecord } from './players';

/** One player that a search by filters has found. */
export interface PlayerFinderResultRecord {
  player?: PlayerRecord;
  /** The manager has price alerts on him. */
  has_price_alerts?: boolean;
  /** He is in one of the manager's watchlists. */
  favorite?: boolean;
  /** A season split without a price is absent. */
  floorPrice?: Partial<Record<CardSeasonTypes, { Scarcity?: TradableUppercaseScarcities | '' }>>;
  /** Of football players alone; null without one. */
  nextGameLite?: { vexaloGwNumber: number; home: boolean; opponentCode: string; opponentLogo: string } | null;
}

/** A player or a club that the search has found while one types. */
export interface AutocompleteResultRecord {
  item_id: string;
  item_name: string;
  item_type?: AutocompleteSearchTypes;
  /** A player's picture, or a club's logo. */
  Picture?: string;
  /** Of players alone: the club. */
  TeamName?: string;
  TeamPictureUrl?: string;
  /** Absent for football. */
  sport?: Sports;
}

/** The finds, by type. */
export type AutocompleteAnswer = Partial<Record<AutocompleteSearchTypes, AutocompleteResultRecord[] | null>>;
