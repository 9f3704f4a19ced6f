/** Browsers automatically announce elements with the role "alert" or "status". */
export const announce = (_text: string) => {};
export const announceWithPriority = announce;
