import { isDraft, original, weakMapMemoize } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

/** By id, in small groups. */
type Groups<Value> = Record<string, Record<string, Value>>;
export interface RecordCache<Entity> {
  records: Groups<Entity>;
  /** The latest moment at which something was told of a record. */
  moments: Groups<number>;
}
export type Records<Cache extends RecordCache<unknown>> = Pick<Cache, 'records'>;

const withoutMoments = weakMapMemoize((records: object) => ({ records }));
/** For selectors that read many records. Moments change with every answer, and this only when a record does. */
export const recordsOf = <Cache extends RecordCache<unknown>>({ records }: Cache) =>
  withoutMoments(records) as Records<Cache>;

type Told<Entity> = readonly (Entity | null | undefined)[] | null | undefined;

const groupOf = (id: string) => id.slice(-2);

/**
 * An entity adapter for caches of thousands of records that nobody lists. A change copies one group, not the whole. What
 * comes again as it was stays the same object, so that the rows of a refreshed list are not drawn again. Nothing in it
 * runs backwards: see `moments.ts`.
 */
export const recordCache = <Entity extends object>(selectId: (entity: Entity) => string) => {
  // An odd record may name no id.
  const selectById = ({ records }: Records<RecordCache<Entity>>, id = ''): Entity | undefined =>
    records[groupOf(id)]?.[id];

  /** Without a moment the news is the latest. */
  const keeper =
    (join: (older: Entity, newer: Entity) => Entity) =>
    (cache: RecordCache<Entity>, told: Told<Entity>, moment = Infinity) => {
      for (const entity of told ?? []) {
        const id = entity && selectId(entity);
        if (!id) continue;
        const records = (cache.records[groupOf(id)] ??= {});
        const moments = (cache.moments[groupOf(id)] ??= {});
        const found: unknown = records[id];
        const held = (isDraft(found) ? original(found) : found) as Entity | undefined;
        const isLate = moment < (moments[id] ?? 0);
        const joined = held ? (isLate ? join(entity, held) : join(held, entity)) : entity;
        const kept: Entity = copyWithStructuralSharing(held, joined);
        if (kept !== held) records[id] = kept;
        if (!isLate && moment !== Infinity) moments[id] = moment;
      }
    };

  return {
    getInitialState: (): RecordCache<Entity> => ({ records: {}, moments: {} }),
    selectById,
    /** Each field that newer news names replaces the older one, also with nothing; the others stay. */
    upsertMany: keeper((older, newer) => ({ ...older, ...newer })),
    /** The newer record replaces the whole older one. */
    setMany: keeper((_, newer) => newer),
  };
};
