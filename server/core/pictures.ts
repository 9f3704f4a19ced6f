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
  shape?: 'disc' | 'shield';
  /** Height by width. */
  ratio?: number;
}

const CLEAR = 0;
const BACK = 1;
const FRONT = 2;

/** Whether a point lies within a shape; both run from -1 to 1, and the middle is 0. */
const isInside = (shape: Drawing['shape'], x: number, y: number) => {
  if (shape === 'disc' || (shape === 'shield' && y > 0)) return x ** 2 + y ** 2 <= 1;
  return Math.abs(x) <= 1 && Math.abs(y) <= 1;
};
/** So far the edge reaches inwards: light shapes need one on light screens. */
const EDGE = 0.93;

export const drawPicture = ({ text, back, front, shape, ratio = 1 }: Drawing, asked: number) => {
  const width = Math.min(Math.max(Math.round(asked), 1), LARGEST);
  const height = Math.round(width * ratio);
  const letters = text.toUpperCase().slice(0, 4);
  const dot = (width * 0.6) / Math.max(letters.length * 6 - 1, 11);
  const left = (width - (letters.length * 6 - 1) * dot) / 2;
  const top = (height - 7 * dot) / 2;
  return pngOf(width, height, [[0, 0, 0, 0], back, front], (column, line) => {
    const [x, y] = [((column + 0.5) / width) * 2 - 1, ((line + 0.5) / height) * 2 - 1];
    if (!isInside(shape, x, y)) return CLEAR;
    if (shape && !isInside(shape, x / EDGE, y / EDGE)) return FRONT;
    const [across, down] = [Math.floor((column - left) / dot), Math.floor((line - top) / dot)];
    const isLetter = across >= 0 && down >= 0 && down < 7 && across % 6 < 5;
    return isLetter && isDot(letters[Math.floor(across / 6)], across % 6, down) ? FRONT : BACK;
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
