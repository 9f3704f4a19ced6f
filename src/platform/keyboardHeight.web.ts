/** Browsers handle the on-screen keyboard themselves. */
export const useKeyboardHeight = () => 0;
export const getMsSinceKeyboardClosed = () => Infinity;
