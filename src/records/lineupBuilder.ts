import type { CardSeasonTypes } from '@/constants/cards';
import type {
  ExportLUBStatus,
  LineupBuilderPickScore,
  LineupBuilderProjectionReliability,
  LineupBuilderSelectionTrust,
  LineupInvalidReason,
} from '@/constants/lineupBuilder';
import type { LineupBuilderPlayerStatus, PlayingStatusOptions } from '@/constants/playerStatuses';
import type { BasketballPlayerMainPositionsOptions, LineupBaseballPositions } from '@/constants/positions';
import type { Rarities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import type { CardRecord } from './cards';
import type { GameRow, GamesListItemRecord, NoGame } from './games';
import type { PrizePoolRecord } from './lineupHistory';
import type { PlayerAvailabilityRecord, PlayerRecord } from './players';

/**
 * Preferences for the list of candidates, which are the cards that can be picked for a lineup. Shared by all sports.
 */
export interface LineupBuilderPreferencesRecord {
  affordablePlayerOnly: boolean;
  /** Shows the cost even in competitions without a cost limit. */
  alwaysShowCost: boolean;
  competitionAdjusted: boolean;
  currentTeamOnly: boolean;
  hideDuplicates: boolean;
  hidePlayerPicture: boolean;
  highlightSeasonCards: boolean;
  homeAwayAdjusted: boolean;
  pickScore: LineupBuilderPickScore;
  /** Multiplies scores by the card's power. */
  powerAdjusted: boolean;
  showOngoingOfferPlayers: boolean;
  showPickedPlayers: boolean;
}

/** Filters for the list of candidates. Each sport uses only some of them. */
export interface LineupBuilderFiltersRecord {
  /** "all", or one of `AvailabilityStatuses`. */
  availabilityStatus: string;
  playerStatus: LineupBuilderPlayerStatus[];
  /** Required probability range for the statuses in `playerStatus`, in percent. */
  playerStatusProbability: Range;
  trustIndicator: LineupBuilderSelectionTrust[];
  /** Positions of the candidates for football's extra slot. An empty array allows every position that fits the slot. */
  positions: string[];
  /** An empty array means all scarcities. */
  scarcities: string[];
  leagues: string[];
  seasonType: CardSeasonTypes;
  /** Whether players without a game are included. */
  showNgPlayers: boolean;
  scoreFiltersL5: LineupBuilderScoreFilter;
  scoreFiltersL15: LineupBuilderScoreFilter;
  scoreFiltersL40: LineupBuilderScoreFilter;
  basketballScoreFiltersL10: Range;
  basketballScoreFiltersL40: Range;
  basketballScoreFiltersSeason: Range;
  basketballScarcity: string;
  basketballPositions: BasketballPlayerMainPositionsOptions;
  playingStatus: PlayingStatusOptions;
}
type Range = [low: number, high: number];
export interface LineupBuilderScoreFilter {
  scoreRange: Range;
  daRange: Range;
  aaRange: Range;
  /** Percentages of games started and games played. */
  gmsStarted: Range;
  gmsPlayed: Range;
  enabled: boolean;
}

export interface CompetitionRulesRecord {
  /** Whether the total cost of a lineup is limited. */
  isCapped?: boolean;
  cappedLimit?: number;
  /** Whether the most expensive card doesn't count toward the cost limit. */
  hasMvp?: boolean;
  withCaptain?: boolean;
  /** Captain bonus in percent. */
  captainPower?: number;
  captainAllowedScarcities?: string[];
  /** Whether a player's score is multiplied by the power of the card. */
  withCardPower?: boolean;
  allowedScarcities?: string[] | null;
  /** Only set if cards of the current season get a bonus. */
  seasonBonusLimits?: object | null;
  /** Leagues whose players are eligible. */
  clubCompetitions?: { displayName: string }[] | null;
}

/**
 * Football competition that the user can build lineups for. Basketball and baseball divisions are converted to this
 * type.
 */
export interface LineupBuilderCompetitionRecord {
  id: string;
  fullName?: string;
  shortName?: string;
  fullNameNoScarcity?: string;
  shortNameNoScarcity?: string;
  logoUrl?: string;
  rarity?: Rarities;
  rules?: CompetitionRulesRecord;
  isMultiEntry?: boolean;
  /** Whether teams are promoted and relegated between divisions. */
  isPromotionRelegation?: boolean;
  currentNbEntries?: number;
  maxNbEntries?: number;
  hasMaxEntriesReached?: boolean;
  hasInvalidLineup?: boolean;
  hasLineupInUnavailableCompetition?: boolean;
  lineupInvalidReasons?: LineupInvalidReason[];
  multiEntryTeams?: { used?: CompetitionTeamRecord[]; remaining?: CompetitionTeamRecord[] } | null;
  singleEntryTeam?: CompetitionTeamRecord | null;
  /** Ids of the displayed lineups in this competition. Added by selectors. */
  lineupsIds?: string[];
}

/** One of the user's teams in a football competition. */
export interface CompetitionTeamRecord {
  name?: string;
  /** Id of the team's entry in the competition. */
  competitionId: string;
  competitionType?: string;
  lineupTeamNumber?: number;
  managerTeam?: { id: string; activeDivision?: number; notCreated?: boolean } | null;
  logoUrl?: string;
  lineup?: {
    id: string;
    cards?: (LineupBuilderCardRecord | null)[] | null;
    invalid?: boolean;
    invalidReasons?: LineupInvalidReason[];
    inUnavailableCompetition?: boolean;
  } | null;
}

/**
 * Card in a lineup of any sport. Basketball and baseball lineups are sent to the server in this format. Football cards
 * also have all fields of their `FootballCandidateRecord`: see `selectLineupSummaryCandidates`.
 */
export interface LineupBuilderCardRecord {
  card: CardRecord;
  player: PlayerRecord;
  /** Whether the card is the captain of a football lineup. Other sports use `is_captain`. */
  captain?: boolean;
  is_captain?: boolean;
  cost?: number;
  /** Empty in basketball, where the card's index in the lineup determines its slot. */
  lineup_position: string;
  /** Points that the card adds to the strength of a football lineup, before bonuses. */
  mnp?: number;
}

export interface FootballDraftLeagueRecord {
  id: string;
  fullName?: string;
  logoUrl?: string;
  competitions?: LineupBuilderCompetitionRecord[];
  hasInvalidLineup?: boolean;
  invalidLineupReasons?: LineupInvalidReason[];
  currentNbEntries?: number;
  hasMaxEntriesReached?: boolean;
  lineupsIds?: string[];
}

/** Football draft as returned in the list of a gameweek's drafts. */
interface FootballDraftSummary {
  /** "default" for the draft that every gameweek has. */
  draft_id: string;
  draft_name?: string;
  total_lineups?: number;
}
/** Football draft. Its leagues and competitions are only loaded when it's opened. */
export interface FootballDraftRecord extends FootballDraftSummary {
  /** Created by `getDraftUniqueId`, because `draft_id` isn't unique. */
  id: string;
  gameweekId: string;
  leagues?: FootballDraftLeagueRecord[];
  /** Whether the last request for the lineups failed. */
  hasFailed?: boolean;
  /** Whether the last request for the competitions failed. */
  haveCompetitionsFailed?: boolean;
  availableCompetitions?: LineupBuilderCompetitionRecord[];
  unavailableCompetitions?: LineupBuilderCompetitionRecord[];
  /** Available competitions first. */
  allCompetitions?: LineupBuilderCompetitionRecord[];
  /** Data for all football competitions of the gameweek, such as prize pools. */
  figures?: GameweekCompetitionDetails;
}
export interface FootballDraftsResponse {
  drafts?: FootballDraftSummary[];
  draft_limitations?: { creationAuthorized?: boolean };
}

export interface FootballLineupBuilderLineupRecord {
  /** Created by the app, and replaced with the server's id once the lineup is saved. */
  id: string;
  cards: (LineupBuilderCardRecord | null)[];
  /** Id of the team's entry, or of the competition itself if the lineup wasn't entered for a team. */
  competitionId: string;
  competitionFullName?: string;
  competitionShortName?: string;
  competitionType: string;
  /** Id of the competition whose rules apply. */
  parentCompetitionId: string;
  draft_id: string;
  draftUniqueId: string;
  lineupTeamNumber?: number;
  managerTeam?: CompetitionTeamRecord['managerTeam'];
  logoUrl?: string;
  invalid: boolean;
  lineupInvalidReasons?: LineupInvalidReason[];
  inUnavailableCompetition?: boolean;
  /** Whether the lineup exists on the server. */
  saved: boolean;
}

/** Basketball or baseball division that the user can build lineups for. */
export interface DraftCompetitionRecord {
  division_id: string;
  display_name: string;
  display_short_name?: string;
  division_logo_url?: string;
  division_rarity_type?: Rarities;
  division_enabled?: boolean;
  max_lineups: number;
  current_lineups: number;
  max_lineups_reached: boolean;
  rules?: CompetitionRulesRecord;
}
/** Basketball or baseball lineup as returned with a draft. */
export interface AmericanDraftLineupResponse {
  competition: {
    competition_id: string;
    current_lineups?: number;
    display_name?: string;
    display_short_name?: string;
    max_lineups?: number;
    rules?: CompetitionRulesRecord;
    rarity?: Rarities;
  };
  /** In basketball, one element per slot, with `null` for empty slots. */
  cards?: (LineupBuilderCardRecord | null)[] | null;
  is_complete?: boolean;
  lineup_id?: string;
  team_number?: number;
}
/** Basketball or baseball lineup as stored by the app. */
export interface LineupBuilderLineupRecord extends AmericanDraftLineupResponse {
  /** Created by `getLineupBuilderLineupId`. */
  id: string;
  cards: (LineupBuilderCardRecord | null)[];
  draft_id: string;
  draftUniqueId: string;
  /**
   * Cards of the division's previous lineup if the server may still have it, or an empty array. Only set on a new lineup
   * that the server hasn't returned yet.
   */
  cardsBefore?: (LineupBuilderCardRecord | null)[];
}
export type AnyLineupRecord = FootballLineupBuilderLineupRecord | LineupBuilderLineupRecord;

/** Basketball or baseball draft as returned by the server. */
export interface AmericanDraftResponse {
  draft_id: string;
  draft_name?: string;
  total_lineups?: number;
  Competitions?: DraftCompetitionRecord[];
  Lineups?: AmericanDraftLineupResponse[];
}
export interface DraftRecord extends Omit<AmericanDraftResponse, 'Lineups'> {
  /** Created by `getDraftUniqueId`, because `draft_id` isn't unique. */
  id: string;
  gameweekId: string;
  sport: Sports;
}

/**
 * Additional data for a gameweek's football competitions. All fields are keyed by a lineup's `competitionId`, except
 * `projectedLineups`.
 */
export interface GameweekCompetitionDetails {
  /** Score of the best possible lineup. `divisionMaxScoresNoCaptain` applies to lineups without a captain. */
  divisionMaxScores?: Record<string, number> | null;
  divisionMaxScoresNoCaptain?: Record<string, number> | null;
  prizePool?: Record<string, PrizePoolRecord | undefined> | null;
  suggestionRights?: Record<string, { authorized?: boolean }> | null;
  /** Keyed by player id. */
  projectedLineups?: Record<string, ProjectedLineupRecord> | null;
}
export interface DraftLineupsResponse extends GameweekCompetitionDetails {
  leagues?: (FootballDraftLeagueRecord | null)[];
}
export type DraftCompetitionsResponse = Partial<
  Record<`${'available' | 'unavailable'}Competitions`, LineupBuilderCompetitionRecord[]>
>;

/** Community prediction for a football player's next game. Probabilities range from 0 to 1. */
export interface ProjectedLineupRecord {
  /** Number of predictions. */
  guesses: number;
  reliabilityLevel: LineupBuilderProjectionReliability;
  /** Probability that the player starts, in percent. Only used for sorting. */
  pct?: number;
  /** Probability that the player starts. */
  pickPctAdjusted: number;
  /** Probability that the player is on the bench. */
  missPctAdjusted: number;
  /** Probability that the player isn't in the squad. */
  outPctAdjusted: number;
}

interface CandidateTeam {
  TeamId: string;
  PictureUrl?: string;
  DisplayName?: string;
}

/**
 * Factors of a pick score. A positive value counts in the player's favor, and a negative one against them. The size of
 * the value doesn't matter.
 */
export type PickScoreFactor = 'form' | 'scoringHistory' | 'odds' | 'matchup' | 'lineupProjection';
export type PickScoreFactors = Partial<Record<PickScoreFactor, number>>;

/** Football card that can be picked for a lineup. -1 means that an average or a count is unknown. */
export interface FootballCandidateRecord {
  card: CardRecord;
  player: PlayerRecord;
  player_team: CandidateTeam;
  opposing_team: CandidateTeam;
  next_game: GameRow | NoGame;
  /** The player's positions on the field, most usual position first. */
  positions_adjusted?: { Position: string }[] | null;
  /** Lineup position that the card can be picked for. */
  lineup_position: string;
  cost: number;
  /** Average score over the last 15 games. Also used to sort by cost. */
  s15Avg?: number;
  /** Points that the card adds to the strength of a lineup, before bonuses. */
  mnp?: number;
  last_5: number;
  last_15: number;
  last_15_played?: number;
  /** Appearances in the last 5 games. If missing, `s5Apps` is used instead. */
  l5?: number;
  /** Appearances in the last 5 games. `s15Apps` covers the last 15 games. */
  s5Apps: number;
  s15Apps: number;
  matchup_score?: number;
  opp_score_adjusted?: number;
  /** Rank by pick score, starting at 1 for the best candidate. */
  pick_score_rank?: number;
  pick_score_group?: string | null;
  pick_score_details?: PickScoreFactors | null;
  /** Pick scores by position. Only set for suggested cards. */
  pickScoreGroupByPosition?: Record<string, string | undefined>;
  /**
   * `pick_pct` is the percentage of managers who pick the player. `rate` is the percentage of the division's lineups
   * that include the player.
   */
  pick_stats?: { pick_pct?: number };
  division_stats?: { rate?: number };
  projected_lineup: ProjectedLineupRecord;
  availability_status?: PlayerAvailabilityRecord | PlayerAvailabilityRecord['status'];
  /** The player's availability. Lineups may contain it instead of `availability_status`. */
  player_status?: PlayerAvailabilityRecord | PlayerAvailabilityRecord['status'];
  /** Whether the card is for sale. */
  hasOngoingOffer?: boolean;
  /** The draft's lineup that already contains the card. */
  pickedStatus?: { picked: boolean; lineupId?: string; divisionName?: string; teamNumber?: number } | null;
}
export interface FootballCandidatesResponse {
  breakdown?: FootballCandidateRecord[];
  /** Keyed by the opponent's team id, then by competition slug. */
  opp_scores_detailed?: OpponentScoresByTeam;
  vx5_scores_detailed?: FormByPlayer;
}
/** Average scores against a team, keyed by the player's position on the field. */
export type OpponentScoresByPosition = Record<string, { Average?: number } | undefined>;
export type OpponentScoresByTeam = Record<
  string,
  Record<string, Partial<Record<'home' | 'away', { oppScore?: OpponentScoresByPosition }>> | undefined> | undefined
>;

/** Upcoming basketball or baseball game, with a player's projected score and minutes. */
export interface GameProjectionRecord {
  game: { GameId: string; HomeTeamId?: string };
  homeTeam: Partial<CandidateTeam>;
  awayTeam: Partial<CandidateTeam>;
  projection: { score: number; minutes: number };
}

interface AmericanCandidate {
  card: CardRecord;
  player: PlayerRecord;
  team: { TeamId: string; AlternateLogo?: string };
  playerStatus?: PlayerAvailabilityRecord | PlayerAvailabilityRecord['status'];
  projections?: GameProjectionRecord[] | null;
  /** Game with the player's highest projected score. Only set in basketball. */
  bestGame?: Omit<GameProjectionRecord, 'projection'> | null;
  hasOngoingOffer?: boolean;
}

/** Basketball card that can be picked for a lineup. */
export interface BasketballCandidateRecord extends AmericanCandidate {
  /**
   * `AverageNoDnp` is the average score without missed games, which is also the cost. Despite its name, `GamesPlayed`
   * is the average number of minutes. Both are `undefined` if unknown.
   */
  average: { AverageNoDnp?: number; GamesPlayed?: number };
  /** Number of games in the gameweek. */
  nbGames?: number;
  bestProjection: number;
  projectionDiff: number;
  projectionRatio: number;
  upside?: number;
  downside?: number;
  floor?: number;
  ceiling?: number;
  detailedStats?: { stdDev?: number };
  bestMinutes?: number;
  minutesDiff?: number;
}
/** Score range of each reward tier. `startRange` is the upper end. */
export interface TierScoreRangesRecord {
  stats?: { scarcity: string; tier: number; startRange: number; endRange: number }[] | null;
}
export interface BasketballCandidatesResponse {
  results?: BasketballCandidateRecord[];
  divisionStats?: TierScoreRangesRecord;
}
/** Saved basketball lineup with projections. `results` has one element per slot, with `null` for empty slots. */
export interface BasketballLineupSummaryRecord {
  results: (BasketballCandidateRecord | null)[];
  divisionStats?: TierScoreRangesRecord | null;
}

/** Baseball card that can be picked for a lineup. */
export interface BaseballCandidateRecord extends AmericanCandidate {
  average: { AverageNoDnp?: number };
  /** Projected score for all games of the gameweek. */
  totalProjected: number;
}
export interface BaseballCandidatesResponse {
  results?: BaseballCandidateRecord[];
}
/** Baseball card with its position in a lineup. */
export interface PlacedBaseballCandidateRecord extends BaseballCandidateRecord {
  position: LineupBaseballPositions;
}
export interface BaseballLineupSummaryRecord {
  results: PlacedBaseballCandidateRecord[];
}

/** A player's averages over a number of games. -1 means unknown. */
export interface PlayerFormRecord {
  average: number;
  gamesPlayed: number;
  median?: number;
  allAroundAverage?: number;
  decisiveScoreAverage?: number;
  gamesStarted?: number;
  actualGames?: number;
}
type FormByPeriod = Partial<Record<'l5' | 'l15' | 'l40', PlayerFormRecord>>;
type FormByVenue = Partial<Record<'all' | 'home' | 'away', FormByPeriod>>;
/** Each player's form, keyed by player id, position, team id and competition slug. The last two keys can be "all". */
export type FormByPlayer = Record<
  string,
  Record<string, Record<string, Record<string, FormByVenue | undefined> | undefined> | undefined> | undefined
>;

/** Decimal odds for the result of a game. */
export interface GameOddsRecord {
  id: string;
  gameweekId: string;
  home: number;
  draw: number;
  away: number;
}
interface OverUnderOdds {
  home: number;
  away: number;
}
/**
 * Decimal odds for the goals of each team. `500` stands for 0.5 goals and `2500` for 2.5 goals. In each pair of odds,
 * `home` is for more goals than that and `away` for fewer.
 */
export interface GameFullOddsRecord {
  gameId: string;
  gameweekId: string;
  home_goals500?: OverUnderOdds;
  away_goals500?: OverUnderOdds;
  home_goals2500?: OverUnderOdds;
  away_goals2500?: OverUnderOdds;
}
/** A team's rank in the standings of a competition. */
export interface TeamStandingRecord {
  /** Consists of the gameweek id, team id and competition slug. */
  id: string;
  rank: number;
}

/** Odds, standings and games of a gameweek's teams. */
export interface TeamStatsResponse {
  /** Keyed by game id, like `full_odds`. `standings` is keyed by team id followed by competition slug. */
  odds?: Record<string, Pick<GameOddsRecord, 'home' | 'draw' | 'away'>>;
  full_odds?: Record<string, Omit<GameFullOddsRecord, 'gameId' | 'gameweekId'>>;
  standings?: Record<string, Pick<TeamStandingRecord, 'rank'>>;
  /** Keyed by team id. */
  games?: Record<string, GamesListItemRecord>;
}

/** Probability of a football lineup reaching each of the rewarded scores. */
export interface Cap240OddsRecord {
  indicators?: RewardThreshold[] | null;
}
export interface RewardThreshold {
  slug: string;
  /** Probability of reaching the score, in percent. */
  percentage?: number;
  /** Score required for the reward. */
  score: number;
  usdAmount: number;
}

/** Export of a draft's lineups to Vexalo. */
export interface ExportBatchResponse {
  id: string;
  status: ExportLUBStatus;
  /** Page on Vexalo where the user confirms the export or sees why it failed. */
  url?: string;
  updatedAt?: string;
  countLineups?: Partial<
    Record<'total' | 'submitted' | 'ignored' | 'cancelled' | 'refused' | 'importing' | 'imported', number>
  >;
  /** Leagues with lineups that can't be exported. Only included in the response to the export request. */
  invalidLeagues?: FootballDraftLeagueRecord[];
}
export interface ExportBatchRecord extends ExportBatchResponse {
  date?: string;
  /** The draft's id on the server. */
  draft: string;
  draftName: string;
  isCurrent: boolean;
  gwNumber: number;
}
export interface ExportPermissionResponse {
  canExport?: boolean;
  /** The user's last export, from any draft. */
  lastBatch?: ExportBatchRecord;
}
