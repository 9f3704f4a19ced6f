import type { CardRecord } from './cards';

/** A tournament in which something was won. */
export interface RewardCompetitionRecord {
  displayName: string;
  /** With the gameweek's id in front. */
  divisionId: string;
}

interface Won {
  /** The manager's slug, and his name. */
  winnerSlug: string;
  winner: string;
  lineup: { Rank: number };
}
export interface CardValuationRecord {
  /** In ETH. */
  Valuation: number;
  Eur: number;
  Usd: number;
  Gbp: number;
}
export interface CardOfPlayerRecord {
  card: Pick<CardRecord, 'TokenId' | 'PlayerId' | 'SerialNumber' | 'Scarcity' | 'Season' | 'Position'>;
  player: { DisplayName: string; Avatar: string };
  cardTeamLogoURL?: string;
}
export interface WonCardRecord extends Won, CardOfPlayerRecord {
  valuation: CardValuationRecord;
  /** 0 is the star tier. */
  tier: number;
}
export interface WonBoxRecord extends Won {
  /** What it is called tells its scarcity and quality; the probability is a fraction. */
  probabilisticBundle: { id: string; probability: number; probabilisticBundle: string };
  probabilisticBundleCards?: (CardOfPlayerRecord & {
    cardValuation: CardValuationRecord;
    probabilisticBundleCard: { tier: number };
  })[];
  probabilisticBundleItems?: { sentProbabilisticBundle: string; quantity: number; itemName: string }[];
}

export interface GameweekRewardsAnswer {
  rewards?: WonCardRecord[] | null;
  rewardsBoxes?: WonBoxRecord[] | null;
}
/** Counts the whole gameweek's, by scarcity or by the quality of boxes. */
export interface RewardStatisticsRecord {
  stats?: Record<string, number>;
}

interface GameweekRewards {
  /** The gameweek's own id. */
  id: string;
  // Each is missing until it was asked for.
  competitions?: RewardCompetitionRecord[];
  stats?: RewardStatisticsRecord;
  /** What the list answers: with another tournament, order or filter it is no longer the right one. */
  question?: string;
  /** How many rewards the gameweek had sent when the list was asked for. */
  sent?: number;
  /** When that was, in milliseconds. */
  askedAt?: number;
  /** When the watchlists that filter the list had changed last, as was known by then. */
  watched?: string;
}
/** Cards that follow one another in the list and have one winner. */
export interface WinnerCardsRecord extends Pick<WonCardRecord, 'winnerSlug' | 'winner'> {
  cards: WonCardRecord[];
}
export interface GameweekCardRewardsRecord extends GameweekRewards {
  cards?: WinnerCardsRecord[];
}
export interface GameweekBoxesRewardsRecord extends GameweekRewards {
  rewardsBoxes?: WonBoxRecord[];
}
