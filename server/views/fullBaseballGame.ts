import { BaseballPositionsShort } from '@/constants/positions';
import type { BaseballGameResponse, BaseballGamePlayerRecord, BaseballPlaysResponse } from '@/records/baseballGames';
import { HITTER_POSITIONS } from '../world/baseball/players';
import { findAtBat, countPitches, scriptOf, type Side } from '../world/baseball/script';
import { stateOf } from '../world/games';
import type { OwnedPlayer } from '../world/ownedPlayers';
import { findTeam } from '../world/teams';
import type { Game, Player } from '../world/types';
import { toAtBatRecord, toBaseballPlayerStats, toPitchingChangeRecord, toPitchRecords } from './baseballGame';
import { toGameRow, toGameTeams } from './game';
import { toPlayerRecord } from './player';
import { managerDetails } from './playersInGame';
import { toTeamRecord } from './team';

/** Returns a baseball game without its plays. Players are left out until the lineups are announced. */
export const toFullBaseballGame = (game: Game, ownedPlayers: OwnedPlayer[], now: number): BaseballGameResponse => {
  const state = stateOf(game, now);
  const script = scriptOf(game);
  const { place } = findAtBat(script, Math.max(0, state.moment));
  const toGamePlayer = (player: Player, position: string): BaseballGamePlayerRecord => ({
    ...toBaseballPlayerStats(player, game, state),
    Position: position,
    player: toPlayerRecord(player, now),
    manager_details: managerDetails(player, ownedPlayers, now),
  });
  const toPositions = ({ hitters, pitchers, bench }: Side) => {
    const hasPitched = (player: Player) =>
      player === pitchers[0] || script.changes.some(({ on, before }) => on === player && before <= place);
    const toPitcher = (player: Player) =>
      toGamePlayer(player, player === pitchers[0] ? BaseballPositionsShort.SP : BaseballPositionsShort.RP);
    return {
      hitters: hitters.map((player, i) => toGamePlayer(player, HITTER_POSITIONS[i] ?? player.position)),
      hittersBench: bench.map((player) => toGamePlayer(player, player.position)),
      pitchers: pitchers.filter(hasPitched).map(toPitcher),
      pitchersBench: pitchers.filter((player) => !hasPitched(player)).map(toPitcher),
    };
  };
  const toSideRecord = (side: Side) => ({
    team: toTeamRecord(findTeam(side.team)),
    positions: state.hasLineups ? toPositions(side) : {},
  });
  return {
    game: { ...toGameTeams(game), game: toGameRow(game, now) },
    home: toSideRecord(script.sides[0]),
    away: toSideRecord(script.sides[1]),
  };
};

/** Returns the plays of a baseball game so far, grouped by inning. */
export const baseballPlays = (game: Game, now: number): BaseballPlaysResponse => {
  const { moment } = stateOf(game, now);
  const script = scriptOf(game);
  const { place: currentIndex, pitches } = findAtBat(script, Math.max(0, moment));
  const startedAtBats = script.atBats.slice(0, moment > 0 ? currentIndex + Number(pitches > 0) : 0);
  const changes = script.changes.filter(({ before }) => before < startedAtBats.length);

  const getEventsIn = (inning: number, half: string) =>
    startedAtBats.flatMap((atBat, index) => {
      if (atBat.inning !== inning || atBat.half !== half) return [];
      const isOver = index < currentIndex;
      const [home, away] = atBat.scores;
      const scoring = isOver ? { points: atBat.runs.length, home_score: home, away_score: away } : {};
      const events = toPitchRecords(game, atBat, index, isOver ? countPitches(atBat) : pitches);
      return [
        ...changes
          .filter(({ before }) => before === index)
          .map((change) => ({ lineup: toPitchingChangeRecord(game, change) })),
        { at_bat: { ...toAtBatRecord(game, atBat, index, isOver), scoring, events } },
      ];
    });
  const innings = [...new Set(startedAtBats.map(({ inning }) => inning))].map((number) => ({
    number,
    halfs: (['T', 'B'] as const).map((half) => ({ half, events: getEventsIn(number, half) })),
  }));
  return {
    game_id: game.id,
    events: { innings },
    substitutions: changes.flatMap((change) => {
      const atBat = startedAtBats[change.before];
      const { sequence_number, position } = toPitchingChangeRecord(game, change);
      if (!atBat) return [];
      const { inning, half } = atBat;
      return [{ inning, half, sequence_number, position, player_in: change.on.id, player_out: change.off.id }];
    }),
  };
};
