/** Where pictures lie that were offered to other apps. These may read them much later. */
const openFolder = async () => {
  const { Directory, Paths } = await import('expo-file-system'); // not needed at start
  return new Directory(Paths.cache, 'shared');
};

/** Gives the file in which a picture is offered. */
export const newSharedPicture = async (name: string) => {
  const { File } = await import('expo-file-system');
  const folder = await openFolder();
  folder.create({ idempotent: true });
  return new File(folder, name);
};

/** For a sign-out: they show the manager's lineups. */
export const forgetSharedPictures = async () => {
  const folder = await openFolder();
  if (folder.exists) folder.delete();
};
