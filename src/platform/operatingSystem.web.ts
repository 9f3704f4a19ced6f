export const isIos = false;
export const isAndroid = false;
export const isAndroidBefore10 = false;
