import { getInstant } from './dates';
import { entriesWith } from './entriesWith';
import { withoutAbsent } from './withoutAbsent';

/**
 * A history from its first day on, however it comes. Its days tell all these figures: one that a day lacks stands as on the
 * day before, and as 0 on the first.
 */
export const continued = <Day extends { date: string }>(
  days: readonly Day[] | null | undefined,
  figures: readonly Exclude<keyof Day, 'date'>[],
): Day[] => {
  let last = Object.fromEntries(figures.map((name) => [name, 0])) as unknown as Day;
  return entriesWith(days, 'date')
    .sort((a, b) => getInstant(a.date) - getInstant(b.date))
    .map((day) => (last = { ...last, ...withoutAbsent(day) }));
};
