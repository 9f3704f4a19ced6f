/** Not needed on native. */
export const enableMouseAndKeyboard = () => {};
