/** Browsers make the page smaller. */
export const useKeyboardHeight = () => 0;
export const getTimeWithoutKeyboard = () => Infinity;
