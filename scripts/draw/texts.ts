import { readFileSync } from 'node:fs';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { PixelRatio, Platform } from 'react-native';
import { FONT_FACES } from '@/platform/fontFaces';
import { getHostChildren, getStyle, type Fiber } from './reactTree';

/** Part of a text that has a single style. */
export interface Run {
  text: string;
  style: Record<string, any>;
}
export interface TextNode {
  props: any;
  style: Record<string, any>;
  /** Content of a text or text field. */
  runs?: Run[];
}
interface Font {
  family: string;
  size: number;
  spacing: number;
}
interface TextPart extends Run {
  font: Font;
  width: number;
}
interface TextLine {
  parts: TextPart[];
  /** Width without trailing spaces, except in the last line, which includes them. */
  width: number;
  /** Whether a word didn't fit and was broken. */
  isBroken?: boolean;
  /** Whether the line starts after a line break in the text itself. */
  startsParagraph?: boolean;
  top: number;
  /** Distance from the top of the text, not of the line. */
  baseline: number;
  height: number;
}
export interface TextLayout {
  lines: TextLine[];
  width: number;
  height: number;
  /** Scale of the font size. Below 1 if the text was shrunk to fit. */
  fontScale: number;
  /** Parts beyond the allowed number of lines. Those that fit are added to the last line, followed by an ellipsis. */
  hiddenParts: TextPart[];
}

/**
 * Distances from the baseline, relative to the font size. Android uses the padded values for the first and last line,
 * unless the text has a line height or no font padding.
 */
interface FontMetrics {
  ascent: number;
  descent: number;
  paddedAscent: number;
  paddedDescent: number;
}
const readFontMetrics = (file: string): FontMetrics => {
  const font = readFileSync(file);
  const getTableOffset = (tag: string) => {
    for (let offset = 12; offset < 12 + 16 * font.readUInt16BE(4); offset += 16)
      if (font.toString('latin1', offset, offset + 4) === tag) return font.readUInt32BE(offset + 8);
    throw new Error(`The font ${file} has no table "${tag}"`);
  };
  const [head, lines] = [getTableOffset('head'), getTableOffset('hhea')];
  const toRelativeSize = (offset: number) => font.readInt16BE(offset) / font.readUInt16BE(head + 18);
  return {
    ascent: toRelativeSize(lines + 4),
    descent: -toRelativeSize(lines + 6),
    paddedAscent: toRelativeSize(head + 42),
    paddedDescent: -toRelativeSize(head + 38),
  };
};
const metricsByFamily: Record<string, FontMetrics> = {};
for (const [family, { uri }] of Object.entries(FONT_FACES as Record<string, { uri: string }>)) {
  GlobalFonts.registerFromPath(uri, family);
  metricsByFamily[family] = readFontMetrics(uri);
}

/** Returns the font of a style. The few texts in the system font get the app's regular font, which is similar. */
export const getFont = (
  { fontFamily, fontSize = 14, letterSpacing = 0 }: Record<string, any>,
  fontScale = 1,
): Font => ({
  family: fontFamily in metricsByFamily ? fontFamily : 'interRegular',
  size: fontScale === 1 ? fontSize : Math.max(4, fontSize * fontScale), // 4 is React Native's minimum font size
  spacing: letterSpacing,
});

const measuringCanvas = createCanvas(1, 1).getContext('2d');
const relativeWidths = new Map<string, number>();
export const measureTextWidth = (text: string, { family, size, spacing }: Font) => {
  const key = `${family} ${text}`;
  let width = relativeWidths.get(key);
  if (width === undefined) {
    measuringCanvas.font = `100px ${family}`;
    width = measuringCanvas.measureText(text).width / 100;
    relativeWidths.set(key, width);
  }
  return width * size + spacing * text.length;
};

const INHERITED_STYLES = ['fontFamily', 'fontSize', 'color', 'lineHeight', 'letterSpacing', 'textTransform'];
/** Returns the content of a text, including the texts nested inside it, which inherit its style. */
export const getTextRuns = (fiber: Fiber, parentStyle: object = {}): Run[] => {
  const own = Object.entries(getStyle(fiber.memoizedProps)).filter(([name]) => INHERITED_STYLES.includes(name));
  const style = { ...parentStyle, ...Object.fromEntries(own) };
  return getHostChildren(fiber).flatMap((child) => {
    if (typeof child === 'string') return [{ text: applyTextTransform(child, style), style }];
    return child.type === 'Text' ? getTextRuns(child, style) : [{ text: '▢', style }];
  });
};
const applyTextTransform = (text: string, { textTransform }: Record<string, any>) => {
  if (textTransform === 'uppercase') return text.toUpperCase();
  if (textTransform === 'lowercase') return text.toLowerCase();
  return textTransform === 'capitalize' ? text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase()) : text;
};
export const getText = ({ runs = [] }: TextNode) => runs.map(({ text }) => text).join('');

const createEmptyLine = (startsParagraph = false): TextLine => ({
  parts: [],
  width: 0,
  startsParagraph,
  top: 0,
  baseline: 0,
  height: 0,
});
/** Returns the number of letters that fit into the width, at least 1. */
const countFittingLetters = (width: number, text: string, font: Font) => {
  let count = text.length;
  while (count > 1 && measureTextWidth(text.slice(0, count), font) > width) count--;
  return count;
};
const breakLines = (runs: Run[], width: number, fontScale: number) => {
  const lines = [createEmptyLine()];
  let filledWidth = 0;
  const startLine = (startsParagraph?: boolean) => {
    lines.push(createEmptyLine(startsParagraph));
    filledWidth = 0;
  };
  const addPart = (text: string, { style }: Run, font: Font) => {
    const part = { text, style, font, width: measureTextWidth(text, font) };
    const line = lines.at(-1)!;
    line.parts.push(part);
    line.width = filledWidth + measureTextWidth(text.trimEnd(), font);
    filledWidth += part.width;
  };
  for (const run of runs) {
    const font = getFont(run.style, fontScale);
    for (const word of run.text.split(/(\n)|(?<=[ \-–])/).filter(Boolean)) {
      if (word === '\n') {
        if (!filledWidth) addPart('', run, font); // gives the empty line the same height as others
        startLine(true);
        continue;
      }
      const isTooLong = (text: string) => filledWidth + measureTextWidth(text.trimEnd(), font) > width + 0.05;
      if (filledWidth && isTooLong(word)) startLine();
      let rest = word;
      while (rest.length > 1 && width > 0 && isTooLong(rest)) {
        const count = countFittingLetters(width, rest, font);
        addPart(rest.slice(0, count), run, font);
        lines.at(-1)!.isBroken = true;
        rest = rest.slice(count);
        if (rest) startLine();
      }
      if (rest) addPart(rest, run, font);
    }
  }
  lines.at(-1)!.width = filledWidth; // trailing spaces count in the last line
  return lines.filter(({ parts, startsParagraph }) => parts.length || startsParagraph);
};

const isAndroid = Platform.OS === 'android';
const roundToPixels = (length: number, round: (value: number) => number) =>
  round(length * PixelRatio.get()) / PixelRatio.get();

/** Sets the vertical position of each line, and returns the total height. */
const stackLines = (lines: TextLine[], hasFontPadding: boolean) => {
  let top = 0;
  lines.forEach((line, index) => {
    let [ascent, descent] = [0, 0];
    for (const { font, style } of line.parts) {
      const own = metricsByFamily[font.family]!;
      let [above, below] = [font.size * own.ascent, font.size * own.descent];
      if (isAndroid) [above, below] = [roundToPixels(above, Math.round), roundToPixels(below, Math.round)];
      if (style.lineHeight !== undefined) {
        const extra = (style.lineHeight - above - below) / 2;
        [above, below] = [above + extra, below + extra];
      } else if (isAndroid && hasFontPadding) {
        if (index === 0) above = roundToPixels(font.size * own.paddedAscent, Math.ceil);
        if (index === lines.length - 1) below = roundToPixels(font.size * own.paddedDescent, Math.ceil);
      }
      [ascent, descent] = [Math.max(ascent, above), Math.max(descent, below)];
    }
    Object.assign(line, { top, baseline: top + ascent, height: ascent + descent });
    top += ascent + descent;
  });
  return top;
};

/** Breaks a text into lines, shrinks it to fit into a box if allowed, and removes the lines beyond `numberOfLines`. */
export const layOutText = ({ runs = [], props, style }: TextNode, width: number, height = Infinity): TextLayout => {
  const { numberOfLines = 0, adjustsFontSizeToFit } = props;
  const maxLines = numberOfLines || Infinity;
  const layOutAtScale = (fontScale: number) => {
    const lines = breakLines(runs, width, fontScale);
    const visibleLines = lines.slice(0, maxLines);
    const totalHeight = stackLines(visibleLines, style.includeFontPadding !== false);
    const isBroken = maxLines === 1 && lines.some((line) => line.isBroken);
    return {
      lines,
      visibleLines,
      fontScale,
      height: totalHeight,
      fits: lines.length <= maxLines && totalHeight <= height + 0.05 && !isBroken,
    };
  };
  let result = layOutAtScale(1);
  if (adjustsFontSizeToFit && !result.fits) {
    let [fittingScale, tooLargeScale] = [0.02, 1];
    for (let round = 0; round < 9; round++) {
      const middle = (fittingScale + tooLargeScale) / 2;
      if (layOutAtScale(middle).fits) fittingScale = middle;
      else tooLargeScale = middle;
    }
    result = layOutAtScale(fittingScale);
  }
  const { lines, visibleLines, fontScale } = result;
  const maxLineWidth = Math.max(0, ...visibleLines.map((line) => line.width));
  // A text that wraps takes the full width.
  const isFullWidth = Number.isFinite(width) && lines.slice(1).some(({ startsParagraph }) => !startsParagraph);
  return {
    lines: visibleLines,
    width: roundToPixels(isFullWidth ? width : Math.min(maxLineWidth, width), Math.ceil),
    height: roundToPixels(result.height, Math.ceil),
    fontScale,
    hiddenParts: lines.slice(maxLines).flatMap(({ parts }) => parts),
  };
};
