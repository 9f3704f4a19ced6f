export const toIsoTime = (timestamp: number) => new Date(timestamp).toISOString();
/** An ISO date without the time, such as "2027-06-30". */
export const toIsoDate = (timestamp: number) => toIsoTime(timestamp).slice(0, 10);
