import { isDraft, original, weakMapMemoize } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

/** Values by id, split into small groups so that an update copies only a few of them. */
type Groups<Value> = Record<string, Record<string, Value>>;
export interface RecordCache<Entity> {
  records: Groups<Entity>;
  /** Sequence number of the latest update of each record. */
  sequences: Groups<number>;
}
export type Records<Cache extends RecordCache<unknown>> = Pick<Cache, 'records'>;

const pickRecords = weakMapMemoize((records: object) => ({ records }));
/**
 * For selectors that read many records. The returned object changes only when a record does, while the sequence numbers
 * change with every response.
 */
export const recordsOf = <Cache extends RecordCache<unknown>>({ records }: Cache) =>
  pickRecords(records) as Records<Cache>;

type IncomingRecords<Entity> = readonly (Entity | null | undefined)[] | null | undefined;

const getGroup = (id: string) => id.slice(-2);

/**
 * An entity adapter for caches of thousands of records that are never listed as a whole. An update copies only one
 * group. Unchanged records stay the same objects, so that the rows of a refreshed list aren't re-rendered. Older
 * responses don't overwrite newer data: see `sequence.ts`.
 */
export const createRecordCache = <Entity extends object>(selectId: (entity: Entity) => string) => {
  // The id is missing if it comes from a malformed record.
  const selectById = ({ records }: Records<RecordCache<Entity>>, id = ''): Entity | undefined =>
    records[getGroup(id)]?.[id];

  /** Without a sequence number, the incoming records count as the newest. */
  const createWriter =
    (merge: (older: Entity, newer: Entity) => Entity) =>
    (cache: RecordCache<Entity>, incomingRecords: IncomingRecords<Entity>, sequence = Infinity) => {
      for (const entity of incomingRecords ?? []) {
        const id = entity && selectId(entity);
        if (!id) continue;
        const records = (cache.records[getGroup(id)] ??= {});
        const sequences = (cache.sequences[getGroup(id)] ??= {});
        const stored: unknown = records[id];
        const cached = (isDraft(stored) ? original(stored) : stored) as Entity | undefined;
        const isStale = sequence < (sequences[id] ?? 0);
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
