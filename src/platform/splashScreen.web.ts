// A browser shows no picture while the app loads.
export const holdSplash = () => {};
export const hideSplash = async () => {};
