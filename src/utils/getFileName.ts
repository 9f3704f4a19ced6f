/**
 * Replaces the characters in a title that aren't allowed in file names or Android's file URIs: "Cap 240 / Rare" becomes
 * "Cap 240 - Rare.png".
 */
export const getFileName = (title: string, extension: string) =>
  `${title.replaceAll(/[\\/:*?"<>|[\]]/g, '-')}.${extension}`;
