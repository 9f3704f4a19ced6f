import type { LineupBuilderPickScore, LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import type { GameRow, GamesListItemRecord, NoGame } from './games';

/** How the manager wants his candidates shown and chosen. One record serves all sports. */
export interface LineupBuilderPreferencesRecord {
  affordablePlayerOnly: boolean;
  /** Also where a lineup may cost what it likes. */
  alwaysShowCost: boolean;
  competitionAdjusted: boolean;
  currentTeamOnly: boolean;
  hideDuplicates: boolean;
  hidePlayerPicture: boolean;
  highlightSeasonCards: boolean;
  homeAwayAdjusted: boolean;
  pickScore: LineupBuilderPickScore;
  /** Scores are multiplied by the power of the card. */
  powerAdjusted: boolean;
  showOngoingOfferPlayers: boolean;
  showPickedPlayers: boolean;
}

export interface CompetitionRulesRecord {
  /** What a lineup costs is limited. */
  isCapped?: boolean;
  /** The power of its card counts in a player's score. */
  withCardPower?: boolean;
  /** There only where cards of the running season have a bonus. */
  seasonBonusLimits?: object | null;
}
export interface LineupBuilderCompetitionRecord {
  id: string;
  rules: CompetitionRulesRecord;
}

export interface FootballDraftRecord {
  /** See `getDraftUniqueId`. */
  id: string;
  /** Those that a lineup can still be entered in come first. */
  allCompetitions: LineupBuilderCompetitionRecord[];
}
export interface FootballLineupBuilderLineupRecord {
  /** See `getLineupBuilderLineupId`. */
  id: string;
  draftUniqueId: string;
  parentCompetitionId: string;
}

/** What the community expects of a football player in his next game. The shares run from 0 to 1. */
export interface ProjectedLineupRecord {
  /** How many have said something; 0 while nobody has. */
  guesses: number;
  reliabilityLevel: LineupBuilderProjectionReliability;
  /** That he starts. */
  pickPctAdjusted: number;
  /** That he sits on the bench. */
  missPctAdjusted: number;
  /** That he is not in the squad. */
  outPctAdjusted: number;
}

interface TeamOfBreakdown {
  TeamId: string;
  PictureUrl?: string;
}

/** A football card that may take a position of a lineup. -1 is an average or a count that is not known. */
export interface PlayerBreakdownRecord {
  card: { TokenId: string; Position: string; Power?: string };
  player: { PlayerId: string };
  player_team: TeamOfBreakdown;
  opposing_team: TeamOfBreakdown;
  next_game: GameRow | NoGame;
  /** The position it is offered for. */
  lineup_position: string;
  cost: number;
  last_5: number;
  last_15: number;
  /** In how many of the last 5 and 15 games he played. */
  s5Apps: number;
  s15Apps: number;
  pick_score_group?: string | null;
  /** Suggested cards have a grade for each position. */
  pickScoreGroupByPosition?: Record<string, string | undefined>;
  projected_lineup: ProjectedLineupRecord;
}

/** A basketball or baseball game that is still to come, with what is expected of a player in it. */
export interface GameProjectionRecord {
  game: { GameId: string; HomeTeamId?: string };
  homeTeam: { PictureUrl?: string };
  awayTeam: { PictureUrl?: string };
  projection: { score: number; minutes: number };
}

/** A basketball card that may take a position of a lineup. */
export interface LineupBuilderNbaPlayerRecord {
  card: { Power?: string };
  team: { TeamId: string };
  /** Without the games that he missed; it is what he costs. */
  average: { AverageNoDnp: number };
  bestProjection: number;
  projectionDiff: number;
  projectionRatio: number;
  projections?: GameProjectionRecord[] | null;
}

/** What a lineup would have scored in a past gameweek. */
export interface LineupPerformanceRecord {
  totalScore: number;
  totalCost: number;
  /** The score that the competition asks for; none or 0 where it asks for none. */
  bountyThreshold?: number | null;
  /** By scarcity: the score that each tier asks for, the star tier first. */
  tierScoreThresholds?: Record<string, (number | null)[]> | null;
}

/** A player's form over a number of games. -1 is a figure that is not known. */
export interface PlayerScoreRecord {
  average: number;
  gamesPlayed: number;
}
type Windows = Partial<Record<'l5' | 'l15' | 'l40', PlayerScoreRecord>>;
type Sides = Partial<Record<'all' | 'home' | 'away', Windows>>;
/** By player, his position, his club and the competition; the last two may be "all". */
export type DetailedScores = Record<
  string,
  Record<string, Record<string, Record<string, Sides | undefined> | undefined> | undefined> | undefined
>;

/** Decimal odds, as bookmakers write them. */
export interface GameOddsRecord {
  id: string;
  gameweekId: string;
  home: number;
  draw: number;
  away: number;
}
interface GoalOdds {
  home: number;
  away: number;
}
/** Decimal odds on the goals of each team: more than a half, and more than two and a half. */
export interface GameFullOddsRecord {
  gameId: string;
  gameweekId: string;
  home_goals500?: GoalOdds;
  away_goals500?: GoalOdds;
  home_goals2500?: GoalOdds;
  away_goals2500?: GoalOdds;
}
/** The place of a team in the table of a competition. */
export interface TeamStandingRecord {
  /** The id of the team and the slug of the competition, joined. */
  id: string;
  gameweekId: string;
  rank: number;
}

/** What bookmakers and tables say of the teams of a gameweek. */
export interface TeamsStatsAnswer {
  /** By game id. */
  odds?: Record<string, Pick<GameOddsRecord, 'home' | 'draw' | 'away'>>;
  full_odds?: Record<string, Omit<GameFullOddsRecord, 'gameId' | 'gameweekId'>>;
  standings?: Record<string, Pick<TeamStandingRecord, 'rank'>>;
  /** By team. */
  games?: Record<string, GamesListItemRecord>;
}
