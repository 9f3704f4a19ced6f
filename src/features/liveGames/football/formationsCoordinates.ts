import { PLAYER_ON_FIELD_WIDTH } from '@/theme/liveGameSizes';
import { layout } from '@/theme/sizes';

/** Where a player stands: the top left corner of his box. */
export interface PlaceOnField {
  left: number;
  top: number;
}

/** `shift` moves him sideways, by a share of the screen's width. */
const place = (indexOnLine: number, playersOnLine: number, top: number, shift = 0): PlaceOnField => {
  const gap = (layout.width - PLAYER_ON_FIELD_WIDTH * playersOnLine) / (playersOnLine + 1);
  return { left: (indexOnLine + 1) * gap + indexOnLine * PLAYER_ON_FIELD_WIDTH + shift * layout.width, top };
};

/** Formations with too many lines for a pitch: their players have places of their own, from the goalkeeper on. */
export const FORMATIONS_COORDINATES: Partial<Record<string, readonly PlaceOnField[]>> = {
  '4-1-2-1-2': [
    place(0, 1, 10),
    place(0, 4, 120),
    place(1, 4, 106),
    place(2, 4, 106),
    place(3, 4, 120),
    place(0, 1, 210),
    place(0, 2, 260, -0.075),
    place(1, 2, 260, 0.075),
    place(0, 1, 330),
    place(0, 2, 390, -0.025),
    place(1, 2, 390, 0.025),
  ],
};
