import type { CollectionDetailRecord, CollectionRecord } from '@/records/gallery';
import { feature, serve, todo } from '../core/feature';
import type { Fields } from '../core/fields';
import { collectionDetail, collectionRecord } from '../views/collection';
import { collectionOf, collectionsOf, type Collection } from '../world/collections';
import { findManager } from '../world/managers';
import { CARD_SCARCITIES } from '../world/scarcities';
import { findTeam } from '../world/teams';

const askedCollection = (query: Fields, team: string): Collection => ({
  team: findTeam(query.text(team)).id,
  scarcity: query.choice('scarcity', Object.fromEntries(CARD_SCARCITIES.map((one) => [one, one]))) ?? 'LIMITED',
  season: query.number('season') ?? 0,
});

export default feature('collections', [
  serve('GET', 'GET_COLLECTIONS', '', ({ query, now }): CollectionRecord[] =>
    collectionsOf(findManager(query.text('manager')), now).map(collectionRecord),
  ),
  serve('GET', 'GET_COLLECTION_DETAIL', '', ({ query, now }): CollectionDetailRecord =>
    collectionDetail(collectionOf(findManager(query.text('manager')), askedCollection(query, 'team'), now), now),
  ),
  todo('GET_COLLECTION_CARDS', 'GET_COLLECTION_OFFERS_ENDPOINT'),
]);
