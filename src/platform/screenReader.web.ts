/** Browsers don't report whether a screen reader is on, so it is assumed to be. */
export const useIsScreenReaderOn = () => true;
