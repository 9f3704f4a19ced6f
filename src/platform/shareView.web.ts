/** Browsers offer no pictures to other apps. */
export const shareView = async () => undefined;
