/** Phones shrink a text with `adjustsFontSizeToFit` by themselves. */
export const fitText = undefined;
