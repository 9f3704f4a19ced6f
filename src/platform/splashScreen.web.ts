// There is no splash screen on web.
export const keepSplashVisible = () => {};
export const hideSplash = async () => {};
