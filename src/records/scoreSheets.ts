import type { PickScoreGroups } from '@/constants/games';
import type { StatEnum } from '@/constants/gameStatistics';
import type { FeaturedGameRecord, LineupOfPlayerRecord } from './games';
import type { PickScoreRadar, ProjectedLineupRecord } from './lineupBuilder';
import type { Availability, PlayerLiteRecord, ScoreAveragesRecord } from './players';

type StatGroup = 'general' | 'goalkeeping' | 'defending' | 'possession' | 'attack' | 'decisive';
export interface ScoreSheetStats extends Partial<Record<StatGroup, { name: StatEnum; stat?: number }[]>> {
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
/** How likely each result of a game is, and what counts for the players of one side; in per cent. */
export interface MatchupOddsRecord {
  homeWinProb?: number;
  drawProb?: number;
  awayWinProb?: number;
  /** That the side concedes nothing, scores three goals or more, or concedes as many. */
  csProb?: number;
  threeGsProb?: number;
  threeGcProb?: number;
}

/** How good a choice a player is for a game. */
export interface PickScoreDetailRecord {
  score?: PickScoreGroups;
  /** What players of his position score against the opponent. */
  oppScore?: number;
  /** How much the game suits him. */
  matchupScore?: number;
  radar?: PickScoreRadar;
}

/** How a football player got his score in a game, and what could be expected of him before it. */
export interface FootballScoreSheetRecord {
  player: PlayerLiteRecord & { u23EligibilityEnd?: string | null };
  playerStatus?: Availability & { until?: string | null };
  team?: { teamId: string; shortName?: string; pictureUrl?: string; league?: string };
  game: Omit<FeaturedGameRecord, 'pinned' | 'notified' | 'playersLinedUpIds' | 'playersGalleryIds'>;
  stats?: ScoreSheetStats;
  /** The manager's lineups that hold him. */
  lineups?: LineupOfPlayerRecord[];
  cost?: number;
  qbScores?: ScoreAveragesRecord;
  odds?: MatchupOddsRecord;
  pickscore?: PickScoreDetailRecord;
  projection?: ProjectedLineupRecord;
}
