const COMPARED_PART_COUNT = 2;

/**
 * Whether `latest` is newer than `current`. Only compares the first two parts, because the third one changes too often
 * to notify the user each time.
 */
export const isUpdateNeeded = (current: string, latest: string): boolean => {
  const [currentParts, latestParts] = [current, latest].map((version) =>
    version.split('.').slice(0, COMPARED_PART_COUNT).map(Number),
  );
  for (let i = 0; i < COMPARED_PART_COUNT; i++) {
    const difference = (latestParts?.[i] || 0) - (currentParts?.[i] || 0);
    if (difference) return difference > 0;
  }
  return false;
};
