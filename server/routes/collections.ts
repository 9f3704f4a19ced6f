import { Currencies } from '@/constants/currencies';
import type {
  CollectionDetailRecord,
  CollectionOffersRecord,
  CollectionRecord,
  PlayerCollectionCardsRecord,
} from '@/records/gallery';
import type { Fields } from '../core/fields';
import { serve } from '../core/route';
import { collectionDetail, collectionRecord, playerCollectionCard } from '../views/collection';
import { collectionOf, collectionsOf, meritsOf, squadOf, type Collection } from '../world/collections';
import { offerOf } from '../world/listings';
import { findManager } from '../world/managers';
import { findPlayer } from '../world/players';
import { priceOf } from '../world/sales';
import { CARD_SCARCITIES } from '../world/scarcities';
import { standingOffer } from '../world/standingOffers';
import { findTeam } from '../world/teams';

const askedCollection = (query: Fields, team: string): Collection => ({
  team: findTeam(query.text(team)).id,
  scarcity: query.choice('scarcity', Object.fromEntries(CARD_SCARCITIES.map((one) => [one, one]))) ?? 'LIMITED',
  season: query.number('season') ?? 0,
});

export default [
  serve('GET', 'GET_COLLECTIONS', '', ({ query, now }): CollectionRecord[] =>
    collectionsOf(findManager(query.text('manager')), now).map(collectionRecord),
  ),
  serve('GET', 'GET_COLLECTION_DETAIL', '', ({ query, now }): CollectionDetailRecord =>
    collectionDetail(collectionOf(findManager(query.text('manager')), askedCollection(query, 'team'), now), now),
  ),
  serve('GET', 'GET_COLLECTION_CARDS', '', ({ query, now }): PlayerCollectionCardsRecord => {
    const [manager, player] = [findManager(query.text('manager')), findPlayer(query.text('playerId'))];
    const asked = askedCollection(query, 'team');
    const own = collectionOf(manager, asked, now).players.find((one) => one.player === player)?.cards ?? [];
    const onSale = standingOffer({ player, ...asked }, now);
    return {
      owned: own.map(({ card, merits }) => playerCollectionCard(card, merits, offerOf(card, now), now)),
      notOwned: onSale?.cards.map((card) => playerCollectionCard(card, meritsOf(card, now), onSale, now)) ?? [],
      highestOwnedScore: own[0]?.merits.total ?? 0,
    };
  }),
  serve('GET', 'GET_COLLECTION_OFFERS_ENDPOINT', '', ({ query, now }): CollectionOffersRecord => {
    const asked = askedCollection(query, 'team');
    const offers = squadOf(asked).flatMap((player) => {
      const offer = standingOffer({ player, ...asked }, now);
      return offer ? [[player.id, { offer: { AmountReference: priceOf(offer, now), Currency: Currencies.eth } }]] : [];
    });
    return { bmpOffers: Object.fromEntries(offers) };
  }),
];
