/** On web, shared images are downloaded, so the app has none to delete. */
export const deleteSharedPictures = async () => {};
