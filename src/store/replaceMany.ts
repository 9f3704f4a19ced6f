import type { EntityAdapter, EntityState } from '@reduxjs/toolkit';

/** For a complete answer: of all that was asked for, what it no longer holds goes away. */
export const replaceMany = <Entity, Id extends string>(
  adapter: EntityAdapter<Entity, Id>,
  state: EntityState<Entity, Id>,
  records: readonly Entity[],
  wasAskedFor: (record: Entity) => boolean,
) => {
  const told = new Set(records.map(adapter.selectId));
  const held = Object.values(state.entities) as Entity[];
  const gone = held.filter((record) => wasAskedFor(record) && !told.has(adapter.selectId(record)));
  adapter.removeMany(state, gone.map(adapter.selectId));
  adapter.setMany(state, records);
};
