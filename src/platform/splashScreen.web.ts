// There is no splash screen on web.
export const keepSplash = () => {};
export const hideSplash = async () => {};
