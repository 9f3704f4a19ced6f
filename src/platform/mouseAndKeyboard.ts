/** Phones have fingers, and press what has the focus by themselves. */
export const hearMouseAndKeyboard = () => {};
