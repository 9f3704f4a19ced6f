import { ASKED_AGAIN } from './operation';

type End = { error?: unknown; payload?: unknown; meta?: { condition?: boolean } } | null | undefined;

/**
 * Whether a question brought nothing: `end` is what an operation or the request cache promises, a list of such, or false.
 * One that was asked again since has not failed.
 */
export const isFailure = (end: unknown): boolean => {
  if (Array.isArray(end)) return end.some(isFailure);
  const { error, payload, meta } = (end as End) ?? {};
  return end === false || (!!error && payload !== ASKED_AGAIN && !meta?.condition);
};
