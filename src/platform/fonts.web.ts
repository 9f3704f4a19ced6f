import { FONT_FACES } from './fontFaces';

// A browser fetches a typeface when a text first needs it: all of them at once would hold up the start.
for (const [family, address] of Object.entries(FONT_FACES))
  document.fonts.add(new FontFace(family, `url("${address}")`));

export const useAppFonts = (): [boolean, Error | null] => [true, null];
