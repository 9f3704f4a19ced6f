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
import type { Availability, PlayerRecord } from './players';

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

/** By what the manager narrows his candidates. One record serves all sports; a range holds its low and its high end. */
export interface LineupBuilderFiltersRecord {
  /** "all", or one of `AvailabilityStatuses`. */
  availabilityStatus: string;
  playerStatus: LineupBuilderPlayerStatus[];
  /** In percent. */
  playerStatusProbability: Range;
  trustIndicator: LineupBuilderSelectionTrust[];
  /** Of football's extra slot; none stands for the slot's own. */
  positions: string[];
  /** None stands for all. */
  scarcities: string[];
  leagues: string[];
  seasonType: CardSeasonTypes;
  /** Also players without a game. */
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
  /** In how many of his games he started and played, in percent. */
  gmsStarted: Range;
  gmsPlayed: Range;
  enabled: boolean;
}

export interface CompetitionRulesRecord {
  /** What a lineup costs is limited. */
  isCapped?: boolean;
  cappedLimit?: number;
  /** The card that costs most costs nothing. */
  hasMvp?: boolean;
  withCaptain?: boolean;
  /** By how many percent a captain counts more. */
  captainPower?: number;
  captainAllowedScarcities?: string[];
  /** The power of its card counts in a player's score. */
  withCardPower?: boolean;
  allowedScarcities?: string[] | null;
  /** There only where cards of the running season have a bonus. */
  seasonBonusLimits?: object | null;
  /** The leagues whose players may play. */
  clubCompetitions?: { displayName: string }[] | null;
}

/** A football competition of a draft. Basketball and baseball divisions are turned into it. */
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
  /** Its teams go up and down between divisions. */
  isPromotionRelegation?: boolean;
  currentNbEntries?: number;
  maxNbEntries?: number;
  hasMaxEntriesReached?: boolean;
  hasInvalidLineup?: boolean;
  hasLineupInUnavailableCompetition?: boolean;
  lineupInvalidReasons?: LineupInvalidReason[];
  multiEntryTeams?: { used?: CompetitionTeamRecord[]; remaining?: CompetitionTeamRecord[] } | null;
  singleEntryTeam?: CompetitionTeamRecord | null;
  /** Where a draft is shown: its lineups here. */
  lineupsIds?: string[];
}

/** A manager's team in a football competition. */
export interface CompetitionTeamRecord {
  name?: string;
  /** The id of the team's own entry. */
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

/** A card in a lineup. Basketball and baseball lineups are saved in this form. */
export interface LineupBuilderCardRecord {
  card: CardRecord;
  player: PlayerRecord;
  /** Football's captain; the others send `is_captain`. */
  captain?: boolean;
  is_captain?: boolean;
  cost?: number;
  /** Empty in basketball, where the place in the list counts. */
  lineup_position: string;
  /** What it adds to the strength of a football lineup. */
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

/** As the list of a gameweek's drafts sends it. */
interface FootballLiteDraft {
  /** "default" for the one that every gameweek has. */
  draft_id: string;
  draft_name?: string;
  total_lineups?: number;
}
/** The rest comes when the draft is opened. */
export interface FootballDraftRecord extends FootballLiteDraft {
  /** See `getDraftUniqueId`. */
  id: string;
  gameweekId: string;
  leagues?: FootballDraftLeagueRecord[];
  /** They could not be loaded when they were last asked for. */
  hasFailed?: boolean;
  /** What it may enter could not be loaded. */
  haveCompetitionsFailed?: boolean;
  /** The server is asked to remove all its lineups. */
  isBeingEmptied?: boolean;
  availableCompetitions?: LineupBuilderCompetitionRecord[];
  unavailableCompetitions?: LineupBuilderCompetitionRecord[];
  /** Those that a lineup can still be entered in come first. */
  allCompetitions?: LineupBuilderCompetitionRecord[];
  /** Of all competitions of its gameweek. */
  figures?: CompetitionFigures;
}
export interface FootballLiteDraftsAnswer {
  drafts?: FootballLiteDraft[];
  draft_limitations?: { creationAuthorized?: boolean };
}

export interface FootballLineupBuilderLineupRecord {
  /** The server's own once it is saved. */
  id: string;
  cards: (LineupBuilderCardRecord | null)[];
  /** The entry that it is for: of one team of the manager, or of the competition itself. */
  competitionId: string;
  competitionFullName?: string;
  competitionShortName?: string;
  competitionType: string;
  /** Whose rules hold. */
  parentCompetitionId: string;
  draft_id: string;
  draftUniqueId: string;
  lineupTeamNumber?: number;
  managerTeam?: CompetitionTeamRecord['managerTeam'];
  logoUrl?: string;
  invalid: boolean;
  lineupInvalidReasons?: LineupInvalidReason[];
  inUnavailableCompetition?: boolean;
  /** The server has it. */
  saved: boolean;
}

/** A division that a basketball or baseball draft can enter. */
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
/** A basketball or baseball lineup, as drafts send it. */
export interface DraftLineupAnswer {
  competition: {
    competition_id: string;
    current_lineups?: number;
    display_name?: string;
    display_short_name?: string;
    max_lineups?: number;
    rules?: CompetitionRulesRecord;
    rarity?: Rarities;
  };
  /** In basketball by slot, with null for an empty one. */
  cards?: (LineupBuilderCardRecord | null)[] | null;
  is_complete?: boolean;
  lineup_id?: string;
  team_number?: number;
}
export interface LineupBuilderLineupRecord extends DraftLineupAnswer {
  /** See `getLineupBuilderLineupId`. */
  id: string;
  cards: (LineupBuilderCardRecord | null)[];
  draft_id: string;
  draftUniqueId: string;
  /** Until the server tells of one that was begun here: what stood in its place, and was on its way out. */
  cardsBefore?: (LineupBuilderCardRecord | null)[];
}
export type AnyLineupRecord = FootballLineupBuilderLineupRecord | LineupBuilderLineupRecord;

/** A basketball or baseball draft, as the server sends it. */
export interface DraftAnswer {
  draft_id: string;
  draft_name?: string;
  total_lineups?: number;
  Competitions?: DraftCompetitionRecord[];
  Lineups?: DraftLineupAnswer[];
}
export interface DraftRecord extends Omit<DraftAnswer, 'Lineups'> {
  /** See `getDraftUniqueId`. */
  id: string;
  gameweekId: string;
  sport: Sports;
}

/** What the server says of the football competitions besides, by the id of an entry. */
export interface CompetitionFigures {
  /** The highest score of a lineup with a captain, and without one. */
  divisionMaxScores?: Record<string, number> | null;
  divisionMaxScoresNoCaptain?: Record<string, number> | null;
  prizePool?: Record<string, PrizePoolRecord | undefined> | null;
  suggestionRights?: Record<string, { authorized?: boolean }> | null;
  /** By player. */
  projectedLineups?: Record<string, ProjectedLineupRecord> | null;
}
export interface DraftLineupsAnswer extends CompetitionFigures {
  leagues?: (FootballDraftLeagueRecord | null)[];
}
export type DraftCompetitionsAnswer = Partial<
  Record<`${'available' | 'unavailable'}Competitions`, LineupBuilderCompetitionRecord[]>
>;

/** What the community expects of a football player in his next game. The shares run from 0 to 1. */
export interface ProjectedLineupRecord {
  /** How many have said something; 0 while nobody has. */
  guesses: number;
  reliabilityLevel: LineupBuilderProjectionReliability;
  /** By this, lists are sorted. */
  pct?: number;
  /** That he starts. */
  pickPctAdjusted: number;
  /** That he sits on the bench. */
  missPctAdjusted: number;
  /** That he is not in the squad. */
  outPctAdjusted: number;
}

interface TeamOfCandidate {
  TeamId: string;
  PictureUrl?: string;
  DisplayName?: string;
}

/** What a grade is made of. Only whether a part speaks for the player, against him or neither way matters. */
export type RadarAxis = 'form' | 'scoringHistory' | 'odds' | 'matchup' | 'lineupProjection';
export type PickScoreRadar = Partial<Record<RadarAxis, number>>;

/** A football card that may take a position of a lineup. -1 is an average or a count that is not known. */
export interface FootballCandidateRecord {
  card: CardRecord;
  player: PlayerRecord;
  player_team: TeamOfCandidate;
  opposing_team: TeamOfCandidate;
  next_game: GameRow | NoGame;
  /** Where he stands on the field, the usual place first. */
  positions_adjusted?: { Position: string }[] | null;
  /** The position it is offered for. */
  lineup_position: string;
  cost: number;
  /** By this, lists are sorted by cost. */
  s15Avg?: number;
  /** What it adds to the strength of a lineup. */
  mnp?: number;
  last_5: number;
  last_15: number;
  last_15_played?: number;
  /** In how many of the last 5 games he played. */
  l5?: number;
  /** The same of the last 5 and 15, where nothing more exact is told. */
  s5Apps: number;
  s15Apps: number;
  matchup_score?: number;
  opp_score_adjusted?: number;
  /** 1 is the best. */
  pick_score_rank?: number;
  pick_score_group?: string | null;
  pick_score_details?: PickScoreRadar | null;
  /** Suggested cards have a grade for each position. */
  pickScoreGroupByPosition?: Record<string, string | undefined>;
  /** How many managers pick him, and how many lineups of the division hold him, in percent. */
  pick_stats?: { pick_pct?: number };
  division_stats?: { rate?: number };
  projected_lineup: ProjectedLineupRecord;
  availability_status?: Availability | Availability['status'];
  /** The same of a card in a lineup. */
  player_status?: Availability | Availability['status'];
  /** It is on the market. */
  hasOngoingOffer?: boolean;
  /** The lineup that holds it already. */
  pickedStatus?: { picked: boolean; lineupId?: string; divisionName?: string; teamNumber?: number } | null;
}
export interface FootballCandidatesAnswer {
  breakdown?: FootballCandidateRecord[];
  /** By opponent and competition. */
  opp_scores_detailed?: OpponentScores;
  vx5_scores_detailed?: DetailedScores;
}
/** What players score against a team, by their place on the field. */
export type OpponentScoreRecord = Record<string, { Average?: number } | undefined>;
export type OpponentScores = Record<
  string,
  Record<string, Partial<Record<'home' | 'away', { oppScore?: OpponentScoreRecord }>> | undefined> | undefined
>;

/** A basketball or baseball game that is still to come, with what is expected of a player in it. */
export interface GameProjectionRecord {
  game: { GameId: string; HomeTeamId?: string };
  homeTeam: Partial<TeamOfCandidate>;
  awayTeam: Partial<TeamOfCandidate>;
  projection: { score: number; minutes: number };
}

interface AmericanCandidate {
  card: CardRecord;
  player: PlayerRecord;
  team: { TeamId: string; AlternateLogo?: string };
  playerStatus?: Availability | Availability['status'];
  projections?: GameProjectionRecord[] | null;
  /** Of basketball alone. */
  bestGame?: Omit<GameProjectionRecord, 'projection'> | null;
  hasOngoingOffer?: boolean;
}

/** A basketball card that may take a position of a lineup. */
export interface BasketballCandidateRecord extends AmericanCandidate {
  /**
   * `AverageNoDnp`, without the games that he missed, is what he costs, and absent while that isn't known; `GamesPlayed`
   * are his minutes.
   */
  average: { AverageNoDnp?: number; GamesPlayed?: number };
  /** In the gameweek. */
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
/** The scores that each tier of a scarcity asks for. */
export interface DivisionStatsRecord {
  stats?: { scarcity: string; tier: number; startRange: number; endRange: number }[] | null;
}
export interface BasketballCandidatesAnswer {
  results?: BasketballCandidateRecord[];
  divisionStats?: DivisionStatsRecord;
}
/** A saved lineup with what is expected of it: slot by slot, with null for an empty one. */
export interface BasketballLineupSummaryRecord {
  results: (BasketballCandidateRecord | null)[];
  divisionStats?: DivisionStatsRecord | null;
}

/** A baseball card that may take a position of a lineup. */
export interface BaseballCandidateRecord extends AmericanCandidate {
  average: { AverageNoDnp?: number };
  /** In all games of the gameweek. */
  totalProjected: number;
}
export interface BaseballCandidatesAnswer {
  results?: BaseballCandidateRecord[];
}
/** A baseball card in its place of a lineup. */
export interface PlacedBaseballCandidateRecord extends BaseballCandidateRecord {
  position: LineupBaseballPositions;
}
export interface BaseballLineupSummaryRecord {
  results: PlacedBaseballCandidateRecord[];
}

/** A player's form over a number of games. -1 is a figure that is not known. */
export interface PlayerScoreRecord {
  average: number;
  gamesPlayed: number;
  median?: number;
  allAroundAverage?: number;
  decisiveScoreAverage?: number;
  gamesStarted?: number;
  actualGames?: number;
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
  /** The ids of the gameweek and the team and the slug of the competition, joined. */
  id: string;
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

/** How likely a football lineup reaches the scores that are rewarded. */
export interface Cap240OddsRecord {
  indicators?: RewardThreshold[] | null;
}
export interface RewardThreshold {
  slug: string;
  /** The chance to reach it. */
  percentage?: number;
  /** The points that it asks for. */
  score: number;
  usdAmount: number;
}

/** The lineups of a draft on their way to the outside game. */
export interface ExportBatchAnswer {
  id: string;
  status: ExportLUBStatus;
  /** The outside game's page, where the manager confirms the export or sees what failed. */
  url?: string;
  updatedAt?: string;
  countLineups?: Partial<
    Record<'total' | 'submitted' | 'ignored' | 'cancelled' | 'refused' | 'importing' | 'imported', number>
  >;
  /** Only right after an export: the leagues that hold lineups which cannot be exported. */
  invalidLeagues?: FootballDraftLeagueRecord[];
}
export interface ExportBatchRecord extends ExportBatchAnswer {
  date?: string;
  /** The server's id of the draft. */
  draft: string;
  draftName: string;
  isCurrent: boolean;
  gwNumber: number;
}
export interface ExportPermissionAnswer {
  canExport?: boolean;
  /** The manager's last export, of whichever draft. */
  lastBatch?: ExportBatchRecord;
}
