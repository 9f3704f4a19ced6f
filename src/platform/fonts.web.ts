import { FONT_FACES } from './fontFaces';

// A browser fetches a typeface when a text first needs it: all of them at once would hold up the start. As a style they
// also hold in the copy of the page that a shared picture is drawn from.
const faces = Object.entries(FONT_FACES).map(
  ([family, address]) => `@font-face { font-family: "${family}"; src: url("${address}"); }`,
);
document.head.append(Object.assign(document.createElement('style'), { textContent: faces.join('\n') }));

export const useAppFonts = (): [boolean, Error | null] => [true, null];
