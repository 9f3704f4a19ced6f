import { encodePng, type Color } from './png';
import { hashText } from './random';

/** URL scheme of pictures in the server's data. It is replaced by the server's address in responses. */
export const PICTURE_SCHEME = 'picture://';
export const PICTURE_PATH_PREFIX = '/img/';
/** Whether the path belongs to a picture, including pictures that the app loads from other sites. */
export const isPicturePath = (path: string) => /^\/(img|flags-iso|competition)\//.test(path);

const MAX_PICTURE_WIDTH = 1280;

// A dot-matrix font. Each character has seven rows of five dots, and each row is one base-32 digit.
const GLYPHS: Record<string, string> = Object.fromEntries(
  (
    'A ehhvhhh B uhhuhhu C ehggghe D uhhhhhu E vgguggv F vgguggg G ehgnhhf H hhhvhhh I e44444e J 72222ic K hikokih ' +
    'L ggggggv M hrllhhh N hhpljhh O ehhhhhe P uhhuggg Q ehhhlid R uhhukih S fgge11u T v444444 U hhhhhhe V hhhhha4 ' +
    'W hhhllla X hha4ahh Y hha4444 Z v1248gv 0 ehjlphe 1 4c4444e 2 eh1248v 3 v2421he 4 26aiv22 5 vgu11he 6 68guhhe ' +
    '7 v124888 8 ehhehhe 9 ehhf12c'
  )
    .split(' ')
    .flatMap((part, i, all) => (i % 2 ? [] : [[part, all[i + 1] ?? '']])),
);
const hasDot = (letter: string | undefined, x: number, y: number) =>
  (parseInt(GLYPHS[letter ?? '']?.[y] ?? '0', 32) >> (4 - x)) % 2 === 1;

export interface Drawing {
  /** Only the first four characters are shown. */
  text: string;
  back: Color;
  front: Color;
  /** What is drawn behind the text. A `player` wears a shirt in the color `back`. */
  shape?: 'disc' | 'shield' | 'player';
  /** Color behind a player, if any. */
  ground?: Color;
  /** Height divided by width. */
  ratio?: number;
  /** Width of the player relative to the picture. 1 is the full width. */
  size?: number;
}

/** Indexes of the colors in a picture's palette. */
const CLEAR_INDEX = 0;
const BACK_INDEX = 1;
const FRONT_INDEX = 2;
const SKIN_INDEX = 3;
const HAIR_INDEX = 4;
const GROUND_INDEX = 5;

const SKIN_COLORS: Color[] = [
  [241, 205, 178],
  [224, 172, 138],
  [176, 120, 84],
  [116, 76, 54],
];
const HAIR_COLORS: Color[] = [
  [34, 28, 28],
  [84, 56, 36],
  [150, 104, 58],
  [54, 40, 34],
];

// In the following functions, coordinates run from -1 to 1 in both directions, with 0 in the center.

const isInEllipse = (x: number, y: number, width: number, height: number) => (x / width) ** 2 + (y / height) ** 2 <= 1;
/** Returns the palette index for a point of a player's head and shoulders. */
const getPlayerColorIndex = (x: number, y: number) => {
  if (isInEllipse(x, y + 0.42, 0.33, 0.42))
    return y < -0.62 || (Math.abs(x) > 0.26 && y < -0.4) ? HAIR_INDEX : SKIN_INDEX;
  if (Math.abs(x) < 0.14 && y > -0.2 && y < 0.12) return SKIN_INDEX;
  return isInEllipse(x, y - 1.1, 0.92, 1.08) && y < 1 ? BACK_INDEX : CLEAR_INDEX;
};

const isInShape = (shape: Drawing['shape'], x: number, y: number) => {
  if (shape === 'disc' || (shape === 'shield' && y > 0)) return x ** 2 + y ** 2 <= 1;
  return Math.abs(x) <= 1 && Math.abs(y) <= 1;
};
/** Where the border begins, from 0 in the center to 1 at the edge. Light shapes need a border on light screens. */
const BORDER_START = 0.93;
const getShapeColorIndex = (shape: Drawing['shape'], x: number, y: number) => {
  if (!isInShape(shape, x, y)) return CLEAR_INDEX;
  return shape && !isInShape(shape, x / BORDER_START, y / BORDER_START) ? FRONT_INDEX : BACK_INDEX;
};

/** Returns the drawing as a PNG. For an SVG, browsers need four times as much CPU time. */
export const drawPng = ({ text, back, front, shape, ground, ratio = 1, size = 1 }: Drawing, requestedWidth: number) => {
  const width = Math.min(Math.max(Math.round(requestedWidth), 1), MAX_PICTURE_WIDTH);
  const height = Math.round(width * ratio);
  const isPlayer = shape === 'player';
  const shapeWidth = width * size;
  // Scores and prices cover the lower edge of a card, so its player ends above them.
  const bottom = ground ? height * 0.84 : height;

  const letters = text.toUpperCase().slice(0, 4);
  const dotSize = (shapeWidth * (isPlayer ? 0.42 : 0.6)) / Math.max(letters.length * 6 - 1, 11);
  const left = (width - (letters.length * 6 - 1) * dotSize) / 2;
  const top = isPlayer ? bottom - shapeWidth * 0.34 : (height - 7 * dotSize) / 2;
  const isTextPixel = (column: number, row: number) => {
    const [dotColumn, dotRow] = [Math.floor((column - left) / dotSize), Math.floor((row - top) / dotSize)];
    const isInCharacter = dotColumn >= 0 && dotRow >= 0 && dotRow < 7 && dotColumn % 6 < 5;
    return isInCharacter && hasDot(letters[Math.floor(dotColumn / 6)], dotColumn % 6, dotRow);
  };

  const hash = hashText(text + back.join());
  const [skin, hair] = [SKIN_COLORS[hash % SKIN_COLORS.length]!, HAIR_COLORS[(hash >>> 8) % HAIR_COLORS.length]!];
  return encodePng(width, height, [[0, 0, 0, 0], back, front, skin, hair, ground ?? back], (column, row) => {
    if (isTextPixel(column, row)) return FRONT_INDEX;
    const x = ((column + 0.5) * 2 - width) / shapeWidth;
    if (!isPlayer) return getShapeColorIndex(shape, x, ((row + 0.5) / height) * 2 - 1);
    return getPlayerColorIndex(x, 1 - ((bottom - row - 0.5) / shapeWidth) * 2) || (ground ? GROUND_INDEX : CLEAR_INDEX);
  });
};

const toRgb = ([red, green, blue]: Color) => `rgb(${red},${green},${blue})`;
/** Returns a simplified version of the picture as SVG. */
export const drawSvg = ({ text, back, front, shape }: Drawing) => {
  const shapeTag = shape ? '<circle cx="50" cy="50" r="47"' : '<rect x="3" y="3" width="94" height="94"';
  const letters = text
    .toUpperCase()
    .slice(0, 4)
    .replace(/[^A-Z0-9]/g, '');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${shapeTag} fill="${toRgb(back)}" stroke="${toRgb(front)}" stroke-width="6"/>
<text x="50" y="61" text-anchor="middle" font-family="sans-serif" font-size="32" fill="${toRgb(front)}">${letters}</text></svg>`;
};

/** Returns a color for a record that has none of its own. The same id always gets the same color. */
export const fallbackColorOf = (id: string): Color => {
  const hash = hashText(id);
  return [60 + (hash % 120), 60 + ((hash >>> 8) % 120), 60 + ((hash >>> 16) % 120)];
};
/** Returns the first letters of the id's first and last words. */
export const initialsOf = (id: string) => {
  const words = id.split(/[^a-z0-9]+/i).filter(Boolean);
  return [words[0], words.length > 1 ? words.at(-1) : ''].map((word) => word?.[0] ?? '').join('');
};
