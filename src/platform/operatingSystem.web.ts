export const isIos = false;
export const isBrowser = true;
export const isAndroid = false;
