/** The API sends -1 for an average that there is not. */
export const knownAverage = (average?: number | null): number | undefined =>
  average == null || average === -1 ? undefined : average;
