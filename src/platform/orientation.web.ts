/** Browsers turn as their window is. */
export const lockPortrait = () => {};
export const lockLandscape = () => {};
export const canLockLandscape = async () => false;
