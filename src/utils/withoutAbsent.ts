/** A record without the fields that have no value: laid over another, it leaves those as they are. */
export const withoutAbsent = <Value extends object>(record: Value): Value =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as Value;
