/** Returns the browser's preferred language, such as "fr-CA". */
export const getDeviceLocale = () => globalThis.navigator?.language ?? '';
