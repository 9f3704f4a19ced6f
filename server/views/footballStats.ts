import { FootballFullPosition as Place, FootballPositions, FullPositions } from '@/constants/positions';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { footballState } from '../world/football/clock';
import { scriptOf } from '../world/football/script';
import { countsOf, scoreOf, sheetOf } from '../world/football/sheet';
import { clubAt } from '../world/players';
import type { Game, Player } from '../world/types';

const PLACES: Record<string, string> = {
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

/** Where a football player stood in a game. */
export const fullPositionOf = ({ places: [place = ''] }: Player, hasStarted: boolean) =>
  hasStarted ? (PLACES[place] ?? '') : FullPositions.Substitute;

/**
 * A football player's statistics in a game. Each position has a score of its own; the fields bear names that follow no
 * rule, and some scores have two.
 */
export const footballStats = (player: Player, game: Game, now: number): FootballPlayerGameStatsRecord => {
  const { moment, hasLineups } = footballState(game, now);
  const known = sheetOf(game, player, moment);
  // Nobody knows who plays before the line-ups are out.
  const sheet = hasLineups ? known : { ...known, onSheet: false, started: false };
  const own = scoreOf(sheet, player.position);
  const goalkeeper = scoreOf(sheet, FootballPositions.Goalkeeper);
  const defender = scoreOf(sheet, FootballPositions.Defender);
  const midfielder = scoreOf(sheet, FootballPositions.Midfielder);
  const forward = scoreOf(sheet, FootballPositions.Forward);
  const { home, away, events } = scriptOf(game);
  const eleven = [home, away].flatMap(({ lines }) => [lines.flat()]).find((players) => players.includes(player)) ?? [];
  return {
    ...countsOf(sheet),
    GameId: game.id,
    PlayerId: player.id,
    TeamId: clubAt(player, game.kickOff) ?? '',
    NewScore: own.total,
    VX5Score: own.total,
    Level: own.decisive,
    AllAroundScore: own.allAround,
    VX5ScoreGK: String(goalkeeper.total),
    VX5ScoreDF: String(defender.total),
    VX5ScoreMD: String(midfielder.total),
    NewScoreDF: String(defender.total),
    NewScoreMD: String(midfielder.total),
    VX5ScoreFW: String(forward.total),
    LevelGK: goalkeeper.decisive,
    NewLevelFD: defender.decisive,
    LevelFD: forward.decisive,
    AaGK: goalkeeper.allAround,
    NewAaDF: defender.allAround,
    NewAaMD: midfielder.allAround,
    AaFW: forward.allAround,
    OnGameSheet: sheet.onSheet,
    Started: sheet.started,
    FullPosition: hasLineups ? fullPositionOf(player, sheet.started) : '',
    FormationPlace: hasLineups ? eleven.indexOf(player) + 1 : 0,
    mins_played: sheet.minutes,
    SubbedOn: sheet.subbedOn,
    SubbedOff: sheet.subbedOff,
    subbedOnAt: sheet.subbedOnAt,
    SubReason: sheet.subbedOff
      ? events.find(({ kind, other }) => kind === 'substitution' && other === player)?.reason
      : undefined,
  };
};
