import { pngOf, type Colour } from './png';
import { hashOf } from './random';

/** How records name their pictures: the answer gets the address of whoever asks in its place. */
export const PICTURES = 'picture://';
export const PICTURES_PATH = '/img/';
/** Where the app asks for pictures of other sites. */
export const isPicture = (path: string) => /^\/(img|flags-iso|competition)\//.test(path);

const LARGEST = 1280;

// Each letter has seven lines of five dots, and each line is one digit to the base 32.
const LETTERS: Record<string, string> = Object.fromEntries(
  (
    'A ehhvhhh B uhhuhhu C ehggghe D uhhhhhu E vgguggv F vgguggg G ehgnhhf H hhhvhhh I e44444e J 72222ic K hikokih ' +
    'L ggggggv M hrllhhh N hhpljhh O ehhhhhe P uhhuggg Q ehhhlid R uhhukih S fgge11u T v444444 U hhhhhhe V hhhhha4 ' +
    'W hhhllla X hha4ahh Y hha4444 Z v1248gv 0 ehjlphe 1 4c4444e 2 eh1248v 3 v2421he 4 26aiv22 5 vgu11he 6 68guhhe ' +
    '7 v124888 8 ehhehhe 9 ehhf12c'
  )
    .split(' ')
    .flatMap((part, i, all) => (i % 2 ? [] : [[part, all[i + 1] ?? '']])),
);
const isDot = (letter: string | undefined, x: number, y: number) =>
  (parseInt(LETTERS[letter ?? '']?.[y] ?? '0', 32) >> (4 - x)) % 2 === 1;

export interface Drawing {
  /** Up to four letters or digits. */
  text: string;
  back: Colour;
  front: Colour;
  /** A player wears `back`, with `front` on it. */
  shape?: 'disc' | 'shield' | 'player';
  /** What a player stands before, if anything. */
  ground?: Colour;
  /** Height by width. */
  ratio?: number;
  /** How much of the width a player takes. */
  size?: number;
}

/** What a point of a picture shows, by the place of its colour. */
const CLEAR = 0;
const BACK = 1;
const FRONT = 2;
const SKIN = 3;
const HAIR = 4;
const GROUND = 5;

const SKINS: Colour[] = [
  [241, 205, 178],
  [224, 172, 138],
  [176, 120, 84],
  [116, 76, 54],
];
const HAIRS: Colour[] = [
  [34, 28, 28],
  [84, 56, 36],
  [150, 104, 58],
  [54, 40, 34],
];

// Points run from -1 to 1 both ways, and the middle is 0.

const isWithin = (x: number, y: number, width: number, height: number) => (x / width) ** 2 + (y / height) ** 2 <= 1;
/** His head and shoulders. */
const playerAt = (x: number, y: number) => {
  if (isWithin(x, y + 0.42, 0.33, 0.42)) return y < -0.62 || (Math.abs(x) > 0.26 && y < -0.4) ? HAIR : SKIN;
  if (Math.abs(x) < 0.14 && y > -0.2 && y < 0.12) return SKIN;
  return isWithin(x, y - 1.1, 0.92, 1.08) && y < 1 ? BACK : CLEAR;
};

const isInside = (shape: Drawing['shape'], x: number, y: number) => {
  if (shape === 'disc' || (shape === 'shield' && y > 0)) return x ** 2 + y ** 2 <= 1;
  return Math.abs(x) <= 1 && Math.abs(y) <= 1;
};
/** So far the edge reaches inwards: light shapes need one on light screens. */
const EDGE = 0.93;
const shapeAt = (shape: Drawing['shape'], x: number, y: number) => {
  if (!isInside(shape, x, y)) return CLEAR;
  return shape && !isInside(shape, x / EDGE, y / EDGE) ? FRONT : BACK;
};

export const drawPicture = ({ text, back, front, shape, ground, ratio = 1, size = 1 }: Drawing, asked: number) => {
  const width = Math.min(Math.max(Math.round(asked), 1), LARGEST);
  const height = Math.round(width * ratio);
  const isPlayer = shape === 'player';
  const wide = width * size;
  // Scores and prices lie over the lower edge of a card: its player stands above them.
  const bottom = ground ? height * 0.84 : height;

  const letters = text.toUpperCase().slice(0, 4);
  const dot = (wide * (isPlayer ? 0.42 : 0.6)) / Math.max(letters.length * 6 - 1, 11);
  const left = (width - (letters.length * 6 - 1) * dot) / 2;
  const top = isPlayer ? bottom - wide * 0.34 : (height - 7 * dot) / 2;
  const isLetter = (column: number, line: number) => {
    const [across, down] = [Math.floor((column - left) / dot), Math.floor((line - top) / dot)];
    const isPlace = across >= 0 && down >= 0 && down < 7 && across % 6 < 5;
    return isPlace && isDot(letters[Math.floor(across / 6)], across % 6, down);
  };

  const looks = hashOf(text + back.join());
  const [skin, hair] = [SKINS[looks % SKINS.length]!, HAIRS[(looks >>> 8) % HAIRS.length]!];
  return pngOf(width, height, [[0, 0, 0, 0], back, front, skin, hair, ground ?? back], (column, line) => {
    if (isLetter(column, line)) return FRONT;
    const x = ((column + 0.5) * 2 - width) / wide;
    if (!isPlayer) return shapeAt(shape, x, ((line + 0.5) / height) * 2 - 1);
    return playerAt(x, 1 - ((bottom - line - 0.5) / wide) * 2) || (ground ? GROUND : CLEAR);
  });
};

const hex = ([red, green, blue]: Colour) => `rgb(${red},${green},${blue})`;
/** The same for those who want vectors. */
export const drawVector = ({ text, back, front, shape }: Drawing) => {
  const area = shape ? '<circle cx="50" cy="50" r="47"' : '<rect x="3" y="3" width="94" height="94"';
  const letters = text
    .toUpperCase()
    .slice(0, 4)
    .replace(/[^A-Z0-9]/g, '');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${area} fill="${hex(back)}" stroke="${hex(front)}" stroke-width="6"/>
<text x="50" y="61" text-anchor="middle" font-family="sans-serif" font-size="32" fill="${hex(front)}">${letters}</text></svg>`;
};

/** For records without colours of their own. */
export const colourOf = (id: string): Colour => {
  const hash = hashOf(id);
  return [60 + (hash % 120), 60 + ((hash >>> 8) % 120), 60 + ((hash >>> 16) % 120)];
};
/** Of the first word and the last. */
export const initialsOf = (id: string) => {
  const words = id.split(/[^a-z0-9]+/i).filter(Boolean);
  return [words[0], words.length > 1 ? words.at(-1) : ''].map((word) => word?.[0] ?? '').join('');
};
