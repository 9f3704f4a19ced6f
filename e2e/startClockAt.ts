/**
 * Starts the page's clock at a given time and keeps it running. With a stopped clock, no bottom sheet would finish
 * closing.
 */
export const startClockAt = (startTime: number) => {
  let offset = startTime - Date.now();
  const letPass = (elapsedMs: number) => void (offset += elapsedMs);
  Object.assign(globalThis, { letPass });
  globalThis.Date = class extends Date {
    constructor(...args: [] | [number]) {
      super(...((args.length ? args : [Date.now()]) as [number]));
    }
    static override now() {
      return super.now() + offset;
    }
  } as DateConstructor;
};
