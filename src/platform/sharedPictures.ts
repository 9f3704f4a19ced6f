/** Name of the folder for shared images. They are kept after sharing, because other apps may read them much later. */
export const SHARED_PICTURES_FOLDER = 'shared';

/** Called on sign-out, because the images show the user's lineups. */
export const deleteSharedPictures = async () => {
  const { Directory, Paths } = await import('expo-file-system'); // not needed at startup
  const folder = new Directory(Paths.cache, SHARED_PICTURES_FOLDER);
  if (folder.exists) folder.delete();
};
