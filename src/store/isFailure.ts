import { SUPERSEDED } from './createOperation';

type Outcome = { error?: unknown; payload?: unknown; meta?: { condition?: boolean } } | null | undefined;

/**
 * Whether a request failed. `outcome` is the result of an operation or of the request cache, a list of results, or
 * `false` for a failure. Superseded requests don't count as failed.
 */
export const isFailure = (outcome: unknown): boolean => {
  if (Array.isArray(outcome)) return outcome.some(isFailure);
  const { error, payload, meta } = (outcome as Outcome) ?? {};
  return outcome === false || (!!error && payload !== SUPERSEDED && !meta?.condition);
};
