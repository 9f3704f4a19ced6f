import type { CardRecord } from './cards';

/** A tournament in which rewards were won. */
export interface RewardCompetitionRecord {
  displayName: string;
  /** Begins with the gameweek's id. */
  divisionId: string;
}

interface WonReward {
  /** Slug and nickname of the manager who won the reward. */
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
export interface CardWithPlayerRecord {
  card: Pick<CardRecord, 'TokenId' | 'PlayerId' | 'SerialNumber' | 'Scarcity' | 'Season' | 'Position'>;
  player: { DisplayName: string; Avatar: string };
  cardTeamLogoURL?: string;
}
export interface WonCardRecord extends WonReward, CardWithPlayerRecord {
  valuation: CardValuationRecord;
  /** 0 is the star tier. */
  tier: number;
}
export interface WonBoxRecord extends WonReward {
  /**
   * The won box. The inner `probabilisticBundle` is the box's name, which contains its scarcity and quality.
   * `probability` is a fraction.
   */
  probabilisticBundle: { id: string; probability: number; probabilisticBundle: string };
  probabilisticBundleCards?: (CardWithPlayerRecord & {
    cardValuation: CardValuationRecord;
    probabilisticBundleCard: { tier: number };
  })[];
  probabilisticBundleItems?: { sentProbabilisticBundle: string; quantity: number; itemName: string }[];
}

export interface GameweekRewardsResponse {
  rewards?: WonCardRecord[] | null;
  rewardsBoxes?: WonBoxRecord[] | null;
}
/** Number of rewards in the whole gameweek, by card scarcity or by box quality. */
export interface RewardCountsRecord {
  stats?: Record<string, number>;
}

interface GameweekRewardsBase {
  /** The gameweek's `Id`, not its `id`. */
  id: string;
  // `undefined` until fetched
  competitions?: RewardCompetitionRecord[];
  stats?: RewardCountsRecord;
  /**
   * Endpoint from which the list was fetched. The list is refetched if the selected tournament, order or filters
   * require another endpoint.
   */
  endpoint?: string;
  /** Number of rewards that managers had received in the gameweek when the list was requested. */
  sentCount?: number;
  /** When the list was requested, in milliseconds. */
  requestedAt?: number;
  /**
   * Update times of the watchlists used as filters when the list was requested. The list is refetched if they have
   * changed since.
   */
  watchlistsVersion?: string;
}
/** Consecutive cards in the list that were won by the same manager. */
export interface WinnerCardsRecord extends Pick<WonCardRecord, 'winnerSlug' | 'winner'> {
  cards: WonCardRecord[];
}
export interface GameweekCardRewardsRecord extends GameweekRewardsBase {
  cards?: WinnerCardsRecord[];
}
export interface GameweekBoxesRewardsRecord extends GameweekRewardsBase {
  rewardsBoxes?: WonBoxRecord[];
}
