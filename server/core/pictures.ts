import { encodePng, type Color } from './png';
import { hashText } from './random';

/** URL scheme of pictures in the server's data. Responses contain this server's address instead. */
export const PICTURE_SCHEME = 'picture://';
export const PICTURES_PATH = '/img/';
/** Whether the path belongs to a picture, including pictures that the app loads from other sites. */
export const isPicture = (path: string) => /^\/(img|flags-iso|competition)\//.test(path);

const MAX_WIDTH = 1280;

// Each character has seven lines of five dots. Each line is one base-32 digit.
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
  /** Up to four letters or digits. */
  text: string;
  back: Color;
  front: Color;
  /** A player wears a shirt in the color `back`, with the text in the color `front`. */
  shape?: 'disc' | 'shield' | 'player';
  /** Color behind a player, if any. */
  ground?: Color;
  /** Height divided by width. */
  ratio?: number;
  /** Width of the player relative to the picture. 1 is the full width. */
  size?: number;
}

/** Palette indexes of what a pixel can show. */
const CLEAR = 0;
const BACK = 1;
const FRONT = 2;
const SKIN = 3;
const HAIR = 4;
const GROUND = 5;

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
  if (isInEllipse(x, y + 0.42, 0.33, 0.42)) return y < -0.62 || (Math.abs(x) > 0.26 && y < -0.4) ? HAIR : SKIN;
  if (Math.abs(x) < 0.14 && y > -0.2 && y < 0.12) return SKIN;
  return isInEllipse(x, y - 1.1, 0.92, 1.08) && y < 1 ? BACK : CLEAR;
};

const isInside = (shape: Drawing['shape'], x: number, y: number) => {
  if (shape === 'disc' || (shape === 'shield' && y > 0)) return x ** 2 + y ** 2 <= 1;
  return Math.abs(x) <= 1 && Math.abs(y) <= 1;
};
/** Where the border begins, from 0 in the center to 1 at the edge. Light shapes need a border on light screens. */
const BORDER_START = 0.93;
const getShapeColorIndex = (shape: Drawing['shape'], x: number, y: number) => {
  if (!isInside(shape, x, y)) return CLEAR;
  return shape && !isInside(shape, x / BORDER_START, y / BORDER_START) ? FRONT : BACK;
};

export const drawPng = ({ text, back, front, shape, ground, ratio = 1, size = 1 }: Drawing, requestedWidth: number) => {
  const width = Math.min(Math.max(Math.round(requestedWidth), 1), MAX_WIDTH);
  const height = Math.round(width * ratio);
  const isPlayer = shape === 'player';
  const shapeWidth = width * size;
  // Scores and prices cover the lower edge of a card, so its player ends above them.
  const bottom = ground ? height * 0.84 : height;

  const letters = text.toUpperCase().slice(0, 4);
  const dotSize = (shapeWidth * (isPlayer ? 0.42 : 0.6)) / Math.max(letters.length * 6 - 1, 11);
  const left = (width - (letters.length * 6 - 1) * dotSize) / 2;
  const top = isPlayer ? bottom - shapeWidth * 0.34 : (height - 7 * dotSize) / 2;
  const isTextPixel = (column: number, line: number) => {
    const [dotColumn, dotLine] = [Math.floor((column - left) / dotSize), Math.floor((line - top) / dotSize)];
    const isInCharacter = dotColumn >= 0 && dotLine >= 0 && dotLine < 7 && dotColumn % 6 < 5;
    return isInCharacter && hasDot(letters[Math.floor(dotColumn / 6)], dotColumn % 6, dotLine);
  };

  const hash = hashText(text + back.join());
  const [skin, hair] = [SKIN_COLORS[hash % SKIN_COLORS.length]!, HAIR_COLORS[(hash >>> 8) % HAIR_COLORS.length]!];
  return encodePng(width, height, [[0, 0, 0, 0], back, front, skin, hair, ground ?? back], (column, line) => {
    if (isTextPixel(column, line)) return FRONT;
    const x = ((column + 0.5) * 2 - width) / shapeWidth;
    if (!isPlayer) return getShapeColorIndex(shape, x, ((line + 0.5) / height) * 2 - 1);
    return getPlayerColorIndex(x, 1 - ((bottom - line - 0.5) / shapeWidth) * 2) || (ground ? GROUND : CLEAR);
  });
};

const toRgb = ([red, green, blue]: Color) => `rgb(${red},${green},${blue})`;
/** Returns a simplified version of the picture as SVG. */
export const drawSvg = ({ text, back, front, shape }: Drawing) => {
  const area = shape ? '<circle cx="50" cy="50" r="47"' : '<rect x="3" y="3" width="94" height="94"';
  const letters = text
    .toUpperCase()
    .slice(0, 4)
    .replace(/[^A-Z0-9]/g, '');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${area} fill="${toRgb(back)}" stroke="${toRgb(front)}" stroke-width="6"/>
<text x="50" y="61" text-anchor="middle" font-family="sans-serif" font-size="32" fill="${toRgb(front)}">${letters}</text></svg>`;
};

/** Returns a color for a record that has none of its own. It only depends on the id. */
export const colorOf = (id: string): Color => {
  const hash = hashText(id);
  return [60 + (hash % 120), 60 + ((hash >>> 8) % 120), 60 + ((hash >>> 16) % 120)];
};
/** Returns the initials of the first and the last word. */
export const initialsOf = (id: string) => {
  const words = id.split(/[^a-z0-9]+/i).filter(Boolean);
  return [words[0], words.length > 1 ? words.at(-1) : ''].map((word) => word?.[0] ?? '').join('');
};
