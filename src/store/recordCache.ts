import { isDraft, original } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

/** Records by id, in small groups. */
type RecordCache<Entity> = Record<string, Record<string, Entity>>;

const groupOf = (id: string) => id.slice(-2);

/**
 * An entity adapter for caches of thousands of records that nobody lists. A change copies one group, not the whole. What
 * comes again as it was stays the same object, so that the rows of a refreshed list are not drawn again.
 */
export const recordCache = <Entity extends object>(selectId: (entity: Entity) => string) => ({
  getInitialState: (): RecordCache<Entity> => ({}),

  /** Each field that a new record names replaces the held one, also with nothing; the others stay. */
  upsertMany: (state: RecordCache<Entity>, entities: readonly (Entity | undefined)[] | null | undefined) => {
    for (const entity of entities ?? []) {
      const id = entity && selectId(entity);
      if (!id) continue;
      const group = (state[groupOf(id)] ??= {});
      const found: unknown = group[id];
      const held = (isDraft(found) ? original(found) : found) as Entity | undefined;
      const merged: Entity = copyWithStructuralSharing(held, { ...held, ...entity });
      if (merged !== held) group[id] = merged;
    }
  },

  selectById: (state: RecordCache<Entity>, id: string): Entity | undefined => state[groupOf(id)]?.[id],
});
