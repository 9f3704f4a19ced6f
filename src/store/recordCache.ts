import { isDraft, original } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

/** By id, in small groups. */
type Groups<Value> = Record<string, Record<string, Value>>;
interface RecordCache<Entity> {
  records: Groups<Entity>;
  /** The number of the latest question or event that has told something of a record, see `nextMoment`. */
  moments: Groups<number>;
}

const groupOf = (id: string) => id.slice(-2);

/**
 * An entity adapter for caches of thousands of records that nobody lists. A change copies one group, not the whole. What
 * comes again as it was stays the same object, so that the rows of a refreshed list are not drawn again. Nothing in it
 * runs backwards: whatever was asked for earlier than what is held only adds what is missing.
 */
export const recordCache = <Entity extends object>(selectId: (entity: Entity) => string) => ({
  getInitialState: (): RecordCache<Entity> => ({ records: {}, moments: {} }),

  /**
   * Each field that a later record names replaces the held one, also with nothing; the others stay. Without a moment it
   * is the latest.
   */
  upsertMany: (
    { records, moments }: RecordCache<Entity>,
    entities: readonly (Entity | undefined)[] | null | undefined,
    moment?: number,
  ) => {
    for (const entity of entities ?? []) {
      const id = entity && selectId(entity);
      if (!id) continue;
      const group = (records[groupOf(id)] ??= {});
      const times = (moments[groupOf(id)] ??= {});
      const found: unknown = group[id];
      const held = (isDraft(found) ? original(found) : found) as Entity | undefined;
      const isLate = moment !== undefined && moment < (times[id] ?? 0);
      const merged: Entity = copyWithStructuralSharing(held, isLate ? { ...entity, ...held } : { ...held, ...entity });
      if (merged !== held) group[id] = merged;
      if (moment && !isLate) times[id] = moment;
    }
  },

  selectById: ({ records }: RecordCache<Entity>, id: string): Entity | undefined => records[groupOf(id)]?.[id],
});
