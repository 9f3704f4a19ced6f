import { readFileSync } from 'node:fs';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { PixelRatio, Platform } from 'react-native';
import { FONT_FACES } from '@/platform/fontFaces';
import { childrenOf, styleOf, type Fiber } from './reactTree';

/** A part of a text in one look. */
export interface Run {
  text: string;
  style: Record<string, any>;
}
export interface TextNode {
  props: any;
  style: Record<string, any>;
  /** What a text, or the field for one, says. */
  runs?: Run[];
}
interface Face {
  family: string;
  size: number;
  spacing: number;
}
interface Part extends Run {
  face: Face;
  width: number;
}
interface Line {
  parts: Part[];
  /** Without the blanks at its end. */
  width: number;
  /** A word had to be broken: the line has no room for it. */
  isBroken?: boolean;
  /** It begins where the text itself says so. */
  isNew?: boolean;
  top: number;
  /** Where its letters stand. */
  foot: number;
  height: number;
}
/** A text as it stands in its box. */
export interface SetText {
  lines: Line[];
  width: number;
  height: number;
  /** How much of its size is left, where letters shrink to fit. */
  share: number;
  /** What had no room: the last line ends with an ellipsis in its place. */
  rest: Part[];
}

/** In parts of a letter's size: above and below the line, then with what Android adds to the first and the last one. */
interface Heights {
  up: number;
  down: number;
  paddedUp: number;
  paddedDown: number;
}
const readHeights = (file: string): Heights => {
  const font = readFileSync(file);
  const table = (tag: string) => {
    for (let at = 12; at < 12 + 16 * font.readUInt16BE(4); at += 16)
      if (font.toString('latin1', at, at + 4) === tag) return font.readUInt32BE(at + 8);
    throw new Error(`${file} has no table ${tag}`);
  };
  const [head, lines] = [table('head'), table('hhea')];
  const size = (at: number) => font.readInt16BE(at) / font.readUInt16BE(head + 18);
  return { up: size(lines + 4), down: -size(lines + 6), paddedUp: size(head + 42), paddedDown: -size(head + 38) };
};
const heights: Record<string, Heights> = {};
for (const [family, { uri }] of Object.entries(FONT_FACES as Record<string, { uri: string }>)) {
  GlobalFonts.registerFromPath(uri, family);
  heights[family] = readHeights(uri);
}

/** Texts without a face of the app's are few: its own regular one comes close to the phones'. */
export const faceOf = ({ fontFamily, fontSize = 14, letterSpacing = 0 }: Record<string, any>, share = 1): Face => ({
  family: fontFamily in heights ? fontFamily : 'interRegular',
  size: share === 1 ? fontSize : Math.max(4, fontSize * share),
  spacing: letterSpacing,
});

const ruler = createCanvas(1, 1).getContext('2d');
const widths = new Map<string, number>();
export const widthOf = (text: string, { family, size, spacing }: Face) => {
  const key = `${family} ${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    ruler.font = `100px ${family}`;
    width = ruler.measureText(text).width / 100;
    widths.set(key, width);
  }
  return width * size + spacing * text.length;
};

const INHERITED = ['fontFamily', 'fontSize', 'color', 'lineHeight', 'letterSpacing', 'textTransform'];
/** The words of a text and of those inside it, which look like it unless they say otherwise. */
export const runsOf = (fiber: Fiber, outer: object = {}): Run[] => {
  const own = Object.entries(styleOf(fiber.memoizedProps)).filter(([name]) => INHERITED.includes(name));
  const style = { ...outer, ...Object.fromEntries(own) };
  return childrenOf(fiber).flatMap((child) => {
    if (typeof child === 'string') return [{ text: cased(child, style), style }];
    return child.type === 'Text' ? runsOf(child, style) : [{ text: '▢', style }];
  });
};
const cased = (text: string, { textTransform }: Record<string, any>) => {
  if (textTransform === 'uppercase') return text.toUpperCase();
  if (textTransform === 'lowercase') return text.toLowerCase();
  return textTransform === 'capitalize' ? text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase()) : text;
};
export const textOf = ({ runs = [] }: TextNode) => runs.map(({ text }) => text).join('');

const emptyLine = (isNew = false): Line => ({ parts: [], width: 0, isNew, top: 0, foot: 0, height: 0 });
/** How many of the letters have room; one at least. */
const lettersWithin = (width: number, text: string, face: Face) => {
  let count = text.length;
  while (count > 1 && widthOf(text.slice(0, count), face) > width) count--;
  return count;
};
const breakLines = (runs: Run[], width: number, share: number) => {
  const lines = [emptyLine()];
  let filled = 0;
  const end = (isNew?: boolean) => {
    lines.push(emptyLine(isNew));
    filled = 0;
  };
  const add = (text: string, { style }: Run, face: Face) => {
    const part = { text, style, face, width: widthOf(text, face) };
    const line = lines.at(-1)!;
    line.parts.push(part);
    line.width = filled + widthOf(text.trimEnd(), face);
    filled += part.width;
  };
  for (const run of runs) {
    const face = faceOf(run.style, share);
    for (const word of run.text.split(/(\n)|(?<=[ \-–])/).filter(Boolean)) {
      if (word === '\n') {
        if (!filled) add('', run, face); // an empty line is as high as others
        end(true);
        continue;
      }
      const isTooLong = (text: string) => filled + widthOf(text.trimEnd(), face) > width + 0.05;
      if (filled && isTooLong(word)) end();
      let rest = word;
      while (rest.length > 1 && width > 0 && isTooLong(rest)) {
        const count = lettersWithin(width, rest, face);
        add(rest.slice(0, count), run, face);
        lines.at(-1)!.isBroken = true;
        rest = rest.slice(count);
        if (rest) end();
      }
      if (rest) add(rest, run, face);
    }
  }
  lines.at(-1)!.width = filled; // blanks count where nothing follows them
  return lines.filter(({ parts, isNew }) => parts.length || isNew);
};

const isAndroid = Platform.OS === 'android';
const pixels = (length: number, round: (value: number) => number) =>
  round(length * PixelRatio.get()) / PixelRatio.get();

/** Puts the lines below one another, and gives the height of all. */
const stackLines = (lines: Line[], isPadded: boolean) => {
  let top = 0;
  lines.forEach((line, index) => {
    let [up, down] = [0, 0];
    for (const { face, style } of line.parts) {
      const own = heights[face.family]!;
      let [above, below] = [face.size * own.up, face.size * own.down];
      if (isAndroid) [above, below] = [pixels(above, Math.round), pixels(below, Math.round)];
      if (style.lineHeight !== undefined) {
        const extra = (style.lineHeight - above - below) / 2;
        [above, below] = [above + extra, below + extra];
      } else if (isAndroid && isPadded) {
        if (index === 0) above = pixels(face.size * own.paddedUp, Math.ceil);
        if (index === lines.length - 1) below = pixels(face.size * own.paddedDown, Math.ceil);
      }
      [up, down] = [Math.max(up, above), Math.max(down, below)];
    }
    Object.assign(line, { top, foot: top + up, height: up + down });
    top += up + down;
  });
  return top;
};

/** Sets a text into a box: breaks its lines, shrinks its letters where it may, and leaves out what has no room. */
export const setText = ({ runs = [], props, style }: TextNode, width: number, height = Infinity): SetText => {
  const { numberOfLines = 0, adjustsFontSizeToFit } = props;
  const most = numberOfLines || Infinity;
  const set = (share: number) => {
    const lines = breakLines(runs, width, share);
    const shown = lines.slice(0, most);
    const whole = stackLines(shown, style.includeFontPadding !== false);
    const isBroken = most === 1 && lines.some((line) => line.isBroken);
    return { lines, shown, share, height: whole, fits: lines.length <= most && whole <= height + 0.05 && !isBroken };
  };
  let done = set(1);
  if (adjustsFontSizeToFit && !done.fits) {
    let [fitting, tooLarge] = [0.02, 1];
    for (let round = 0; round < 9; round++) {
      const middle = (fitting + tooLarge) / 2;
      if (set(middle).fits) fitting = middle;
      else tooLarge = middle;
    }
    done = set(fitting);
  }
  const { lines, shown, share } = done;
  const widest = Math.max(0, ...shown.map((line) => line.width));
  // Once a line is full, a text takes all the room there is.
  const isFull = Number.isFinite(width) && lines.slice(1).some(({ isNew }) => !isNew);
  return {
    lines: shown,
    width: pixels(isFull ? width : Math.min(widest, width), Math.ceil),
    height: pixels(done.height, Math.ceil),
    share,
    rest: lines.slice(most).flatMap(({ parts }) => parts),
  };
};
