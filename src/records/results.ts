import type { FiatCurrencies } from '@/constants/currencies';
import type { RewardLevel } from '@/constants/rewards';
import type { UppercaseScarcities } from '@/constants/scarcities';
import type { BaseballStatsRecord } from './baseballGames';
import type { BasketballStatsRecord } from './basketballGames';
import type { CardRecord } from './cards';
import type {
  FootballPlayerGameStatsRecord,
  GameRow,
  GamesListItemRecord,
  PlayerLineupRecord,
  ListedPlayer,
} from './games';
import type { FootballCompetitionRecord } from './gameweeks';
import type { PlayerAvailabilityRecord, PlayerRecord } from './players';
import type { CardReward, BoxReward, BoxRewardCounts } from './rewards';
import type { TeamRecord } from './teams';

export interface ManagerIdentity {
  Slug: string;
  Nickname: string;
}

export interface FootballLineupCard {
  player: ListedPlayer;
  /** The player's score is calculated for the card's `Position`. */
  card: Partial<CardRecord> & { Position: string };
  team?: TeamRecord;
  /** `GameId` is empty if the player has no game. */
  game?: { GameId?: string };
  lineup_player?: { Power: string; IsCaptain: boolean };
  /** The manager's lineups that include the player. */
  allLineups?: PlayerLineupRecord[];
}
export interface FootballLineup {
  /** Default for cards without their own `allLineups`. */
  allLineups?: PlayerLineupRecord[];
  lineup: {
    LineupId: string;
    VexaloUserSlug?: string;
    // The server sends some numbers as strings.
    Score?: number | string;
    /** Highest score that the lineup can still reach. */
    MaxScore?: number | string;
    LivePower?: number | string;
    /** Combined multiplier of the cards that haven't played yet. */
    PowerLeft?: number | string;
    ProjectedScore?: number;
    /** Rank in the division, starting at 1. */
    Rank?: number;
    MaxRank?: number;
    MinRank?: number;
    ProjectedRank?: number;
    /** Determines the color of the rank, instead of `Rank`, if the division's `RewardType` is "top". */
    Top?: number;
    CardsLive?: number;
    CardsLeft?: number;
  };
  competition?: FootballCompetitionRecord;
  players?: { rare_players?: FootballLineupCard[]; common_players?: FootballLineupCard[] };
  targetThresholdScore?: number;
  /** Whether the manager has hidden the lineup from their results. */
  hidden?: boolean;
}

/** A football lineup as stored in the app's state. */
export interface FootballLineupRecord extends FootballLineup {
  gameweekNumber: number;
  managerSlug: string;
  reward: LineupRewardRecord;
}

type FiatAmounts = Record<FiatCurrencies, number>;
/** Rewards that a lineup has won, or would win at its current rank. */
export interface LineupRewardResponse {
  lineupId: string;
  eth: number;
  fiat: FiatAmounts;
  reward_cards?: CardReward[] | null;
  /** One entry per reward box. */
  probabilisticBundles?: unknown[] | null;
}
/** Reward cards of one scarcity. */
export interface ScarcityRewardRecord {
  total_cards: number;
  text: string;
}
/** A manager's combined rewards from all lineups in a gameweek, for any sport. */
export interface GameweekRewardsRecord {
  rewards?: LineupRewardResponse[] | null;
  rewards_level?: RewardLevel;
  eth_rewards?: number;
  fiat_rewards?: FiatAmounts;
  coins_rewards?: number;
  limited_rewards?: ScarcityRewardRecord;
  rare_rewards?: ScarcityRewardRecord;
  super_rare_rewards?: ScarcityRewardRecord;
  unique_rewards?: ScarcityRewardRecord;
  /** Boxes won in football, as an object, a number or a flag. Empty or falsy if there are none. */
  box_rewards?: unknown;
}

/** Next better reward that a lineup can reach. */
export interface NextRewardsRecord {
  /** Points that the lineup still needs. */
  gap: number;
  reward_cards?: CardReward[] | null;
  eth?: number;
  fiat?: Partial<FiatAmounts> | null;
}
/** The next better reward of a basketball or baseball lineup. */
export interface NextCardRewardRecord {
  scoreToNext: number;
  nextTier: number;
  /** Empty if there is no better reward, or if it includes no card. */
  nextScarcity: string;
}

/** A reward level of a lineup's division, whether or not the lineup has reached it. */
export interface NextRewardLevelRecord {
  /** The lineup's score minus the score that the level requires. */
  gap: number;
  reward: {
    /** The last rank that gets the reward. */
    rank: number;
    /** One entry per reward box. */
    probabilisticBundles?: unknown[] | null;
  };
  reward_cards?: CardReward[] | null;
  eth: number;
  fiat?: Partial<Record<FiatCurrencies, number>> | null;
}

/**
 * Ranks and scores for promotion and relegation after a gameweek. A score is missing or 0 if lineups can't be promoted
 * or relegated.
 */
export interface DivisionChangeRecord {
  last_rank_promoted?: number;
  last_rank_promoted_score?: number;
  first_rank_relegated?: number;
  first_rank_relegated_score?: number;
}

/** Combined results of a manager's lineups in a gameweek. */
export interface ManagerGameweekResultsRecord extends GameweekRewardsRecord {
  gameweekNumber: number;
  managerSlug: string;
  /** Includes hidden lineups. */
  lineupsCount: number;
}
export interface FootballLineupsResultsRecord extends ManagerGameweekResultsRecord {
  /** Next better reward, keyed by lineup id. */
  next_rewards?: Record<string, NextRewardsRecord | undefined>;
  /** Reward levels, best level first. Keyed by lineup id. */
  rewards_overview?: Record<string, NextRewardLevelRecord[] | undefined>;
  /** Keyed by division id. */
  divisions_change_map?: Record<string, DivisionChangeRecord | undefined>;
}

export interface FootballLineupsResponse extends Omit<
  FootballLineupsResultsRecord,
  'gameweekNumber' | 'managerSlug' | 'lineupsCount'
> {
  lineups?: FootballLineup[] | null;
  long_term_leagues?: LongTermLeagueRecord[] | null;
  /** Keyed by player id. */
  stats?: Record<string, FootballPlayerGameStatsRecord>;
  /** Keyed by player id. */
  playerStatuses?: Record<string, PlayerAvailabilityRecord>;
  /** Each team's game, keyed by the id of the club or national team. */
  games?: Record<string, GamesListItemRecord>;
}

export interface ManagerSummary extends ManagerIdentity {
  /** Empty if the manager has no picture. */
  PictureUrl?: string;
  /** Name that the manager gave their club. */
  TeamName?: string;
  VexaloId?: string;
  /** When the manager joined. */
  CreationDate?: string;
}

/** Rewards that a manager in a watchlist has won in a gameweek. */
export interface ManagerPerformanceRecord extends BoxRewardCounts {
  manager: ManagerSummary;
  /** Rank among the managers in the watchlist. */
  rank: number;
  ethEarned?: number;
  /**
   * Numbers of cards won, keyed by scarcity. `tiers` contains the number for each tier, starting with the star tier.
   */
  rewards?: Partial<Record<UppercaseScarcities, { total?: number; tiers?: number[] }>> | null;
}

export interface ManagerPerformancesResponse {
  managers?: ManagerPerformanceRecord[];
}

export interface BasketballLineupCardRecord {
  card: CardRecord;
  player: PlayerRecord;
  /** The player's score is multiplied by `power`. */
  lineupPlayer?: { power: number };
}
/** A manager's basketball lineup in a tournament. */
export interface BasketballTournamentLineup {
  lineup: { lineupId: string; rank?: number; score?: number };
  players?: BasketballLineupCardRecord[];
}
/** Tournament result of a manager in a watchlist. The lineup's id is empty if the manager didn't take part. */
export interface ManagerInTournamentRecord extends Partial<Omit<ManagerPerformanceRecord, 'ethEarned'>> {
  lineup?: FootballLineup | BasketballTournamentLineup | null;
}
export interface ManagerTournamentResultsRecord extends Omit<FootballLineupsResponse, 'lineups' | 'stats'> {
  managers?: ManagerInTournamentRecord[];
  /** Keyed by player id. Contains detailed stats in football, but only the score in basketball. */
  stats?: Record<string, FootballPlayerGameStatsRecord | { playerId: string; score: number }>;
}

/** Reward that a lineup has won, or would win at its current rank. */
export interface LineupRewardRecord {
  cards: CardReward[];
  eth: number;
  /** The value of `eth` in other currencies. 0 if the response doesn't include it. */
  fiat: Record<FiatCurrencies, number>;
  hasReward: boolean;
  /** Only set for football lineups with a reward. */
  boxRewards?: BoxReward[];
}

/** The reward for a rank in a month-long league. */
export interface LongTermLeagueRewards {
  cards?: CardReward[] | null;
  money?: { eth?: number } & Partial<FiatAmounts>;
  coins?: number;
}
/** A manager's ranking in a month-long league. */
export interface LongTermLeagueRecord {
  id: string;
  league: {
    id: string;
    name: string;
    pictureUrl: string;
    /** Number of the league's first gameweek. `endGw` is the last one. */
    startGw: number;
    endGw: number;
  };
  currentRanking: {
    leaderboard: {
      /** The manager's slug. */
      user: string;
      rank: number;
      totalScore: number;
      /** Lineups that count toward the total score. Contains `null` for each gameweek without one. */
      scores?: ({ lineupId: string; gwNumber: number; score: number } | null)[];
    };
    rewards?: LongTermLeagueRewards;
  };
  /**
   * `gap` is the number of points that the manager needs for the next better reward. Missing or `null` if there is
   * none.
   */
  nextRanking?: { gap: number } | null;
  /** Whether the manager has hidden the league from their results. */
  hidden?: boolean;
}

type AmericanPlayerStats = BasketballStatsRecord | BaseballStatsRecord;
/** A card in a basketball or baseball lineup. */
export interface AmericanLineupCardRecord<Stats extends AmericanPlayerStats = AmericanPlayerStats> {
  card?: Partial<CardRecord>;
  player: ListedPlayer;
  lineupPlayer?: {
    playerId?: string;
    /** Position in a baseball lineup, one of `BaseballPositionsShort`. */
    position?: string;
    /** Multiplier for the player's scores. */
    power?: number;
  };
  /** The player's stats for each game of the gameweek, first game first. */
  games?: Stats[] | null;
}
export type BasketballLineupResultCardRecord = AmericanLineupCardRecord<BasketballStatsRecord>;
export type BaseballLineupResultCardRecord = AmericanLineupCardRecord<BaseballStatsRecord>;

/** A basketball or baseball lineup. */
export interface AmericanLineup<Stats extends AmericanPlayerStats = AmericanPlayerStats> {
  lineup: {
    lineupId: string;
    score?: number;
    /** Rank in the division, starting at 1. */
    rank?: number;
    projScore?: number;
    projRank?: number;
    /** Best and worst rank that the lineup is expected to reach. */
    maxRank?: number;
    minRank?: number;
  };
  division?: {
    divisionId: string;
    displayName: string;
    logo?: string;
    gwId?: string;
    gwNumber?: number;
    endDate?: string;
    /** The first rank that wins no reward. */
    paidRankLimit?: number;
  };
  cards?: AmericanLineupCardRecord<Stats>[] | null;
  /** Current reward and next better reward. A scarcity is empty if the reward doesn't include a card. */
  currentReward?: NextCardRewardRecord & { eth: number; scarcity: string; tier: number; nextEth?: number };
  /** Reward levels. `toScore` is the required score, and `to` is the last rank that gets the reward. */
  rewardOverview?: { toScore?: number; to: number; eth: number; tier: number; scarcity?: string | null }[];
  /** Whether the manager has hidden the lineup from their results. */
  hidden?: boolean;
}
/** A basketball or baseball lineup as stored in the app's state. */
export interface AmericanLineupRecord<
  Stats extends AmericanPlayerStats = AmericanPlayerStats,
> extends AmericanLineup<Stats> {
  gameweekNumber: number;
  managerSlug: string;
}
export interface AmericanLineupsResponse extends GameweekRewardsRecord {
  lineups?: AmericanLineup[] | null;
}

/** A card with its player's stats, as shown for lineups in a month-long league. */
export interface FootballLineupCardResultRecord {
  card: { PictureUrl?: string; Position: string };
  /** Only the first game is shown. */
  games?: { playerStats?: FootballPlayerGameStatsRecord; info?: { game?: Pick<GameRow, 'GameTime' | 'Status'> } }[];
  /** Multiplier for the player's score. */
  lineupPower?: number | string;
  isCaptain?: boolean;
}
export interface FootballLineupResultsResponse {
  players?: FootballLineupCardResultRecord[];
}
