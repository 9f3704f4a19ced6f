import type { FiatCurrencies } from '@/constants/currencies';
import type { FootballPlayerGameStatsRecord, GamesListItemRecord, PlayerInLists } from '@/store/games/records';
import type { GameweekTournamentRecord } from '@/store/gameweeks/records';
import type { Availability } from '@/store/players/records';
import type { CardReward } from '@/utils/cardRewards';
import type { BoxReward } from '@/utils/rewardBoxes';

/** The first page of a leaderboard. */
export interface LeaderboardPage {
  /** The tournament that is ranked. */
  tournament?: GameweekTournamentRecord;
}

export interface ManagerDetails {
  Slug: string;
  Nickname: string;
}

export interface FootballLineupCard {
  player: PlayerInLists;
  /** The position that the card holds in the lineup. */
  card: { Position: string };
  game?: { GameId?: string };
  /** The manager's lineups that hold the player. */
  allLineups?: unknown[];
}
export interface CoinsRewardRecord {
  /** From this score on. */
  score: number;
  reward: number;
}

/** A division of a football competition in a gameweek, as lineups and leaderboards name it. */
export interface FootballCompetitionRecord {
  DivisionId?: string;
  /** Empty where there are no divisions. */
  DivisionNumber?: string;
  DisplayName?: string;
  GameWeek?: string;
  GwNumber?: number;
  EndDate?: string | null;
  // Of all lineups in it: the cards that still play, play now and have played.
  CardsLeft?: number;
  CardsLive?: number;
  CardsPlayed?: number;
  CoinsRewards?: CoinsRewardRecord[];
  /** What the rewards are given for: "top_and_score", "top" or "ranking". */
  RewardType?: string;
  /** The last places with a reward of either kind. */
  PlaceThreshold1?: number | null;
  PlaceThreshold2?: number | null;
}

export interface FootballLineup {
  lineup: { LineupId: string; VexaloUserSlug?: string; Score?: number | string };
  competition?: FootballCompetitionRecord;
  players?: { rare_players?: FootballLineupCard[]; common_players?: FootballLineupCard[] };
}

/** A lineup as it is kept. */
export interface FootballLineupRecord extends FootballLineup {
  gameweekNumber: number;
  managerSlug: string;
}

/** A step of the rewards that a lineup can reach. */
export interface NextRewardLevelRecord {
  /** The lineup's score, less the one that the step asks for. */
  gap: number;
  reward: {
    /** The last rank that has it. */
    rank: number;
    /** One entry for each box. */
    probabilisticBundles?: unknown[] | null;
  };
  reward_cards?: CardReward[] | null;
  eth: number;
  fiat?: Partial<Record<FiatCurrencies, number>> | null;
}

/** Who leaves a division at the end of a gameweek; without promotion or relegation its score is missing or 0. */
export interface DivisionChangeRecord {
  last_rank_promoted?: number;
  last_rank_promoted_score?: number;
  first_rank_relegated?: number;
  first_rank_relegated_score?: number;
}

/** What a manager's football lineups of a gameweek have in common. */
export interface FootballLineupsResultsRecord {
  gameweekNumber: number;
  managerSlug: string;
  /** By lineup, from the first step on. */
  rewards_overview?: Record<string, NextRewardLevelRecord[] | undefined>;
  /** By division. */
  divisions_change_map?: Record<string, DivisionChangeRecord | undefined>;
}

export interface FootballLineupsAnswer extends Omit<FootballLineupsResultsRecord, 'gameweekNumber' | 'managerSlug'> {
  lineups?: FootballLineup[];
  /** By player id. */
  stats?: Record<string, FootballPlayerGameStatsRecord>;
  /** By player id. */
  playerStatuses?: Record<string, Availability>;
  /** What each team plays, by the id of the club or national team. */
  games?: Record<string, GamesListItemRecord>;
}

/** What the managers of a watchlist have done in a tournament. */
export interface ManagerTournamentResultsRecord extends Omit<FootballLineupsAnswer, 'lineups'> {
  managers?: { lineup?: FootballLineup | null }[];
}

/** What a lineup has won, or wins as things stand. */
export interface LineupRewardRecord {
  cards: CardReward[];
  eth: number;
  /** The same money. */
  fiat: Record<FiatCurrencies, number>;
  hasReward: boolean;
  /** Absent where the server says nothing of a reward. */
  boxRewards?: BoxReward[];
}

/** A basketball or baseball lineup. */
export interface USSportsLineupRecord {
  lineup: { lineupId: string; score?: number };
  /** The steps of the rewards that it can reach: a score, the last rank that has the reward, and the reward. */
  rewardOverview?: { toScore: number; to: number; eth: number; tier: number; scarcity?: string | null }[];
}
