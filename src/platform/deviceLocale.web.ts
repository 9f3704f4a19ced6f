/** The language that the browser asks pages for, such as "fr-CA". */
export const deviceLocale = () => globalThis.navigator?.language ?? '';
