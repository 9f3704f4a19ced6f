/** What the links into this page begin with. */
export const baseAppUrl = `${globalThis.location?.origin}/`;

/** Loads the page anew at the link. */
export const openAppLink = async (link: string) => window.location.assign(link);
