import { Currencies } from '@/constants/currencies';
import type {
  CollectionDetailRecord,
  CollectionOffersRecord,
  CollectionRecord,
  PlayerCollectionCardsRecord,
} from '@/records/gallery';
import type { Fields } from '../core/fields';
import { serve } from '../core/route';
import { collectionDetail, toCollectionRecord, toPlayerCollectionCard } from '../views/collection';
import {
  getCollectionState,
  getCollectionStates,
  getCardCollectionPoints,
  getCollectionPlayers,
  type Collection,
} from '../world/collections';
import { offerOf } from '../world/listings';
import { findManager } from '../world/managers';
import { findPlayer } from '../world/players';
import { getCurrentPrice } from '../world/sales';
import { CARD_SCARCITIES } from '../world/scarcities';
import { getStandingOffer } from '../world/standingOffers';
import { findTeam } from '../world/teams';

const readCollection = (query: Fields, teamParameter: string): Collection => ({
  team: findTeam(query.text(teamParameter)).id,
  scarcity: query.choice('scarcity', Object.fromEntries(CARD_SCARCITIES.map((item) => [item, item]))) ?? 'LIMITED',
  season: query.number('season') ?? 0,
});

export default [
  serve('GET', 'GET_COLLECTIONS', '', ({ query, now }): CollectionRecord[] =>
    getCollectionStates(findManager(query.text('manager')), now).map(toCollectionRecord),
  ),
  serve('GET', 'GET_COLLECTION_DETAIL', '', ({ query, now }): CollectionDetailRecord =>
    collectionDetail(getCollectionState(findManager(query.text('manager')), readCollection(query, 'team'), now), now),
  ),
  serve('GET', 'GET_COLLECTION_CARDS', '', ({ query, now }): PlayerCollectionCardsRecord => {
    const [manager, player] = [findManager(query.text('manager')), findPlayer(query.text('playerId'))];
    const collection = readCollection(query, 'team');
    const ownCards =
      getCollectionState(manager, collection, now).players.find((item) => item.player === player)?.cards ?? [];
    const onSale = getStandingOffer({ player, ...collection }, now);
    return {
      owned: ownCards.map(({ card, merits }) => toPlayerCollectionCard(card, merits, offerOf(card, now), now)),
      notOwned:
        onSale?.cards.map((card) => toPlayerCollectionCard(card, getCardCollectionPoints(card, now), onSale, now)) ??
        [],
      highestOwnedScore: ownCards[0]?.merits.total ?? 0,
    };
  }),
  serve('GET', 'GET_COLLECTION_OFFERS_ENDPOINT', '', ({ query, now }): CollectionOffersRecord => {
    const collection = readCollection(query, 'team');
    const offers = getCollectionPlayers(collection).flatMap((player) => {
      const offer = getStandingOffer({ player, ...collection }, now);
      return offer
        ? [[player.id, { offer: { AmountReference: getCurrentPrice(offer, now), Currency: Currencies.eth } }]]
        : [];
    });
    return { bmpOffers: Object.fromEntries(offers) };
  }),
];
