import { FootballPositions } from '@/constants/positions';
import type {
  CardCollectionMetadataRecord,
  CollectionCard,
  CollectionDetailRecord,
  CollectionPlayerRecord,
  CollectionRecord,
  PlayerCollectionCardRecord,
} from '@/records/gallery';
import { sumBy } from '../core/numbers';
import { makeCard, type Card } from '../world/cards';
import type { CollectionState, CardCollectionPoints } from '../world/collections';
import { getCurrentPrice, type Listing } from '../world/sales';
import { findTeam } from '../world/teams';
import { toCardRecord } from './card';
import { toIsoTime } from './date';
import { toTrader } from './manager';
import { toPlayerRecord } from './player';
import { toTeamRecord } from './team';

export const toCollectionRecord = (collection: CollectionState): CollectionRecord => {
  const { team, scarcity, season, players, score, level, progress } = collection;
  return {
    teamId: team,
    team: toTeamRecord(findTeam(team)),
    scarcity,
    season,
    bonus: level,
    totalScore: score,
    cardsNb: sumBy(players, ({ cards }) => cards.length),
    totalCards: players.length,
    progress,
  };
};

const collectionCard = (card: Card, now: number): CollectionCard => ({
  ...toCardRecord(card, now),
  CardTeamId: card.team,
  player: toPlayerRecord(card.player, now),
});

const toCollectionMetadata = ({ pointsFor, total, since }: CardCollectionPoints): CardCollectionMetadataRecord => ({
  owner: pointsFor('owner'),
  holding: pointsFor('holding'),
  firstOwner: pointsFor('firstOwner'),
  specialEdition: pointsFor('specialEdition'),
  firstSerialNumber: pointsFor('firstSerialNumber'),
  shirtMatchingSerialNumber: pointsFor('shirtMatchingSerialNumber'),
  total,
  heldSince: since === undefined ? undefined : toIsoTime(since),
});

export const collectionDetail = (collection: CollectionState, now: number): CollectionDetailRecord => {
  const { players, scarcity, season, score, level, nextLevel, progress } = collection;
  const playerRecords = players.map(({ player, cards }): CollectionPlayerRecord => ({
    position: player.position,
    shirtNumber: player.shirtNumber,
    placeholderCard: collectionCard(makeCard({ player, scarcity, season, serial: 1 }), now),
    cards: cards.map(({ card, merits }) => ({
      card: collectionCard(card, now),
      cardCollectionMetadata: toCollectionMetadata(merits),
    })),
  }));
  const getPlayersByPosition = (position: string) => playerRecords.filter((entry) => entry.position === position);
  const countPlayersWith = (attribute: keyof CardCollectionPoints['has']) =>
    players.filter(({ cards }) => cards.some(({ merits }) => merits.has[attribute])).length;
  return {
    totalScore: score,
    bonus: level,
    nextLevel,
    progress,
    totalCards: players.length,
    players: countPlayersWith('owner'),
    ownedCards: sumBy(players, ({ cards }) => cards.length),
    firstSerial: countPlayersWith('firstSerialNumber'),
    jerseyMint: countPlayersWith('shirtMatchingSerialNumber'),
    onlyOwner: countPlayersWith('firstOwner'),
    held: countPlayersWith('holding'),
    specialEdition: countPlayersWith('specialEdition'),
    allCards: playerRecords,
    goalkeepers: getPlayersByPosition(FootballPositions.Goalkeeper),
    defenders: getPlayersByPosition(FootballPositions.Defender),
    midfielders: getPlayersByPosition(FootballPositions.Midfielder),
    forwards: getPlayersByPosition(FootballPositions.Forward),
  };
};

/** Returns a collection's card, with its offer if the card is for sale. */
export const toPlayerCollectionCard = (
  card: Card,
  points: CardCollectionPoints,
  offer: Listing | undefined,
  now: number,
): PlayerCollectionCardRecord => ({
  card: toCardRecord(card, now),
  offer: offer
    ? {
        OfferId: offer.id,
        PublicOffer: !offer.isDirect,
        ReceiveAmountInWei: getCurrentPrice(offer, now),
        EndingAt: toIsoTime(offer.end),
      }
    : { OfferId: '' },
  sender: offer?.seller && toTrader(offer.seller),
  cardCollectionMetadata: toCollectionMetadata(points),
});
