import { BaseLanguages, Locales } from '@/constants/locales';

const SUPPORTED_LOCALES = Object.values(Locales);

/** The language of the app that is nearest to a language tag: French for "fr-CA", British English for "de-DE". */
export const getSafeLocale = (tag: string): Locales =>
  SUPPORTED_LOCALES.find((locale) => locale === tag) ??
  (tag.includes(BaseLanguages.French) ? Locales.fr : Locales.enGb);
