/** Browsers give the manager the file: the app keeps none. */
export const forgetSharedPictures = async () => {};
