export const isoTime = (instant: number) => new Date(instant).toISOString();
/** Without a time: "2027-06-30" */
export const isoDay = (instant: number) => isoTime(instant).slice(0, 10);
