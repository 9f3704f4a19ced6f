import { FootballPositions } from '@/constants/positions';
import type {
  CardCollectionMetadataRecord,
  CollectionCard,
  CollectionDetailRecord,
  CollectionEntryRecord,
  CollectionRecord,
  PlayerCollectionCardRecord,
} from '@/records/gallery';
import { sumOf } from '../core/numbers';
import { makeCard, type Card } from '../world/cards';
import type { CollectionState, Merits } from '../world/collections';
import { priceOf, type Listing } from '../world/sales';
import { findTeam } from '../world/teams';
import { cardRecord } from './card';
import { isoTime } from './date';
import { dealerRecord } from './manager';
import { playerRecord } from './player';
import { teamRecord } from './team';

export const collectionRecord = (collection: CollectionState): CollectionRecord => {
  const { team, scarcity, season, players, score, level, progress } = collection;
  return {
    teamId: team,
    team: teamRecord(findTeam(team)),
    scarcity,
    season,
    bonus: level,
    totalScore: score,
    cardsNb: sumOf(players, ({ cards }) => cards.length),
    totalCards: players.length,
    progress,
  };
};

const collectionCard = (card: Card, now: number): CollectionCard => ({
  ...cardRecord(card, now),
  CardTeamId: card.team,
  player: playerRecord(card.player, now),
});

const collectionMetadata = ({ pointsFor, total, since }: Merits): CardCollectionMetadataRecord => ({
  owner: pointsFor('owner'),
  holding: pointsFor('holding'),
  firstOwner: pointsFor('firstOwner'),
  specialEdition: pointsFor('specialEdition'),
  firstSerialNumber: pointsFor('firstSerialNumber'),
  shirtMatchingSerialNumber: pointsFor('shirtMatchingSerialNumber'),
  total,
  heldSince: since === undefined ? undefined : isoTime(since),
});

export const collectionDetail = (collection: CollectionState, now: number): CollectionDetailRecord => {
  const { players, scarcity, season, score, level, nextLevel, progress } = collection;
  const entries = players.map(({ player, cards }): CollectionEntryRecord => ({
    position: player.position,
    shirtNumber: player.shirtNumber,
    placeholderCard: collectionCard(makeCard({ player, scarcity, season, serial: 1 }), now),
    cards: cards.map(({ card, merits }) => ({
      card: collectionCard(card, now),
      cardCollectionMetadata: collectionMetadata(merits),
    })),
  }));
  const at = (position: string) => entries.filter((entry) => entry.position === position);
  const having = (merit: keyof Merits['has']) =>
    players.filter(({ cards }) => cards.some(({ merits }) => merits.has[merit])).length;
  return {
    totalScore: score,
    bonus: level,
    nextLevel,
    progress,
    totalCards: players.length,
    players: having('owner'),
    ownedCards: sumOf(players, ({ cards }) => cards.length),
    firstSerial: having('firstSerialNumber'),
    jerseyMint: having('shirtMatchingSerialNumber'),
    onlyOwner: having('firstOwner'),
    held: having('holding'),
    specialEdition: having('specialEdition'),
    allCards: entries,
    goalkeepers: at(FootballPositions.Goalkeeper),
    defenders: at(FootballPositions.Defender),
    midfielders: at(FootballPositions.Midfielder),
    forwards: at(FootballPositions.Forward),
  };
};

/** A card of the collection, for sale or not. */
export const playerCollectionCard = (
  card: Card,
  merits: Merits,
  offer: Listing | undefined,
  now: number,
): PlayerCollectionCardRecord => ({
  card: cardRecord(card, now),
  offer: offer
    ? {
        OfferId: offer.id,
        PublicOffer: !offer.isDirect,
        ReceiveAmountInWei: priceOf(offer, now),
        EndingAt: isoTime(offer.end),
      }
    : { OfferId: '' },
  sender: offer?.seller && dealerRecord(offer.seller),
  cardCollectionMetadata: collectionMetadata(merits),
});
