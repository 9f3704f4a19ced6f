import { GameStatus } from '@/constants/games';
import { FootballPositions } from '@/constants/positions';
import type {
  FootballPlayerGameStatsRecord,
  FootballPlayerStatsByGameRecord,
  PlayingStatusFlags,
} from '@/records/games';

/**
 * The id of a player's statistics in a game, in every sport. In football the lineups of another manager
 * have records of their own, with his slug as `suffix`: which of them hold the player, and where.
 */
export const getPlayerStatsByGameId = (playerId: string, gameId = '', suffix = '') => playerId + gameId + suffix;

/** Whether enough is known of him for his score and his marks. */
export const isFootballPlayerStatsByGame = (record?: FootballPlayerStatsByGameRecord) =>
  record?.stats !== undefined && record.didNotPlay !== undefined && record.playerName !== '';

/** Where he is before and during his game. Of one who is not known well enough nothing holds. */
export const getPlayerAndMatchStatus = (record?: FootballPlayerStatsByGameRecord) => {
  const known = isFootballPlayerStatsByGame(record) ? record : undefined;
  return {
    didNotPlay: known?.didNotPlay ?? false,
    inStartingLineup: known?.inStartingLineup ?? false,
    onBench: known?.onBench ?? false,
    outOfGameSheet: known?.outOfGameSheet ?? false,
  };
};

/** He is to start: until the kick-off he has no score, not even a bad one. */
export const isWaitingForKickOff = ({ inStartingLineup, onBench }: FootballPlayerStatsByGameRecord) =>
  inStartingLineup === true && !onBench;

export const getDidNotPlay = (status?: GameStatus, hasLineups?: boolean) =>
  status === GameStatus.scheduled && !hasLineups;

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
  const isSubstitute = !Started && hasLineups;
  const isWaiting = isSubstitute && ((isPlaying && mins_played === 0) || (isScheduled && FormationPlace === 0));
  return {
    onBench: isWaiting && OnGameSheet,
    outOfGameSheet: isWaiting && !OnGameSheet,
    wasOnBench: isSubstitute && isPlayed && mins_played === 0 && OnGameSheet,
    wasOut: isPlayed && !OnGameSheet,
  };
};

const SCORES = {
  [FootballPositions.Goalkeeper]: 'VX5ScoreGK',
  [FootballPositions.Defender]: 'VX5ScoreDF',
  [FootballPositions.Midfielder]: 'VX5ScoreMD',
  [FootballPositions.Forward]: 'VX5ScoreFW',
} as const;

/** A player scores differently at each position; 0 where nothing is known. */
export const getScoreByPosition = (position?: string | null, stats?: FootballPlayerGameStatsRecord | null): number =>
  Number(stats?.[SCORES[position as FootballPositions]]) || 0;

// Where a score sheet has the total, the decisive and the all-around score of each position.
const SHEET_FIELDS = {
  [FootballPositions.Goalkeeper]: ['VX5ScoreGK', 'LevelGK', 'AaGK'],
  [FootballPositions.Defender]: ['NewScoreDF', 'NewLevelFD', 'NewAaDF'],
  [FootballPositions.Midfielder]: ['NewScoreMD', 'NewLevelFD', 'NewAaMD'],
  [FootballPositions.Forward]: ['VX5ScoreFW', 'LevelFD', 'AaFW'],
} as const;
/** Their zeros are scores; those of the other two positions mean that the sheet doesn't tell. */
const WITH_TRUE_ZEROS: readonly string[] = [FootballPositions.Defender, FootballPositions.Midfielder];

/** What a score is made of at a position; without one, as he played. A total that is missing is no number. */
export const getFootballScoresByPosition = (
  position: string | null | undefined,
  stats: FootballPlayerGameStatsRecord,
): { vx5Score?: number; decisiveScore?: number; allAroundScore?: number } => {
  const { VX5Score, Level, AllAroundScore, mins_played = 0 } = stats;
  const fields = SHEET_FIELDS[position as FootballPositions];
  if (!fields) {
    return { vx5Score: VX5Score, decisiveScore: mins_played > 0 ? Level : 0, allAroundScore: AllAroundScore };
  }
  const [total, decisive, allAround] = fields;
  const pick = (own?: number, general?: number) =>
    WITH_TRUE_ZEROS.includes(position!) ? (own ?? general) : own || general;
  return {
    vx5Score: Number.parseFloat(stats[total] ?? ''),
    decisiveScore: pick(stats[decisive], Level),
    allAroundScore: pick(stats[allAround], AllAroundScore),
  };
};
