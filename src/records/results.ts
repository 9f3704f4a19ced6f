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
  LineupOfPlayerRecord,
  PlayerInLists,
} from './games';
import type { FootballCompetitionRecord } from './gameweeks';
import type { Availability, PlayerRecord } from './players';
import type { CardReward, BoxReward, BoxStatistics } from './rewards';
import type { TeamRecord } from './teams';

export interface ManagerDetails {
  Slug: string;
  Nickname: string;
}

export interface FootballLineupCard {
  player: PlayerInLists;
  /** Its position is the one that it holds in the lineup. */
  card: Partial<CardRecord> & { Position: string };
  team?: TeamRecord;
  /** Its `GameId` is empty without one. */
  game?: { GameId?: string };
  lineup_player?: { Power: string; IsCaptain: boolean };
  /** The manager's lineups that hold the player. */
  allLineups?: LineupOfPlayerRecord[];
}
export interface FootballLineup {
  /** For all its cards, where they don't tell it themselves. */
  allLineups?: LineupOfPlayerRecord[];
  lineup: {
    LineupId: string;
    VexaloUserSlug?: string;
    // Some figures come as text.
    Score?: number | string;
    /** The best that it can still reach. */
    MaxScore?: number | string;
    LivePower?: number | string;
    /** Of the cards that have still to play. */
    PowerLeft?: number | string;
    ProjectedScore?: number;
    /** From 1, in its division. */
    Rank?: number;
    MaxRank?: number;
    MinRank?: number;
    ProjectedRank?: number;
    /** Counts where the first few percent are rewarded. */
    Top?: number;
    CardsLive?: number;
    CardsLeft?: number;
  };
  competition?: FootballCompetitionRecord;
  players?: { rare_players?: FootballLineupCard[]; common_players?: FootballLineupCard[] };
  targetThresholdScore?: number;
  /** The manager has taken it out of his results. */
  hidden?: boolean;
}

/** A lineup as it is kept. */
export interface FootballLineupRecord extends FootballLineup {
  gameweekNumber: number;
  managerSlug: string;
  reward: LineupRewardRecord;
}

type Money = Record<FiatCurrencies, number>;
/** What a lineup has won, as the server sends it. */
export interface RewardOfLineup {
  lineupId: string;
  eth: number;
  fiat: Money;
  reward_cards?: CardReward[] | null;
  /** One entry for each box. */
  probabilisticBundles?: unknown[] | null;
}
/** Cards of one scarcity. */
export interface ScarcityRewardRecord {
  total_cards: number;
  text: string;
}
/** All that a manager's lineups of a gameweek have won together, in football or elsewhere. */
export interface GameweekRewardsRecord {
  rewards?: RewardOfLineup[] | null;
  rewards_level?: RewardLevel;
  eth_rewards?: number;
  fiat_rewards?: Money;
  coins_rewards?: number;
  limited_rewards?: ScarcityRewardRecord;
  rare_rewards?: ScarcityRewardRecord;
  super_rare_rewards?: ScarcityRewardRecord;
  unique_rewards?: ScarcityRewardRecord;
  /** Present where boxes were won. */
  box_rewards?: unknown;
}

/** What more points would bring a lineup. */
export interface NextRewardsRecord {
  /** The points that it lacks. */
  gap: number;
  reward_cards?: CardReward[] | null;
  eth?: number;
  fiat?: Partial<Money> | null;
}
/** The same for a basketball lineup. */
export interface NextCardRewardRecord {
  scoreToNext: number;
  nextTier: number;
  /** Empty where there is nothing more to win. */
  nextScarcity: string;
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

/** What a manager's lineups of a gameweek have in common. */
export interface LineupsResultsRecord extends GameweekRewardsRecord {
  gameweekNumber: number;
  managerSlug: string;
  /** Hidden ones included. */
  lineupsCount: number;
}
export interface FootballLineupsResultsRecord extends LineupsResultsRecord {
  /** By lineup: what more points would bring. */
  next_rewards?: Record<string, NextRewardsRecord | undefined>;
  /** By lineup, from the first step on. */
  rewards_overview?: Record<string, NextRewardLevelRecord[] | undefined>;
  /** By division. */
  divisions_change_map?: Record<string, DivisionChangeRecord | undefined>;
}

export interface FootballLineupsAnswer extends Omit<
  FootballLineupsResultsRecord,
  'gameweekNumber' | 'managerSlug' | 'lineupsCount'
> {
  lineups?: FootballLineup[] | null;
  long_term_leagues?: LongTermLeagueRecord[] | null;
  /** By player id. */
  stats?: Record<string, FootballPlayerGameStatsRecord>;
  /** By player id. */
  playerStatuses?: Record<string, Availability>;
  /** What each team plays, by the id of the club or national team. */
  games?: Record<string, GamesListItemRecord>;
}

export interface ListedManager extends ManagerDetails {
  /** Empty for a manager without a picture. */
  PictureUrl?: string;
  /** What he calls his club. */
  TeamName?: string;
  VexaloId?: string;
  /** When he joined. */
  CreationDate?: string;
}

/** What a manager of a watchlist has won in a gameweek. */
export interface ManagerPerformanceRecord extends BoxStatistics {
  manager: ListedManager;
  /** Among the managers of the watchlist. */
  rank: number;
  ethEarned?: number;
  /** The cards, by scarcity; `tiers` counts them from the star tier on. Of one tournament alone there is no `total`. */
  rewards?: Partial<Record<UppercaseScarcities, { total?: number; tiers?: number[] }>> | null;
}

export interface ManagersPerformanceAnswer {
  managers?: ManagerPerformanceRecord[];
}

export interface BasketballLineupCardRecord {
  card: CardRecord;
  player: PlayerRecord;
  /** The multiplier of his score. */
  lineupPlayer?: { power: number };
}
/** A basketball lineup as it stands beside its manager. */
export interface BasketballTournamentLineup {
  lineup: { lineupId: string; rank?: number; score?: number };
  players?: BasketballLineupCardRecord[];
}
/** What a manager of a watchlist has done in a tournament. Without a lineup in it, the lineup's id is empty. */
export interface ManagerInTournamentRecord extends Partial<Omit<ManagerPerformanceRecord, 'ethEarned'>> {
  /** In football, and in basketball. */
  lineup?: FootballLineup | BasketballTournamentLineup | null;
}
export interface ManagerTournamentResultsRecord extends Omit<FootballLineupsAnswer, 'lineups' | 'stats'> {
  managers?: ManagerInTournamentRecord[];
  /** By player id: a score sheet in football, a score in basketball. */
  stats?: Record<string, FootballPlayerGameStatsRecord | { playerId: string; score: number }>;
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

/** What a place in a month-long league wins. */
export interface LongTermLeagueRewards {
  cards?: CardReward[] | null;
  money?: { eth?: number } & Partial<Money>;
  coins?: number;
}
/** How a manager stands in a month-long league. */
export interface LongTermLeagueRecord {
  id: string;
  league: {
    id: string;
    name: string;
    pictureUrl: string;
    /** The numbers of its first and last gameweek. */
    startGw: number;
    endGw: number;
  };
  currentRanking: {
    leaderboard: {
      /** The manager's slug. */
      user: string;
      rank: number;
      totalScore: number;
      /** The lineups that count; null for a gameweek without one. */
      scores?: ({ lineupId: string; gwNumber: number; score: number } | null)[];
    };
    rewards?: LongTermLeagueRewards;
  };
  /** The points that are missing for the next reward. */
  nextRanking?: { gap: number } | null;
  /** The manager has taken it out of his results. */
  hidden?: boolean;
}

type AmericanStats = BasketballStatsRecord | BaseballStatsRecord;
/** A card of a basketball or baseball lineup. */
export interface AmericanLineupCardRecord<Stats extends AmericanStats = AmericanStats> {
  card?: Partial<CardRecord>;
  player: PlayerInLists;
  lineupPlayer?: {
    playerId?: string;
    /** Its place in a baseball lineup: one of `BaseballPositionsShort`. */
    position?: string;
    /** By which it multiplies its player's scores. */
    power?: number;
  };
  /** What its player does in each game of the gameweek, the first game first. */
  games?: Stats[] | null;
}
export type BasketballLineupResultCardRecord = AmericanLineupCardRecord<BasketballStatsRecord>;
export type BaseballLineupResultCardRecord = AmericanLineupCardRecord<BaseballStatsRecord>;

/** A basketball or baseball lineup. */
export interface AmericanLineup<Stats extends AmericanStats = AmericanStats> {
  lineup: {
    lineupId: string;
    score?: number;
    /** From 1, in its division. */
    rank?: number;
    projScore?: number;
    projRank?: number;
    /** The best and the worst rank that it is expected to reach. */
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
    /** Better ranks win something. */
    paidRankLimit?: number;
  };
  cards?: AmericanLineupCardRecord<Stats>[] | null;
  /** What it wins, and what the next step would bring. Scarcities are empty where there is no card. */
  currentReward?: NextCardRewardRecord & { eth: number; scarcity: string; tier: number; nextEth?: number };
  /** The steps of the rewards that it can reach: a score, the last rank that has the reward, and the reward. */
  rewardOverview?: { toScore?: number; to: number; eth: number; tier: number; scarcity?: string | null }[];
  /** The manager has taken it out of his results. */
  hidden?: boolean;
}
/** As it is kept. */
export interface AmericanLineupRecord<Stats extends AmericanStats = AmericanStats> extends AmericanLineup<Stats> {
  gameweekNumber: number;
  managerSlug: string;
}
export interface AmericanLineupsAnswer extends GameweekRewardsRecord {
  lineups?: AmericanLineup[] | null;
}

/** A card of a lineup with what its player did: a lineup of a month-long league is shown by them. */
export interface FootballLineupCardResultRecord {
  card: { PictureUrl?: string; Position: string };
  /** Only the first one is shown. */
  games?: { playerStats?: FootballPlayerGameStatsRecord; info?: { game?: Pick<GameRow, 'GameTime' | 'Status'> } }[];
  /** What the card multiplies the score by. */
  lineupPower?: number | string;
  isCaptain?: boolean;
}
export interface FootballLineupResultsAnswer {
  players?: FootballLineupCardResultRecord[];
}
