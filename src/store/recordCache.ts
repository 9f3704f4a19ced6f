import { isDraft, original, weakMapMemoize } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

/** Values by id, split into small groups so that an update copies only a few of them. */
type GroupedValues<Value> = Record<string, Record<string, Value>>;
export interface RecordCache<Entity> {
  records: GroupedValues<Entity>;
  /** Sequence number of the latest update of each record. */
  sequences: GroupedValues<number>;
}
export type CachedRecords<Cache extends RecordCache<unknown>> = Pick<Cache, 'records'>;

const wrapRecords = weakMapMemoize((records: object) => ({ records }));
/**
 * Returns the cache without its sequence numbers, for selectors that read many records. The returned object changes
 * only when a record does, while the sequence numbers change with every response.
 */
export const pickRecords = <Cache extends RecordCache<unknown>>({ records }: Cache) =>
  wrapRecords(records) as CachedRecords<Cache>;

type IncomingRecords<Entity> = readonly (Entity | null | undefined)[] | null | undefined;

const getGroupKey = (id: string) => id.slice(-2);

/**
 * An entity adapter for large caches whose records are read by id. Updating a record copies only its group. Unchanged
 * records stay the same objects, so that the rows of a refreshed list aren't re-rendered. Older responses don't
 * overwrite newer data: see `sequence.ts`.
 */
export const createRecordCacheAdapter = <Entity extends object>(selectId: (entity: Entity) => string) => {
  // `id` is `undefined` if it comes from a malformed record.
  const selectById = ({ records }: CachedRecords<RecordCache<Entity>>, id = ''): Entity | undefined =>
    records[getGroupKey(id)]?.[id];

  /**
   * Creates a function that merges incoming records into the cache. Without a sequence number, they count as the
   * newest.
   */
  const createWriter =
    (merge: (older: Entity, newer: Entity) => Entity) =>
    (cache: RecordCache<Entity>, incomingRecords: IncomingRecords<Entity>, sequence = Infinity) => {
      for (const entity of incomingRecords ?? []) {
        const id = entity && selectId(entity);
        if (!id) continue;
        const records = (cache.records[getGroupKey(id)] ??= {});
        const sequences = (cache.sequences[getGroupKey(id)] ??= {});
        const stored: unknown = records[id];
        const cached = (isDraft(stored) ? original(stored) : stored) as Entity | undefined;
        const isStale = sequence < (sequences[id] ?? 0);
        if (isStale && !cached) continue; // older than a change to a record that has since been removed
        const merged = cached ? (isStale ? merge(entity, cached) : merge(cached, entity)) : entity;
        const updated: Entity = copyWithStructuralSharing(cached, merged);
        if (updated !== cached) records[id] = updated;
        if (!isStale && sequence !== Infinity) sequences[id] = sequence;
      }
    };

  return {
    getInitialState: (): RecordCache<Entity> => ({ records: {}, sequences: {} }),
    selectById,
    /** Merges records. Every field of the newer record replaces the older value, even if it is `undefined`. */
    upsertMany: createWriter((older, newer) => ({ ...older, ...newer })),
    /** Replaces the older record completely. */
    setMany: createWriter((_, newer) => newer),
  };
};
