import { memoizeByKey } from './memoizeByKey';

// Replacements for Latin letters that Unicode normalization doesn't split into a base letter and an accent.
const LETTER_REPLACEMENTS: Record<string, string> = {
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
const SPECIAL_LETTERS_PATTERN = new RegExp(`[${Object.keys(LETTER_REPLACEMENTS).join('')}]`, 'g');

/**
 * Returns the text in lowercase, without accents, for searches: "São " and "SAO" both become "sao". Also removes the
 * space that keyboards add after a word.
 */
export const foldAccents = (text = ''): string =>
  text
    .trim()
    .toLowerCase()
    .replace(SPECIAL_LETTERS_PATTERN, (letter) => LETTER_REPLACEMENTS[letter]!)
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

const PUNCTUATION_PATTERN = /[\s!-/:-@[-`{-~’·\u2010-\u2015]+/g;
/**
 * Prepares a name for use as a title: "McNéal-Ott" becomes "mc neal ott". A capital letter or a digit inside a word
 * starts a new word.
 */
export const normalizeTitle = (text: string): string =>
  foldAccents(
    text
      .normalize('NFD')
      .replace(/[\u0300-\u036f'’]/g, '')
      .replace(/([a-z])([A-Z])/g, '$1 $2')
      .replace(/([A-Z])([A-Z][a-z])/g, '$1 $2')
      .replace(/([A-Za-z])(\d)/g, '$1 $2')
      .replace(/(\d)([A-Za-z])/g, '$1 $2'),
  )
    .replace(PUNCTUATION_PATTERN, ' ')
    .trim();

/**
 * Prepares a name or a search text for comparison. For "Ana Lima Costa", `joinedEndings` is " analimacosta limacosta
 * costa", which makes spaces optional in searches. Results are cached because each keystroke searches the same names.
 */
const toSearchable = memoizeByKey((name) => {
  const words = foldAccents(name).split(PUNCTUATION_PATTERN).filter(Boolean);
  const joinedEndings = words.map((_, i) => ` ${words.slice(i).join('')}`);
  return { words: words.join(' '), joined: words.join(''), joinedEndings: joinedEndings.join('') };
});
/**
 * Whether the search text matches one of the names. "marie orv " matches "Marie Orvélin" and "marie-orvelin", and an
 * empty text matches everything. Spaces are optional if the text begins at the start of a word: "marieorv" matches too,
 * but "ana" doesn't match "Jean André".
 */
export const matchesSearch = (searchText: string, ...names: (string | undefined)[]): boolean => {
  const search = toSearchable(searchText);
  return names.some((name = '') => {
    const { words, joinedEndings } = toSearchable(name);
    return words.includes(search.words) || joinedEndings.includes(` ${search.joined}`);
  });
};
