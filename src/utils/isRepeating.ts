/**
 * Whether a list whose pages came while its rows changed places is given the same ones over and over: each row that was
 * read can be overtaken and come once more, but not all of them twice.
 */
export const isRepeating = (given: number, rows: readonly unknown[]) => given > 2 * rows.length;
