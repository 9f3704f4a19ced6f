import type { BasketballGameAnswer, BasketballPlay } from '@/records/basketballGames';
import { PLAYS, quarterOf, scriptOf, type Side } from '../world/basketball/script';
import { stateOf } from '../world/games';
import type { OwnPlayer } from '../world/ownPlayers';
import { findTeam } from '../world/teams';
import type { Game, Player } from '../world/types';
import { basketballStats, playRecord } from './basketballGame';
import { gameRow, gameTeams } from './game';
import { playerRecord } from './player';
import { managerDetails } from './playersInGame';
import { teamRecord } from './team';

/** All about a basketball game: before its line-ups only who plays. */
export const fullBasketballGame = (game: Game, own: OwnPlayer[], now: number): BasketballGameAnswer => {
  const state = stateOf(game, now);
  const { sides } = scriptOf(game);
  const entry = (player: Player) => ({
    player: playerRecord(player, now),
    stats: basketballStats(player, game, state),
    manager_details: managerDetails(player, own, now),
  });
  const sideRecord = ({ team, starters, bench }: Side) => {
    const players = state.hasLineups ? { starters: starters.map(entry), bench: bench.map(entry) } : {};
    return { team: teamRecord(findTeam(team)), players };
  };
  const plays = Array.from(
    { length: Math.min(Math.max(0, state.moment), PLAYS) },
    (_, place) => playRecord(game, place) as BasketballPlay,
  );
  const playsOf = (quarter: number) => plays.filter((_, place) => quarterOf(place) === quarter);
  return {
    game: { ...gameTeams(game), game: gameRow(game, now) },
    home: sideRecord(sides[0]),
    away: sideRecord(sides[1]),
    playByPlay: { quarter1: playsOf(1), quarter2: playsOf(2), quarter3: playsOf(3), quarter4: playsOf(4) },
  };
};
