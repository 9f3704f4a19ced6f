import { getLocales } from 'expo-localization';

/**
 * Returns the device's language, such as "fr-CA", without the regional preferences that Android appends, such as
 * "-u-fw-fri".
 */
export const getDeviceLocale = () => getLocales()[0]?.languageTag.split('-u-')[0] ?? '';
