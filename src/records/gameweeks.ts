import type { Currencies } from '@/constants/currencies';
import type { GameweekTimeline, PickScoreGroups } from '@/constants/games';
import type { RewardLevel } from '@/constants/rewards';
import type { UppercaseScarcities, Rarities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import type { ImpactPlayerRecord } from './analysis';
import type { FeaturedGameRecord, GameRow, KeptFeaturedGame, NoGame, TeamsOfGame } from './games';
import type { BoxReward } from './rewards';

/** One gameweek of one sport: what the API sends, with `id` and `sport` added. Dates are instants as ISO texts. */
export interface GameweekRecord {
  /** The sport, a hyphen and the number. */
  id: string;
  sport: Sports;
  /** The server's own id. Tournament ids begin with it, or with `GwId` where there is one: see `getSafeGameweekId`. */
  Id: string;
  GwId?: string;
  /** Unique within its sport, and in the order of time. */
  GwNumber: number;
  /** The number that the outside game shows. */
  VexaloGwNumber?: number;
  DisplayName: string;
  StartDate: string;
  EndDate: string;
}
export type GameweekAnswer = Omit<GameweekRecord, 'id' | 'sport'>;
export interface GameweeksAnswer {
  gameweeks?: GameweekAnswer[];
}

/** What a team plays in the next football gameweek. The map also holds basketball and baseball clubs. */
export interface NextGameweekGameRecord extends TeamsOfGame {
  game: GameRow | NoGame;
  /** By player id. */
  pick_scores?: Record<string, { pickScore: PickScoreGroups }>;
  projected_scores?: { playerId: string; score: number; minutes: number }[];
  /** Basketball and baseball: a team plays several times in a gameweek. */
  nb_of_games?: number;
  /** Addresses of SVG pictures, in the order of the games. */
  opponent_logos?: string[];
  /** Baseball: how many games against whom. */
  opponent_and_games?: { games: number; logo: string }[];
}
/** By the id of a club or a national team. */
export type NextGameweekGames = Record<string, NextGameweekGameRecord>;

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
  LogoUrl?: string;
  RarityType?: Rarities;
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
  /** The last places with a reward of either kind, and the scores that it asks for. */
  PlaceThreshold1?: number | null;
  PlaceThreshold2?: number | null;
  RewardThreshold1?: number | null;
  RewardThreshold2?: number | null;
}

/** A tournament of a gameweek as the API sends it. The outside game calls it a division. */
export interface FootballDivision extends FootballCompetitionRecord {
  DivisionId: string;
  DisplayName: string;
  divisionFullDisplayName: string;
  RarityType: Rarities;
  LogoUrl: string;
  /** False leaves it out of pickers; absent, it counts as enabled. */
  Enabled?: boolean;
}
export interface BasketballDivision {
  divisionId: string;
  displayName: string;
  logo: string;
  paidRankLimit?: number;
  cap?: number;
}
export type Division = FootballDivision | BasketballDivision;

interface TournamentIds {
  /** With the gameweek's id in front: only good in this gameweek. */
  divisionId: string;
  /** The same tournament in every gameweek: what choices are kept as. */
  shortId: string;
  gwNumber: number;
  /** When it told how far it has come, in milliseconds; 0 before the gameweek begins. */
  progressAt: number;
}
export type FootballTournamentRecord = FootballDivision & TournamentIds & { sport: typeof Sports.VexaloFootball };
export type BasketballTournamentRecord = BasketballDivision & TournamentIds & { sport: Exclude<Sports, 'vl_football'> };
/** A division with its ids. */
export type GameweekTournamentRecord = FootballTournamentRecord | BasketballTournamentRecord;

/** A tournament in a picker. */
export interface TournamentOption {
  name: string;
  /** The short id, or "all". */
  value: string;
  /** The entry for all tournaments has none. */
  logoUrl?: string;
}

export interface LandingPageGamesRecord<Game = FeaturedGameRecord> {
  featuredGames?: Game[];
  /** Of today, and those of them that are on. */
  dailyTotalGames?: number;
  dailyTotalLiveGames?: number;
  /** How many percent of the gameweek's games are over. */
  gameweekCompletion?: number;
}

/** A video about the gameweek. */
interface PreviewRecord {
  id: string;
  creatorName: string;
  avatarUrl: string;
  youtubeId: string;
  /** The manager has opened it. */
  viewed: boolean;
}

/** What the manager has won in the gameweek. */
export interface LandingPageRewardsRecord {
  level?: RewardLevel;
  gamingYield?: Partial<Record<Currencies, number>> | null;
  coins?: number;
  boxes?: BoxReward[] | null;
  cards?: { scarcity: UppercaseScarcities; count: number }[] | null;
}

/** What all managers have won. */
export interface SentRewardsStatsRecord {
  totalCards: number;
  totalBoxes: number;
}

export interface LandingPageAnswer {
  /** What the page shows, in this order. Some kinds the app may not know. */
  tiles?: string[];
  games?: LandingPageGamesRecord;
  previews?: PreviewRecord[];
  rewards?: LandingPageRewardsRecord;
  timeline?: GameweekTimeline;
  sentRewardsStats?: SentRewardsStatsRecord;
}

/** The landing page of a gameweek, under the gameweek's own id. Without `games` it counts as not there yet. */
export interface LandingPageRecord extends Omit<LandingPageAnswer, 'games'> {
  id: string;
  games?: LandingPageGamesRecord<KeptFeaturedGame>;
  /** Absent until they were asked for. */
  impactPlayers?: ImpactPlayerRecord[];
  /** Whose they are, also where there are none. */
  impactPlayersTournament?: string;
  // When the page itself came, and when the data behind all its tiles did; empty when both are to come anew.
  tilesLastFetchTime: string;
  dataLastFetchTime?: string;
}
