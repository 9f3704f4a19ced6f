// The badges with a player's figures.

/** The side of a square badge, and the length of the bar under one. */
export const SCORE_COMPONENT_LENGTH = 24;

export const SMALL_PROJECTED_SCORE_DIAMETER = 24;
export const MIDDLE_PROJECTED_SCORE_DIAMETER = 26;
export const LARGE_PROJECTED_SCORE_DIAMETER = 32;

export const SMALL_PENTAGON_SIZE = 24;
export const DEFAULT_PENTAGON_SIZE = 32;

export const IMPACT_SMALL_SIZE = 28;
export const IMPACT_MEDIUM_SIZE = 32;
export const IMPACT_LARGE_SIZE = 40;
