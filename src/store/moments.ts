let last = 0;

/** Numbers all that is asked of the server or heard from it, in one row: the higher number is the later one. */
export const nextMoment = () => ++last;
