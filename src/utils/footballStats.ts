import { GameStatus } from '@/constants/games';
import { FootballPositions } from '@/constants/positions';
import type {
  FootballPlayerGameStatsRecord,
  FootballPlayerStatsByGameRecord,
  PlayingStatusFlags,
} from '@/records/games';

/**
 * The id of a player's statistics in a game, in every sport. The lineups of another manager have statistics of their
 * own, with his slug as `suffix`.
 */
export const getPlayerStatsByGameId = (playerId: string, gameId = '', suffix = '') => playerId + gameId + suffix;

/** The part after the first space, or everything. */
const withoutFirstWord = (name: string) => name.slice(name.indexOf(' ') + 1);
/** A player's name where there is little room. */
export const getPlayerName = (displayName: string, matchName?: string | null) =>
  withoutFirstWord(matchName || displayName);

/** Whether enough is known of him for his score and his marks. */
export const isFootballPlayerStatsByGame = (record?: FootballPlayerStatsByGameRecord) =>
  record?.stats !== undefined && record.didNotPlay !== undefined && record.playerName !== '';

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
