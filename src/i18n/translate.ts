import { Locales } from '@/constants/locales';
import { upperFirst } from '@/utils/upperFirst';
import { englishGBTranslations, type PluralForms } from './englishGBTranslations';
import { englishUSTranslations } from './englishUSTranslations';

type NestedKeys<Node, Path extends string> = Node extends string
  ? Path
  : | (keyof Node extends keyof PluralForms ? Path : never)
    | { [Name in keyof Node & string]: NestedKeys<Node[Name], `${Path}.${Name}`> }[keyof Node & string];
type DottedKeys<Table> = { [Group in keyof Table & string]: NestedKeys<Table[Group], Group> }[keyof Table & string];

/** Dotted key of a text, such as "card.reward". */
export type TextKey = DottedKeys<typeof englishGBTranslations>;

/** Values for the placeholders of a text. `count` also selects the plural form. */
export type PlaceholderValues = Record<string, string | number>;

interface TextTree {
  readonly [name: string]: string | TextTree | undefined;
}

/**
 * Functions that return the texts that differ from British English. The large French table is loaded only when needed.
 */
const translationLoaders: Partial<Record<Locales, () => TextTree>> = {
  [Locales.enUs]: () => englishUSTranslations,
  [Locales.fr]: () => (require('./frenchTranslations') as typeof import('./frenchTranslations')).frenchTranslations,
};

const findText = (table: TextTree | undefined, key: string): string | PluralForms | undefined => {
  let node: TextTree[string] = table;
  for (const name of key.split('.')) node = typeof node === 'object' ? node[name] : undefined;
  return typeof node === 'string' || typeof node?.other === 'string' ? (node as string | PluralForms) : undefined;
};

/**
 * Replaces the space that French has before `?`, `!` and `:` with a no-break space, so that these marks never start a
 * line.
 */
const insertNoBreakSpaces = (text: string) => text.replace(/ (?=[?!:])/g, '\u00A0');
const fixPunctuationSpacing = (entry: string | PluralForms): string | PluralForms =>
  typeof entry === 'string'
    ? insertNoBreakSpaces(entry)
    : (Object.fromEntries(
        Object.entries(entry).map(([form, text]) => [form, insertNoBreakSpaces(text)]),
      ) as PluralForms);

/** Caches texts, because lists look up the same few repeatedly while scrolling. */
const textCache: Partial<Record<Locales, Map<string, string | PluralForms>>> = {};

/**
 * Returns `zero` for 0 if it exists, `one` for exactly 1, and `other` for all other counts. Every language uses these
 * rules.
 */
const selectPluralForm = ({ zero, one, other }: PluralForms, count?: string | number) =>
  (count === 0 ? zero : count === 1 ? one : other) ?? other;

let defaultLocale: Locales = Locales.enGb;

/** Sets the language for translations that don't specify a `locale`. */
export const setI18nLanguage = (locale: Locales) => {
  defaultLocale = locale;
};

/** Translates a text for use inside a sentence. Missing texts fall back to British English. */
export const translate = (key: TextKey, values: PlaceholderValues = {}, locale: Locales = defaultLocale): string => {
  const cachedTexts = (textCache[locale] ??= new Map());
  let entry = cachedTexts.get(key);
  if (entry === undefined) {
    const translation = findText(translationLoaders[locale]?.(), key) ?? findText(englishGBTranslations, key);
    entry = fixPunctuationSpacing(translation ?? '');
    cachedTexts.set(key, entry);
  }
  const text = typeof entry === 'string' ? entry : selectPluralForm(entry, values.count);
  return text.includes('{{') ? text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? '')) : text;
};

/** Translates a text for use on its own, and capitalizes its first letter. */
export const t = (key: TextKey, values?: PlaceholderValues, locale?: Locales) =>
  upperFirst(translate(key, values, locale));

/** Whether a text exists for a key that was built from data. */
export const isTextKey = (key: string): key is TextKey => findText(englishGBTranslations, key) !== undefined;
