import type { PickScoreGroups } from '@/constants/games';
import type { StatEnum } from '@/constants/gameStatistics';
import type { FeaturedGameRecord, PlayerLineupRecord } from './games';
import type { PickScoreFactors, ProjectedLineupRecord } from './lineupBuilder';
import type { PlayerAvailabilityRecord, PlayerLiteRecord, ScoreAveragesRecord } from './players';

type StatCategory = 'general' | 'goalkeeping' | 'defending' | 'possession' | 'attack' | 'decisive';
export interface ScoreSheetStats extends Partial<Record<StatCategory, { name: StatEnum; stat?: number }[]>> {
  score: number;
  decisiveScore?: number;
  allAroundScore?: number;
  minsPlayed?: number;
  position?: string;
  formationPlace?: number;
  onGameSheet?: boolean;
  subbedOn?: boolean;
  subbedOff?: boolean;
}
/** Probabilities of a game's results, and of goals for or against the player's team, in percent. */
export interface MatchupOddsRecord {
  homeWinProb?: number;
  drawProb?: number;
  awayWinProb?: number;
  /**
   * Probability that the player's team keeps a clean sheet. `threeGsProb` is for scoring at least three goals, and
   * `threeGcProb` for conceding at least three.
   */
  csProb?: number;
  threeGsProb?: number;
  threeGcProb?: number;
}

/** Rates how good a pick a player is for a game. */
export interface PickScoreDetailRecord {
  score?: PickScoreGroups;
  /** Average score of players in the same position against this opponent. */
  oppScore?: number;
  /** How favorable the matchup is for the player. Higher is better. */
  matchupScore?: number;
  radar?: PickScoreFactors;
}

/** The breakdown of a football player's score in a game, with projections for the game. */
export interface FootballScoreSheetRecord {
  player: PlayerLiteRecord & { u23EligibilityEnd?: string | null };
  playerStatus?: PlayerAvailabilityRecord & { until?: string | null };
  team?: { teamId: string; shortName?: string; pictureUrl?: string; league?: string };
  game: Omit<FeaturedGameRecord, 'pinned' | 'notified' | 'playersLinedUpIds' | 'playersGalleryIds'>;
  stats?: ScoreSheetStats;
  /** The user's lineups that include the player. */
  lineups?: PlayerLineupRecord[];
  cost?: number;
  qbScores?: ScoreAveragesRecord;
  odds?: MatchupOddsRecord;
  pickscore?: PickScoreDetailRecord;
  projection?: ProjectedLineupRecord;
}
