import { Locales } from '@/constants/locales';
import { upperFirst } from '@/utils/upperFirst';
import { appTexts } from './appTexts';
import { englishGBTranslations, type PluralForms } from './englishGBTranslations';
import { englishUSTranslations } from './englishUSTranslations';

type KeysOf<Node, Path extends string> = Node extends string
  ? Path
  : | (keyof Node extends keyof PluralForms ? Path : never)
    | { [Name in keyof Node & string]: KeysOf<Node[Name], `${Path}.${Name}`> }[keyof Node & string];
type KeysOfTable<Table> = { [Group in keyof Table & string]: KeysOf<Table[Group], Group> }[keyof Table & string];

/** The dotted key of a text or of a group of plural forms. */
export type TextKey = KeysOfTable<typeof englishGBTranslations> | KeysOfTable<(typeof appTexts)['en-GB']>;

/** Values for the placeholders of a text. `count` also picks its plural form. */
export type TextValues = Record<string, string | number>;

interface TextTree {
  readonly [name: string]: string | TextTree | undefined;
}

/** The app's own texts are there in French too: one that is missing does not compile. */
type AppTexts = { app: Record<keyof (typeof appTexts)['en-GB']['app'], unknown> };

const british: TextTree[] = [englishGBTranslations, appTexts[Locales.enGb]];

/** What other languages say differently. The large French table is loaded only for those who read it. */
const getTranslations: Partial<Record<Locales, () => TextTree[]>> = {
  [Locales.enUs]: () => [englishUSTranslations, appTexts[Locales.enUs]],
  [Locales.fr]: () => [
    (require('./frenchTranslations') as typeof import('./frenchTranslations')).frenchTranslations,
    appTexts[Locales.fr] satisfies AppTexts,
  ],
};

const find = (tables: TextTree[], key: string): string | PluralForms | undefined => {
  const names = key.split('.');
  for (const table of tables) {
    let node: TextTree[string] = table;
    for (const name of names) node = typeof node === 'object' ? node[name] : undefined;
    if (typeof node === 'string') return node;
    if (typeof node === 'object' && typeof node.other === 'string') return node as PluralForms;
  }
  return undefined;
};

/** French leaves a blank before these signs. None of them may begin a line. */
const bindSigns = (text: string) => text.replace(/ (?=[?!:])/g, '\u00A0');
const bind = (entry: string | PluralForms): string | PluralForms =>
  typeof entry === 'string'
    ? bindSigns(entry)
    : (Object.fromEntries(Object.entries(entry).map(([form, text]) => [form, bindSigns(text)])) as PluralForms);

/** What was found before: lists ask for the same few texts over and over while they scroll. */
const found: Partial<Record<Locales, Map<string, string | PluralForms>>> = {};

/** 0 takes `zero` where there is one, exactly 1 takes `one`, all else `other`: the same in every language. */
const pickForm = ({ zero, one, other }: PluralForms, count?: string | number) =>
  (count === 0 ? zero : count === 1 ? one : other) ?? other;

let language: Locales = Locales.enGb;

/** The language of every lookup outside screens. */
export const setI18nLanguage = (locale: Locales) => {
  language = locale;
};

/** A text in the language asked for, else in the language of the app; what that lacks is British English. */
export const translate = (key: TextKey, values: TextValues = {}, locale: Locales = language): string => {
  const known = (found[locale] ??= new Map());
  let entry = known.get(key);
  if (entry === undefined) {
    entry = bind(find([...(getTranslations[locale]?.() ?? []), ...british], key) ?? '');
    known.set(key, entry);
  }
  const text = typeof entry === 'string' ? entry : pickForm(entry, values.count);
  return text.includes('{{') ? text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? '')) : text;
};

/** The same with a capital first, as it stands by itself. */
export const write = (key: TextKey, values?: TextValues, locale?: Locales) =>
  upperFirst(translate(key, values, locale));

/** Whether a key that was built from data has a text. */
export const hasText = (key: string): key is TextKey => find(british, key) !== undefined;
