/** Time goes on in the page: without it no sheet would end its way down. */
export const startClockAt = (start: number) => {
  let ahead = start - Date.now();
  const letPass = (time: number) => void (ahead += time);
  Object.assign(globalThis, { letPass });
  globalThis.Date = class extends Date {
    constructor(...parts: [] | [number]) {
      super(...((parts.length ? parts : [Date.now()]) as [number]));
    }
    static override now() {
      return super.now() + ahead;
    }
  } as DateConstructor;
};
