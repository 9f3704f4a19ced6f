import { GameStatus } from '@/constants/games';
import { FootballPositions } from '@/constants/positions';
import type {
  FootballPlayerGameStatsRecord,
  FootballPlayerStatsByGameRecord,
  PlayingStatusFlags,
} from '@/records/games';

/**
 * Returns the id under which a player's stats for a game are stored, in any sport. Football stats include the lineups
 * that contain the player, so the stats shown in another manager's lineups are stored separately, under an id that ends
 * with that manager's slug.
 */
export const getPlayerStatsByGameId = (playerId: string, gameId = '', managerSlug = '') =>
  playerId + gameId + managerSlug;

/** Whether the record is complete enough to show the player's score and icons. */
export const isFootballPlayerStatsByGame = (record?: FootballPlayerStatsByGameRecord) =>
  record?.stats !== undefined && record.didNotPlay !== undefined && record.playerName !== '';

/** Returns the player's status before and during a game. All flags are `false` if the record is incomplete. */
export const getPlayerAndMatchStatus = (record?: FootballPlayerStatsByGameRecord) => {
  const completeRecord = isFootballPlayerStatsByGame(record) ? record : undefined;
  return {
    didNotPlay: completeRecord?.didNotPlay ?? false,
    inStartingLineup: completeRecord?.inStartingLineup ?? false,
    onBench: completeRecord?.onBench ?? false,
    outOfGameSheet: completeRecord?.outOfGameSheet ?? false,
  };
};

/**
 * Whether the player is in the starting lineup of a game that hasn't kicked off yet. Until kickoff, the player has no
 * score, not even 0.
 */
export const isStarterAwaitingKickoff = ({ inStartingLineup, onBench }: FootballPlayerStatsByGameRecord) =>
  inStartingLineup === true && !onBench;

/** Whether the game hasn't started and its lineups are still unknown. */
export const getDidNotPlay = (status?: GameStatus, hasLineups?: boolean) =>
  status === GameStatus.scheduled && !hasLineups;

/**
 * Whether the player is in the squad of a game that hasn't started. Includes substitutes, unlike
 * `isStarterAwaitingKickoff`.
 */
export const getInStartingLineup = (status?: GameStatus, hasLineups?: boolean, onGameSheet?: boolean) =>
  status === GameStatus.scheduled && hasLineups === true && onGameSheet === true;

export const getPlayingStatus = (
  stats: FootballPlayerGameStatsRecord | null | undefined,
  status: GameStatus | undefined,
  hasLineups = false,
): PlayingStatusFlags => {
  const isPlaying = status === GameStatus.playing;
  const isScheduled = status === GameStatus.scheduled;
  const isPlayed = status === GameStatus.played;
  if (!stats) {
    const outOfGameSheet = isPlaying || (isScheduled && hasLineups);
    return { onBench: false, outOfGameSheet, wasOnBench: false, wasOut: isPlayed };
  }
  const { Started, mins_played, OnGameSheet = false, FormationPlace } = stats;
  // Also true for players who aren't in the squad. `OnGameSheet` tells the two apart.
  const isSubstitute = !Started && hasLineups;
  const isUnusedSubstitute =
    isSubstitute && ((isPlaying && mins_played === 0) || (isScheduled && FormationPlace === 0));
  return {
    onBench: isUnusedSubstitute && OnGameSheet,
    outOfGameSheet: isUnusedSubstitute && !OnGameSheet,
    wasOnBench: isSubstitute && isPlayed && mins_played === 0 && OnGameSheet,
    wasOut: isPlayed && !OnGameSheet,
  };
};

const TOTAL_SCORE_FIELD_BY_POSITION = {
  [FootballPositions.Goalkeeper]: 'VX5ScoreGK',
  [FootballPositions.Defender]: 'VX5ScoreDF',
  [FootballPositions.Midfielder]: 'VX5ScoreMD',
  [FootballPositions.Forward]: 'VX5ScoreFW',
} as const;

/**
 * Returns the player's score at a position, or 0 if it's missing. The same performance is scored differently at each
 * position.
 */
export const getScoreByPosition = (position?: string | null, stats?: FootballPlayerGameStatsRecord | null): number =>
  Number(stats?.[TOTAL_SCORE_FIELD_BY_POSITION[position as FootballPositions]]) || 0;

// Fields with the total, decisive and all-around score at each position.
const SCORE_BREAKDOWN_FIELDS = {
  [FootballPositions.Goalkeeper]: ['VX5ScoreGK', 'LevelGK', 'AaGK'],
  [FootballPositions.Defender]: ['NewScoreDF', 'NewLevelFD', 'NewAaDF'],
  [FootballPositions.Midfielder]: ['NewScoreMD', 'NewLevelFD', 'NewAaMD'],
  [FootballPositions.Forward]: ['VX5ScoreFW', 'LevelFD', 'AaFW'],
} as const;
/** Positions at which a score of 0 is valid. At the other positions, 0 means that the score is missing. */
const POSITIONS_WITH_VALID_ZEROS: readonly string[] = [FootballPositions.Defender, FootballPositions.Midfielder];

/**
 * Returns the total, decisive and all-around score of a player at a position, or the general scores if there is no
 * position. If the total score at the position is missing, it is `NaN`.
 */
export const getFootballScoresByPosition = (
  position: string | null | undefined,
  stats: FootballPlayerGameStatsRecord,
): { vx5Score?: number; decisiveScore?: number; allAroundScore?: number } => {
  const { VX5Score, Level, AllAroundScore, mins_played = 0 } = stats;
  const fields = SCORE_BREAKDOWN_FIELDS[position as FootballPositions];
  if (!fields) {
    return { vx5Score: VX5Score, decisiveScore: mins_played > 0 ? Level : 0, allAroundScore: AllAroundScore };
  }
  const [total, decisive, allAround] = fields;
  const getValidScore = (positionScore?: number, generalScore?: number) =>
    POSITIONS_WITH_VALID_ZEROS.includes(position!) ? (positionScore ?? generalScore) : positionScore || generalScore;
  return {
    vx5Score: Number.parseFloat(stats[total] ?? ''),
    decisiveScore: getValidScore(stats[decisive], Level),
    allAroundScore: getValidScore(stats[allAround], AllAroundScore),
  };
};
