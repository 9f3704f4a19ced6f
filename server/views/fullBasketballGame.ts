import type { BasketballGameResponse, BasketballPlay } from '@/records/basketballGames';
import { PLAYS_PER_GAME, getQuarter, scriptOf, type Side } from '../world/basketball/script';
import { stateOf } from '../world/games';
import type { OwnedPlayer } from '../world/ownedPlayers';
import { findTeam } from '../world/teams';
import type { Game, Player } from '../world/types';
import { toBasketballPlayerStats, toPlayRecord } from './basketballGame';
import { toGameRow, toGameTeams } from './game';
import { toPlayerRecord } from './player';
import { managerDetails } from './playersInGame';
import { toTeamRecord } from './team';

/** Returns a basketball game. Players are left out until the lineups are announced. */
export const toFullBasketballGame = (game: Game, ownedPlayers: OwnedPlayer[], now: number): BasketballGameResponse => {
  const state = stateOf(game, now);
  const { sides } = scriptOf(game);
  const toGamePlayer = (player: Player) => ({
    player: toPlayerRecord(player, now),
    stats: toBasketballPlayerStats(player, game, state),
    manager_details: managerDetails(player, ownedPlayers, now),
  });
  const toSideRecord = ({ team, starters, bench }: Side) => {
    const players = state.hasLineups ? { starters: starters.map(toGamePlayer), bench: bench.map(toGamePlayer) } : {};
    return { team: toTeamRecord(findTeam(team)), players };
  };
  const plays = Array.from(
    { length: Math.min(Math.max(0, state.moment), PLAYS_PER_GAME) },
    (_, index) => toPlayRecord(game, index) as BasketballPlay,
  );
  const playsOf = (quarter: number) => plays.filter((_, index) => getQuarter(index) === quarter);
  return {
    game: { ...toGameTeams(game), game: toGameRow(game, now) },
    home: toSideRecord(sides[0]),
    away: toSideRecord(sides[1]),
    playByPlay: { quarter1: playsOf(1), quarter2: playsOf(2), quarter3: playsOf(3), quarter4: playsOf(4) },
  };
};
