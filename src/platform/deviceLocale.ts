import { getLocales } from 'expo-localization';

/** The language that the phone speaks, such as "fr-CA". */
export const deviceLocale = () => getLocales()[0]?.languageTag ?? '';
