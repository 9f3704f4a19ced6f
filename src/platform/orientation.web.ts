/** On web, the orientation depends on the browser's window. */
export const lockPortrait = () => {};
export const lockLandscape = () => {};
export const canLockLandscape = async () => false;
