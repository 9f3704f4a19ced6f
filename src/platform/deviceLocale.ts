import { getLocales } from 'expo-localization';

/** The language that the phone speaks, such as "fr-CA". Android writes regional preferences behind it: "en-US-u-fw-fri". */
export const deviceLocale = () => getLocales()[0]?.languageTag.split('-u-')[0] ?? '';
