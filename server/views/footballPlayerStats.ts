import { FootballFullPosition as Place, FootballPositions, FullPositions } from '@/constants/positions';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { getFootballGameState } from '../world/football/clock';
import { getStatCounts, calculateScore, getPlayerGameStats } from '../world/football/playerStats';
import { scriptOf } from '../world/football/script';
import { clubIdAt } from '../world/players';
import type { Game, Player } from '../world/types';

const FULL_POSITION_BY_PLACE: Record<string, string> = {
  [Place.gk]: FullPositions['Centre Goalkeeper'],
  [Place.centreDef]: FullPositions['Centre Defender'],
  [Place.leftDef]: FullPositions['Left Defender'],
  [Place.rightDef]: FullPositions['Right Defender'],
  [Place.centreDefMid]: FullPositions['Centre Defensive Midfielder'],
  [Place.centreMid]: FullPositions['Centre Midfielder'],
  [Place.centreAttMid]: FullPositions['Centre Attacking Midfielder'],
  [Place.leftMid]: FullPositions['Left Midfielder'],
  [Place.rightMid]: FullPositions['Right Midfielder'],
  [Place.centreFwd]: FullPositions['Centre Striker'],
  [Place.leftFwd]: FullPositions['Left Striker'],
  [Place.rightFwd]: FullPositions['Right Striker'],
};

/** Returns a football player's position in a game, or "Substitute" for players who didn't start. */
export const getFullPosition = ({ places: [place = ''] }: Player, hasStarted: boolean) =>
  hasStarted ? (FULL_POSITION_BY_PLACE[place] ?? '') : FullPositions.Substitute;

/**
 * Returns a football player's statistics in a game, with a score for each position. The names of the score fields
 * follow no pattern, and some scores are sent in two fields.
 */
export const toFootballPlayerStats = (player: Player, game: Game, now: number): FootballPlayerGameStatsRecord => {
  const { moment, hasLineups } = getFootballGameState(game, now);
  const fullStats = getPlayerGameStats(game, player, moment);
  // Hides who plays until the lineups are announced.
  const visibleStats = hasLineups ? fullStats : { ...fullStats, onSheet: false, started: false };
  const ownScore = calculateScore(visibleStats, player.position);
  const goalkeeperScore = calculateScore(visibleStats, FootballPositions.Goalkeeper);
  const defenderScore = calculateScore(visibleStats, FootballPositions.Defender);
  const midfielderScore = calculateScore(visibleStats, FootballPositions.Midfielder);
  const forwardScore = calculateScore(visibleStats, FootballPositions.Forward);
  const { home, away, events } = scriptOf(game);
  const startingEleven =
    [home, away].flatMap(({ lines }) => [lines.flat()]).find((players) => players.includes(player)) ?? [];
  return {
    ...getStatCounts(visibleStats),
    GameId: game.id,
    PlayerId: player.id,
    TeamId: clubIdAt(player, game.kickOff) ?? '',
    NewScore: ownScore.total,
    VX5Score: ownScore.total,
    Level: ownScore.decisive,
    AllAroundScore: ownScore.allAround,
    VX5ScoreGK: String(goalkeeperScore.total),
    VX5ScoreDF: String(defenderScore.total),
    VX5ScoreMD: String(midfielderScore.total),
    NewScoreDF: String(defenderScore.total),
    NewScoreMD: String(midfielderScore.total),
    VX5ScoreFW: String(forwardScore.total),
    LevelGK: goalkeeperScore.decisive,
    NewLevelFD: defenderScore.decisive,
    LevelFD: forwardScore.decisive,
    AaGK: goalkeeperScore.allAround,
    NewAaDF: defenderScore.allAround,
    NewAaMD: midfielderScore.allAround,
    AaFW: forwardScore.allAround,
    OnGameSheet: visibleStats.onSheet,
    Started: visibleStats.started,
    FullPosition: hasLineups ? getFullPosition(player, visibleStats.started) : '',
    FormationPlace: hasLineups ? startingEleven.indexOf(player) + 1 : 0,
    mins_played: visibleStats.minutes,
    SubbedOn: visibleStats.subbedOn,
    SubbedOff: visibleStats.subbedOff,
    subbedOnAt: visibleStats.subbedOnAt,
    SubReason: visibleStats.subbedOff
      ? events.find(({ kind, other }) => kind === 'substitution' && other === player)?.reason
      : undefined,
  };
};
