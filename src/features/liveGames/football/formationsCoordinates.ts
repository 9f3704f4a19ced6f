import { PLAYER_ON_FIELD_WIDTH } from '@/theme/liveGameSizes';
import { layout } from '@/theme/sizes';

/** Position of a player's top left corner on the pitch. */
export interface FieldCoordinates {
  left: number;
  top: number;
}

/** Returns a player's coordinates. `shift` moves the player sideways by a fraction of the screen width. */
const getPlayerCoordinates = (indexOnLine: number, playersOnLine: number, top: number, shift = 0): FieldCoordinates => {
  const gap = (layout.width - PLAYER_ON_FIELD_WIDTH * playersOnLine) / (playersOnLine + 1);
  return { left: (indexOnLine + 1) * gap + indexOnLine * PLAYER_ON_FIELD_WIDTH + shift * layout.width, top };
};

/** Coordinates of each player, goalkeeper first, in formations that aren't laid out in lines. */
export const FORMATIONS_COORDINATES: Partial<Record<string, readonly FieldCoordinates[]>> = {
  '4-1-2-1-2': [
    getPlayerCoordinates(0, 1, 10),
    getPlayerCoordinates(0, 4, 120),
    getPlayerCoordinates(1, 4, 106),
    getPlayerCoordinates(2, 4, 106),
    getPlayerCoordinates(3, 4, 120),
    getPlayerCoordinates(0, 1, 210),
    getPlayerCoordinates(0, 2, 260, -0.075),
    getPlayerCoordinates(1, 2, 260, 0.075),
    getPlayerCoordinates(0, 1, 330),
    getPlayerCoordinates(0, 2, 390, -0.025),
    getPlayerCoordinates(1, 2, 390, 0.025),
  ],
};
