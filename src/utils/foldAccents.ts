import { oncePerKey } from './oncePerKey';

// The Latin letters that are no accented form of a basic one.
const LETTERS: Record<string, string> = {
  æ: 'ae',
  đ: 'd',
  ð: 'd',
  ħ: 'h',
  ı: 'i',
  ĳ: 'ij',
  ĸ: 'k',
  ł: 'l',
  ŀ: 'l',
  ŉ: "'n",
  ŋ: 'n',
  ø: 'o',
  œ: 'oe',
  ß: 'ss',
  ſ: 's',
  ŧ: 't',
  þ: 'th',
};
const SPECIAL = new RegExp(`[${Object.keys(LETTERS).join('')}]`, 'g');

/** The text in small letters without accents, to search in: "São " and "SAO" both give "sao". Keyboards add the blank. */
export const foldAccents = (text = ''): string =>
  text
    .trim()
    .toLowerCase()
    .replace(SPECIAL, (letter) => LETTERS[letter]!)
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

const PUNCTUATION = /[\s!-/:-@[-`{-~’·\u2010-\u2015]+/g;
/**
 * The words of a name, for a title: "McNéal-Ott" gives "mc neal ott". A new word also begins at a capital or a figure
 * inside of one.
 */
export const getTitleWords = (text: string): string =>
  foldAccents(
    text
      .normalize('NFD')
      .replace(/[\u0300-\u036f'’]/g, '')
      .replace(/([a-z])([A-Z])/g, '$1 $2')
      .replace(/([A-Z])([A-Z][a-z])/g, '$1 $2')
      .replace(/([A-Za-z])(\d)/g, '$1 $2')
      .replace(/(\d)([A-Za-z])/g, '$1 $2'),
  )
    .replace(PUNCTUATION, ' ')
    .trim();

/** A search reads the same names at each key. */
const readName = oncePerKey((name) => {
  const words = foldAccents(name).split(PUNCTUATION).filter(Boolean);
  const onwards = words.map((_, i) => ` ${words.slice(i).join('')}`);
  return { words: words.join(' '), squeezed: words.join(''), onwards: onwards.join('') };
});
/**
 * Whether somebody or something is meant by what was typed. Every search of a list goes by it: `names` are what a row shows,
 * and what else one may know. "marie orv " finds "Marie Orvélin" and "marie-orvelin", nothing finds all. Blanks may be left
 * out from the beginning of a word on: "marieorv" finds her too, but "ana" isn't in "Jean André".
 */
export const isNamed = (typed: string, ...names: (string | undefined)[]): boolean => {
  const wanted = readName(typed);
  return names.some((name = '') => {
    const { words, onwards } = readName(name);
    return words.includes(wanted.words) || onwards.includes(` ${wanted.squeezed}`);
  });
};
