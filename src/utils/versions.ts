const COMPARED = 2;

/** Whether `latest` is newer. What follows the second point changes too often to tell anyone. */
export const isUpdateNeeded = (current: string, latest: string): boolean => {
  const [mine, theirs] = [current, latest].map((version) => version.split('.').slice(0, COMPARED).map(Number));
  for (let i = 0; i < COMPARED; i++) {
    const difference = (theirs?.[i] || 0) - (mine?.[i] || 0);
    if (difference) return difference > 0;
  }
  return false;
};
