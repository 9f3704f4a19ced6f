import { Locales } from '@/constants/locales';
import { appTexts } from './appTexts';
import { englishGBTranslations } from './englishGBTranslations';

type Form = 'zero' | 'one' | 'other';
type KeysOf<Node, Path extends string> = Node extends string
  ? Path
  : | (keyof Node extends Form ? Path : never)
    | { [Name in keyof Node & string]: KeysOf<Node[Name], `${Path}.${Name}`> }[keyof Node & string];
type KeysOfTable<Table> = { [Group in keyof Table & string]: KeysOf<Table[Group], Group> }[keyof Table & string];

/** The dotted key of a text or of a group of plural forms. */
export type TextKey = KeysOfTable<typeof englishGBTranslations> | KeysOfTable<(typeof appTexts)['en-GB']>;

/** Values for the placeholders of a text. `count` also picks its plural form. */
export type TextValues = Record<string, string | number>;

export interface TextTree {
  readonly [name: string]: string | TextTree;
}

const tables: Record<Locales, TextTree> = {
  [Locales.enGb]: { ...englishGBTranslations, ...appTexts[Locales.enGb] },
  [Locales.enUs]: { ...appTexts[Locales.enUs] },
  [Locales.fr]: { ...appTexts[Locales.fr] },
};

let language: Locales = Locales.enGb;

/** The language of every lookup outside screens. */
export const setI18nLanguage = (locale: Locales) => {
  language = locale;
};

/** 0 takes `zero` where there is one, exactly 1 takes `one`, all else `other`: the same in every language. */
const getForm = (forms: TextTree, count: unknown) =>
  (count === 0 && forms.zero) || (count === 1 && forms.one) || forms.other;

const findText = (locale: Locales, key: string, count: unknown): string | undefined => {
  let node: string | TextTree | undefined = tables[locale];
  for (const name of key.split('.')) node = typeof node === 'object' ? node[name] : undefined;
  if (typeof node === 'object') node = getForm(node, count);
  return typeof node === 'string' ? node : undefined;
};

/** A text in the language asked for, else in the language of the app; what that lacks is British English. */
export const translate = (key: TextKey, values: TextValues = {}, locale: Locales = language): string => {
  const text = findText(locale, key, values.count) ?? findText(Locales.enGb, key, values.count) ?? '';
  return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? ''));
};

/** Whether a key that was built from data has a text. */
export const hasText = (key: string): key is TextKey => findText(Locales.enGb, key, 2) !== undefined;
