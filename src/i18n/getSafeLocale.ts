import { BaseLanguages, Locales } from '@/constants/locales';

const SUPPORTED_LOCALES = Object.values(Locales);

/** Returns the supported locale that is closest to a language tag: French for "fr-CA", British English for "de-DE". */
export const getSafeLocale = (languageTag: string): Locales =>
  SUPPORTED_LOCALES.find((locale) => locale === languageTag) ??
  (languageTag.includes(BaseLanguages.French) ? Locales.fr : Locales.enGb);
