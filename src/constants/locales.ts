/** The languages of the interface. */
export const Locales = {
  enGb: 'en-GB',
  enUs: 'en-US',
  fr: 'fr',
} as const;
export type Locales = (typeof Locales)[keyof typeof Locales];

/** Each language in its own words. */
export const SUPPORTED_LOCALES_OPTIONS = [
  { name: 'English (GB)', value: Locales.enGb },
  { name: 'English (US)', value: Locales.enUs },
  { name: 'Français', value: Locales.fr },
];

/** The keys of the date locales, in the order of `Locales`. */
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

/** The language part of a locale. */
export const BaseLanguages = {
  English: 'en',
  French: 'fr',
} as const;
export type BaseLanguages = (typeof BaseLanguages)[keyof typeof BaseLanguages];
