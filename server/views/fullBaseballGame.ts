import { BaseballPositionsShort } from '@/constants/positions';
import type { BaseballGameAnswer, BaseballGamePlayerRecord, BaseballPlaysAnswer } from '@/records/baseballGames';
import { FIELD } from '../world/baseball/players';
import { atBatAt, pitchCount, scriptOf, type Side } from '../world/baseball/script';
import { stateOf } from '../world/games';
import type { OwnPlayer } from '../world/ownPlayers';
import { findTeam } from '../world/teams';
import type { Game, Player } from '../world/types';
import { atBatRecord, baseballStats, changeRecord, pitchRecords } from './baseballGame';
import { gameRow, gameTeams } from './game';
import { playerRecord } from './player';
import { managerDetails } from './playersInGame';
import { teamRecord } from './team';

/** All about a baseball game but its plays: before its line-ups only who plays. */
export const fullBaseballGame = (game: Game, own: OwnPlayer[], now: number): BaseballGameAnswer => {
  const state = stateOf(game, now);
  const script = scriptOf(game);
  const { place } = atBatAt(script, Math.max(0, state.moment));
  const entry = (player: Player, position: string): BaseballGamePlayerRecord => ({
    ...baseballStats(player, game, state),
    Position: position,
    player: playerRecord(player, now),
    manager_details: managerDetails(player, own, now),
  });
  const positionsOf = ({ hitters, pitchers, bench }: Side) => {
    const hasPitched = (player: Player) =>
      player === pitchers[0] || script.changes.some(({ on, before }) => on === player && before <= place);
    const pitcher = (player: Player) =>
      entry(player, player === pitchers[0] ? BaseballPositionsShort.SP : BaseballPositionsShort.RP);
    return {
      hitters: hitters.map((player, i) => entry(player, FIELD[i] ?? player.position)),
      hittersBench: bench.map((player) => entry(player, player.position)),
      pitchers: pitchers.filter(hasPitched).map(pitcher),
      pitchersBench: pitchers.filter((player) => !hasPitched(player)).map(pitcher),
    };
  };
  const sideRecord = (side: Side) => ({
    team: teamRecord(findTeam(side.team)),
    positions: state.hasLineups ? positionsOf(side) : {},
  });
  return {
    game: { ...gameTeams(game), game: gameRow(game, now) },
    home: sideRecord(script.sides[0]),
    away: sideRecord(script.sides[1]),
  };
};

/** What has happened in a baseball game, inning by inning. */
export const baseballPlays = (game: Game, now: number): BaseballPlaysAnswer => {
  const { moment } = stateOf(game, now);
  const script = scriptOf(game);
  const { place: current, pitches } = atBatAt(script, Math.max(0, moment));
  const seen = script.atBats.slice(0, moment > 0 ? current + Number(pitches > 0) : 0);
  const changes = script.changes.filter(({ before }) => before < seen.length);

  const eventsIn = (inning: number, half: string) =>
    seen.flatMap((atBat, place) => {
      if (atBat.inning !== inning || atBat.half !== half) return [];
      const isOver = place < current;
      const [home, away] = atBat.scores;
      const scoring = isOver ? { points: atBat.runs.length, home_score: home, away_score: away } : {};
      const events = pitchRecords(game, atBat, place, isOver ? pitchCount(atBat) : pitches);
      return [
        ...changes.filter(({ before }) => before === place).map((change) => ({ lineup: changeRecord(game, change) })),
        { at_bat: { ...atBatRecord(game, atBat, place, isOver), scoring, events } },
      ];
    });
  const innings = [...new Set(seen.map(({ inning }) => inning))].map((number) => ({
    number,
    halfs: (['T', 'B'] as const).map((half) => ({ half, events: eventsIn(number, half) })),
  }));
  return {
    game_id: game.id,
    events: { innings },
    substitutions: changes.flatMap((change) => {
      const atBat = seen[change.before];
      const { sequence_number, position } = changeRecord(game, change);
      if (!atBat) return [];
      const { inning, half } = atBat;
      return [{ inning, half, sequence_number, position, player_in: change.on.id, player_out: change.off.id }];
    }),
  };
};
