import type { Currencies } from '@/constants/currencies';
import type { GameweekTimeline, PickScoreGroups } from '@/constants/games';
import type { RewardLevel } from '@/constants/rewards';
import type { UppercaseScarcities, Rarities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import type { ImpactPlayerRecord } from './analysis';
import type { FeaturedGameRecord, GameRow, StoredFeaturedGame, NoGame, GameTeamFields } from './games';
import type { BoxReward } from './rewards';

/** A gameweek of one sport as the API sends it, plus `id` and `sport`. Dates are ISO strings with a time. */
export interface GameweekRecord {
  /** Sport and number, such as "vl_football-560". */
  id: string;
  sport: Sports;
  /** The server's id. Tournament ids begin with `GwId`, or with `Id` if `GwId` is missing. See `getSafeGameweekId`. */
  Id: string;
  GwId?: string;
  /** Unique within a sport, and increases with time. Most requests need this number, some `getSafeGameweekId`. */
  GwNumber: number;
  /** Gameweek number on Vexalo. */
  VexaloGwNumber?: number;
  DisplayName: string;
  StartDate: string;
  EndDate: string;
}
export type GameweekRow = Omit<GameweekRecord, 'id' | 'sport'>;
export interface GameweeksResponse {
  gameweeks?: GameweekRow[];
}

/** A football, basketball or baseball team's games during the next football gameweek. */
export interface NextGameweekGameRecord extends GameTeamFields {
  game: GameRow | NoGame;
  /** By player id. */
  pick_scores?: Record<string, { pickScore: PickScoreGroups }>;
  projected_scores?: { playerId: string; score: number; minutes: number }[];
  /** Number of games. Basketball and baseball teams play several times in a gameweek. */
  nb_of_games?: number;
  /** URLs of the opponents' logos, in the order of the games. The logos are SVG images. */
  opponent_logos?: string[];
  /** Number of games against each opponent. */
  opponent_and_games?: { games: number; logo: string }[];
}
/** Games in the next gameweek, by club or national team id. */
export type NextGameweekGames = Record<string, NextGameweekGameRecord>;

export interface CoinsRewardRecord {
  /** Lowest score that wins the reward. */
  score: number;
  reward: number;
}

/** A football division in a gameweek, as included in responses about lineups and leaderboards. */
export interface FootballCompetitionRecord {
  DivisionId?: string;
  /** Empty if the competition has no divisions. */
  DivisionNumber?: string;
  DisplayName?: string;
  LogoUrl?: string;
  RarityType?: Rarities;
  GameWeek?: string;
  GwNumber?: number;
  EndDate?: string | null;
  // Number of cards in the division's lineups, by whether their players have yet to play, are playing or have played.
  CardsLeft?: number;
  CardsLive?: number;
  CardsPlayed?: number;
  CoinsRewards?: CoinsRewardRecord[];
  /** Determines what rewards are based on. One of "top_and_score", "top" and "ranking". */
  RewardType?: string;
  /** The last rank that wins each of the two kinds of reward, and the score required for it. */
  PlaceThreshold1?: number | null;
  PlaceThreshold2?: number | null;
  RewardThreshold1?: number | null;
  RewardThreshold2?: number | null;
}

/** A gameweek's football tournament, as the API sends it. Vexalo calls tournaments divisions. */
export interface FootballDivision extends FootballCompetitionRecord {
  DivisionId: string;
  DisplayName: string;
  divisionFullDisplayName: string;
  RarityType: Rarities;
  LogoUrl: string;
  /** `false` hides the tournament in pickers. `undefined` counts as enabled. */
  Enabled?: boolean;
}
export interface AmericanDivision {
  divisionId: string;
  displayName: string;
  logo: string;
  paidRankLimit?: number;
  cap?: number;
}
export type Division = FootballDivision | AmericanDivision;

interface TournamentFields {
  /** Begins with the gameweek's id, so it is only valid in this gameweek. */
  divisionId: string;
  /** Same in every gameweek, so the user's choices are stored with this id. */
  shortId: string;
  gwNumber: number;
  /** When the tournament's progress was fetched, in milliseconds. 0 if the gameweek hadn't started yet. */
  progressAt: number;
}
export type FootballTournamentRecord = FootballDivision & TournamentFields & { sport: typeof Sports.VexaloFootball };
export type AmericanTournamentRecord = AmericanDivision & TournamentFields & { sport: Exclude<Sports, 'vl_football'> };
/** A tournament of any sport, as the app stores it. */
export type GameweekTournamentRecord = FootballTournamentRecord | AmericanTournamentRecord;

/** An option in a tournament picker. */
export interface TournamentOption {
  name: string;
  /** The tournament's short id, its full id on the rewards page, or "all". */
  value: string;
  /** `undefined` for the option "all". */
  logoUrl?: string;
}

export interface LandingPageGamesRecord<Game = FeaturedGameRecord> {
  featuredGames?: Game[];
  /** Number of games today, and number of live games. */
  dailyTotalGames?: number;
  dailyTotalLiveGames?: number;
  /** Percentage of the gameweek's games that have ended. */
  gameweekCompletion?: number;
}

/** A video about the gameweek. */
interface GameweekPreviewRecord {
  id: string;
  creatorName: string;
  avatarUrl: string;
  youtubeId: string;
  viewed: boolean;
}

/** The user's rewards in the gameweek. */
export interface LandingPageRewardsRecord {
  level?: RewardLevel;
  gamingYield?: Partial<Record<Currencies, number>> | null;
  coins?: number;
  boxes?: BoxReward[] | null;
  cards?: { scarcity: UppercaseScarcities; count: number }[] | null;
}

/** Number of rewards that all managers have won in the gameweek. */
export interface SentRewardsStatsRecord {
  totalCards: number;
  totalBoxes: number;
}

export interface LandingPageResponse {
  /** Types of the page's tiles, in display order. The app may not know all of them. */
  tiles?: string[];
  games?: LandingPageGamesRecord;
  previews?: GameweekPreviewRecord[];
  rewards?: LandingPageRewardsRecord;
  timeline?: GameweekTimeline;
  sentRewardsStats?: SentRewardsStatsRecord;
}

/** Landing page of a gameweek. `id` is the gameweek's `Id`. */
export interface LandingPageRecord extends Omit<LandingPageResponse, 'games'> {
  id: string;
  games?: LandingPageGamesRecord<StoredFeaturedGame>;
  /** `undefined` until fetched. */
  impactPlayers?: ImpactPlayerRecord[];
  /** Short id of the tournament to which `impactPlayers` belongs. Set even if `impactPlayers` is empty. */
  impactPlayersTournament?: string;
  // When the page itself and the data behind all its tiles were last fetched. If empty, the next visit refetches them.
  tilesLastFetchTime: string;
  dataLastFetchTime?: string;
}
