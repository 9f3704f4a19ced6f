export const isIos = false;
export const isBrowser = true;
export const isAndroid = false;
export const isAndroidBefore10 = false;
