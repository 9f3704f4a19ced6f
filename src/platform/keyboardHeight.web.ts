/** Browsers resize the page instead. */
export const useKeyboardHeight = () => 0;
export const getMsSinceKeyboardClosed = () => Infinity;
