import { entriesWith } from './entriesWith';
import { withoutAbsent } from './withoutAbsent';

/** A history whose days tell all these figures: one that a day lacks stands as on the day before, and as 0 on the first. */
export const continued = <Day extends { date: string }>(
  days: readonly Day[] | null | undefined,
  figures: readonly Exclude<keyof Day, 'date'>[],
): Day[] => {
  let last = Object.fromEntries(figures.map((name) => [name, 0])) as unknown as Day;
  return entriesWith(days, 'date').map((day) => (last = { ...last, ...withoutAbsent(day) }));
};
