/** A title may hold what no file name can, or no address of one on Android: "Cap 240 / Rare" becomes "Cap 240 - Rare.png". */
export const getFileName = (title: string, ending: string) => `${title.replaceAll(/[\\/:*?"<>|[\]]/g, '-')}.${ending}`;
