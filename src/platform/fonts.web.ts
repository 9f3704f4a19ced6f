import { FONT_FACES } from './fontFaces';

// Declares the fonts without loading them, because loading all of them at startup would take too long. Browsers load a
// font when a text first needs it. The style element also applies to the copy of the page from which shared images are
// rendered.
const fontFaceRules = Object.entries(FONT_FACES).map(
  ([family, url]) => `@font-face { font-family: "${family}"; src: url("${url}"); }`,
);
document.head.append(Object.assign(document.createElement('style'), { textContent: fontFaceRules.join('\n') }));

export const useAppFonts = (): [boolean, Error | null] => [true, null];
