import { Sports } from '@/constants/sports';
import { memoize } from '../../core/memory';
import { gamesOf } from '../games';
import { getWorld } from '../sports';
import { squadOf } from '../squads';
import { findTeam } from '../teams';
import type { Game, Player } from '../types';

export interface Performer {
  player: Player;
  game: Game;
  score: number;
}

/** Returns everyone who has scored points in a gameweek so far, highest score first. */
export const performersOf = memoize(
  20,
  (gameweek: number, now: number): Performer[] =>
    gamesOf(Sports.VexaloFootball, gameweek, now)
      .flatMap((game) =>
        [game.home, game.away]
          .flatMap((team) => squadOf(findTeam(team), game.kickOff))
          .map((player) => ({ player, game, score: getWorld(game.sport).score(game, player, now) })),
      )
      .filter(({ score }) => score > 0)
      .sort((a, b) => b.score - a.score || (a.player.id < b.player.id ? -1 : 1)),
  (gameweek, now) => `${gameweek} ${now}`,
);
