import { remembered } from '../../core/memory';
import type { Game } from '../games';
import type { Player } from '../players';
import type { Result } from '../sports';
import { GAME_LENGTH, scriptOf } from './script';
import { scoreOf, sheetOf } from './sheet';

// Most players of a game are never asked for.
const known = remembered(
  6000,
  () => new Map<Player, Result>(),
  ({ id }: Game) => id,
);

/** Everyone who was on the field. */
export const participantsOf = (game: Game): Player[] => {
  const { home, away } = scriptOf(game);
  return [...home.stays.keys(), ...away.stays.keys()];
};

/** How a player ended a game, in his own position; nothing when he didn't play. */
export const resultOf = (game: Game, player: Player): Result | undefined => {
  const results = known(game);
  const result = results.get(player);
  if (result) return result;
  const sheet = sheetOf(game, player, GAME_LENGTH);
  if (!sheet.played) return undefined;
  const made = { ...scoreOf(sheet, player.position), started: sheet.started, minutes: sheet.minutes };
  results.set(player, made);
  return made;
};
