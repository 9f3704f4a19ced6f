import { remembered } from '../../core/memory';
import type { Game } from '../games';
import type { Player } from '../players';
import type { Result } from '../sports';
import { GAME_LENGTH, scriptOf } from './script';
import { scoreOf, sheetOf } from './sheet';

/** How everyone who played a game ended it, in his own position. */
export const resultsOf = remembered(
  6000,
  (game: Game) => {
    const { home, away } = scriptOf(game);
    const players = [...home.stays.keys(), ...away.stays.keys()];
    return new Map(
      players.map((player): [Player, Result] => {
        const sheet = sheetOf(game, player, GAME_LENGTH);
        return [player, { ...scoreOf(sheet, player.position), started: sheet.started, minutes: sheet.minutes }];
      }),
    );
  },
  ({ id }) => id,
);
