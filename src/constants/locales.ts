/** Languages that the app is available in. */
export const Locales = {
  enGb: 'en-GB',
  enUs: 'en-US',
  fr: 'fr',
} as const;
export type Locales = (typeof Locales)[keyof typeof Locales];

/** The options of the language pickers, with the native name of each language. */
export const SUPPORTED_LOCALES_OPTIONS = [
  { name: 'English (GB)', value: Locales.enGb },
  { name: 'English (US)', value: Locales.enUs },
  { name: 'Français', value: Locales.fr },
];

/** Names of the date-fns locales. */
export const DateLocales = {
  enGb: 'enGB',
  enUs: 'enUS',
  fr: 'fr',
} as const;
export type DateLocales = (typeof DateLocales)[keyof typeof DateLocales];

export const Languages = {
  EnglishGB: 'en-GB',
  EnglishUS: 'en-US',
  French: 'fr',
} as const;
export type Languages = (typeof Languages)[keyof typeof Languages];

/** The language part of a locale, without the region. */
export const BaseLanguages = {
  English: 'en',
  French: 'fr',
} as const;
export type BaseLanguages = (typeof BaseLanguages)[keyof typeof BaseLanguages];
