/** Not needed on native, where `adjustsFontSizeToFit` works without it. */
export const fitText = undefined;
