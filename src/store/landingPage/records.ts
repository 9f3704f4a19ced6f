import type { Currencies } from '@/constants/currencies';
import type { GameStatus, GameweekTimeline } from '@/constants/games';
import type { RewardLevel } from '@/constants/rewards';
import type { UppercaseScarcities } from '@/constants/scarcities';
import type { ImpactPlayerRecord } from '@/store/analysis/records';
import type { BoxReward } from '@/utils/rewardBoxes';

/** One of the games that the football landing page shows. */
export interface FeaturedGameRecord {
  gameId: string;
  gameTime: string;
  status: GameStatus;
  hasLineups?: boolean;
  period?: number;
  timeMin?: number;
  homeCode?: string;
  awayCode?: string;
  homeGoals?: number;
  awayGoals?: number;
  homeDisplayName?: string;
  awayDisplayName?: string;
  homeShortName?: string;
  awayShortName?: string;
  homeTeamLogo?: string;
  awayTeamLogo?: string;
  pinned?: boolean;
  notified?: boolean;
  /** The manager's players in it: those in his lineups, and the others that he owns. */
  playersLinedUpIds?: string[];
  playersGalleryIds?: string[];
}

export interface LandingPageGamesRecord {
  featuredGames?: FeaturedGameRecord[];
  /** Of today, and those of them that are on. */
  dailyTotalGames?: number;
  dailyTotalLiveGames?: number;
  /** How many percent of the gameweek's games are over. */
  gameweekCompletion?: number;
}

/** A video about the gameweek. */
export interface PreviewRecord {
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
  gamingYield?: Partial<Record<Currencies, number>>;
  coins?: number;
  boxes?: BoxReward[];
  cards?: { scarcity: UppercaseScarcities; count: number }[];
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
export interface LandingPageRecord extends LandingPageAnswer {
  id: string;
  /** Absent until they were asked for. */
  impactPlayers?: ImpactPlayerRecord[];
  // When the page itself came, and when the data behind all its tiles did; empty when both are to come anew.
  tilesLastFetchTime: string;
  dataLastFetchTime?: string;
}
