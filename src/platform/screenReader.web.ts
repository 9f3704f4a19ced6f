/** Browsers don't tell. */
export const useIsReadOut = () => true;
