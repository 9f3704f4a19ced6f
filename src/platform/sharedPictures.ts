/** The folder of pictures that were offered to other apps. These may read them much later. */
export const SHARED_PICTURES = 'shared';

/** For a sign-out: they show the manager's lineups. */
export const forgetSharedPictures = async () => {
  const { Directory, Paths } = await import('expo-file-system'); // not needed at start
  const folder = new Directory(Paths.cache, SHARED_PICTURES);
  if (folder.exists) folder.delete();
};
