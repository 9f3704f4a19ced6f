/**
 * Converts a title to a file name. Characters that aren't allowed in file names or in Android's file URIs become
 * dashes: "Cap 240 / Rare" becomes "Cap 240 - Rare.png".
 */
export const getFileName = (title: string, extension: string) =>
  `${title.replaceAll(/[\\/:*?"<>|[\]]/g, '-')}.${extension}`;
