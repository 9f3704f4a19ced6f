/** Phones press what has the focus by themselves. */
export const pressLinksByKeyboard = () => {};
