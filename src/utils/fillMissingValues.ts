import { toTimestamp } from './dates';
import { omitUndefined } from './omitUndefined';
import { withFields } from './withFields';

/** Sorts a history by date and fills in missing values with the value of the day before, or with 0 on the first day. */
export const fillMissingValues = <Day extends { date: string }>(
  days: readonly Day[] | null | undefined,
  fields: readonly Exclude<keyof Day, 'date'>[],
): Day[] => {
  let previousDay = Object.fromEntries(fields.map((field) => [field, 0])) as unknown as Day;
  return withFields(days, 'date')
    .sort((a, b) => toTimestamp(a.date) - toTimestamp(b.date))
    .map((day) => (previousDay = { ...previousDay, ...omitUndefined(day) }));
};
