import { Sports } from '@/constants/sports';
import { remembered } from '../../core/memory';
import { gamesOf } from '../games';
import { worldOf } from '../sports';
import { squadOf } from '../squads';
import { findTeam } from '../teams';
import type { Game, Player } from '../types';

export interface Performer {
  player: Player;
  game: Game;
  score: number;
}

/** Who has points in a gameweek so far, the best first. */
export const performersOf = remembered(
  20,
  (gameweek: number, now: number): Performer[] =>
    gamesOf(Sports.VexaloFootball, gameweek, now)
      .flatMap((game) =>
        [game.home, game.away]
          .flatMap((team) => squadOf(findTeam(team), game.kickOff))
          .map((player) => ({ player, game, score: worldOf(game.sport).score(game, player, now) })),
      )
      .filter(({ score }) => score > 0)
      .sort((a, b) => b.score - a.score || (a.player.id < b.player.id ? -1 : 1)),
  (gameweek, now) => `${gameweek} ${now}`,
);
