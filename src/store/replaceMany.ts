import type { EntityAdapter, EntityState } from '@reduxjs/toolkit';

/**
 * Stores the records of a complete response, and removes stored records that were requested but are no longer in it.
 */
export const replaceMany = <Entity, Id extends string>(
  adapter: EntityAdapter<Entity, Id>,
  state: EntityState<Entity, Id>,
  records: readonly Entity[],
  wasRequested: (record: Entity) => boolean,
) => {
  const receivedIds = new Set(records.map(adapter.selectId));
  const storedRecords = Object.values(state.entities) as Entity[];
  const removedRecords = storedRecords.filter(
    (record) => wasRequested(record) && !receivedIds.has(adapter.selectId(record)),
  );
  adapter.removeMany(state, removedRecords.map(adapter.selectId));
  adapter.setMany(state, records);
};
