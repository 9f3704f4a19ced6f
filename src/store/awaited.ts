/**
 * For a slice whose flags tell how the newest request goes, where the records of an older one are still worth keeping:
 * the games of a gameweek that was left go to their cache, and end no waiting for those of the new one. Where an older
 * answer is good for nothing, the options of `operation` drop it, and no slice needs this.
 */
export interface Awaiting {
  /** The newest request, unless something else was chosen since it began. */
  requestId: string;
}
interface Stage {
  meta: { requestId: string };
}

export const begin = (state: Awaiting, { meta }: Stage) => {
  state.requestId = meta.requestId;
};
/** Something else is wanted: what is on its way says nothing about it. */
export const awaitNothing = (state: Awaiting) => {
  state.requestId = '';
};
export const isAwaited = (state: Awaiting, { meta }: Stage) => !meta.requestId || meta.requestId === state.requestId;
