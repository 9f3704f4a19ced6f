/** Prefix of all links into the app. */
export const baseAppUrl = `${globalThis.location?.origin}/`;

/** Loads the link as a new page. */
export const openAppLink = async (link: string) => window.location.assign(link);
