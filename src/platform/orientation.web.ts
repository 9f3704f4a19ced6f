/** Browsers turn as their window is. */
export const lockPortrait = () => {};
