/** Browsers speak what has the role "alert" or "status" by themselves. */
export const announce = (_text: string) => {};
export const announceToTheEnd = announce;
