import { BasicError } from '@/constants/apiErrors';
import { CurrenciesAccepted } from '@/constants/market';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS } from '@/constants/time';
import { memoize } from '../core/memory';
import { zeroPad, sumBy } from '../core/numbers';
import { createRandom, hashText, type Random } from '../core/random';
import { refuse } from '../core/refusal';
import { getMaxGallerySerial, toPriceGroup, WEIGHTED_SEASONS, getSeasonSupply, type Card } from './cards';
import { cardsOf, isSoldByVexalo, getMarketCard } from './galleries';
import type { Sport } from './gameweeks';
import { getManagersWithoutAccount, MANAGERS_WITH_ACCOUNT } from './managers';
import { findPastListing } from './pastListings';
import { playersOf } from './players';
import { getFloorPrice, MIN_PRICE, roundPrice, getValuation } from './prices';
import { ListingKinds, type Listing } from './sales';
import type { CardScarcity } from './scarcities';
import { findStandingOffer } from './standingOffers';
import type { Player } from './types';

const { Auction, Offer, InstantBuy, Bundle } = ListingKinds;
const { VexaloFootball: football, VexaloBasketball: basketball, VexaloBaseball: baseball } = Sports;

/**
 * Number of slots for each kind of listing and sport. When a listing ends, the next one in its slot starts with a new
 * id and card. This way, there are always listings that end soon, and the lists never become empty.
 */
const SLOT_COUNTS: Record<ListingKinds, [sport: Sport, count: number][]> = {
  [Auction]: [
    [football, 300],
    [basketball, 60],
    [baseball, 60],
  ],
  [Offer]: [
    [football, 140],
    [basketball, 20],
    [baseball, 20],
  ],
  [InstantBuy]: [
    [football, 20],
    [basketball, 10],
    [baseball, 10],
  ],
  [Bundle]: [[football, 24]],
};
const LISTING_DURATIONS_MS = [0.1, 1, 1, 8, 8, 8, 48, 48, 48, 240].map((hours) => hours * ONE_HOUR_AS_MS);
/**
 * Number of the first slot that sells a card of a manager with an account. From there on, each slot always sells the
 * same card.
 */
const FIRST_ACCOUNT_SLOT = 5000;

interface ListingSlot {
  kind: ListingKinds;
  number: number;
  sport: Sport;
  length: number;
  own?: Card;
}

const getListingSlots = memoize(4, (kind: ListingKinds): ListingSlot[] => {
  const slotSports = SLOT_COUNTS[kind].flatMap(([sport, count]) => Array.from({ length: count }, () => sport));
  const accountCards =
    kind === Offer
      ? MANAGERS_WITH_ACCOUNT.flatMap((manager) => cardsOf(manager)).filter(
          ({ id }) => hashText(`on sale ${id}`) % 4 === 0,
        )
      : [];
  return [
    ...slotSports.map((sport, number) => ({
      kind,
      number,
      sport,
      length: LISTING_DURATIONS_MS[number % LISTING_DURATIONS_MS.length] ?? 0,
    })),
    ...accountCards.map((card, i) => ({
      kind,
      number: FIRST_ACCOUNT_SLOT + i,
      sport: card.player.sport,
      length: 10 * ONE_DAY_AS_MS,
      own: card,
    })),
  ];
});

/**
 * Returns by how many milliseconds a slot's listings are shifted, so that listings of the same duration end at
 * different times.
 */
const getOffsetMs = ({ kind, number, length }: ListingSlot) => hashText(`slot ${kind} ${number}`) % length;

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
const pickScarcity = (random: Random): CardScarcity => {
  const draw = random.next();
  if (draw < 0.5) return Limited;
  if (draw < 0.75) return Rare;
  return draw < 0.92 ? SuperRare : Unique;
};

/** Returns the players who have cards, best players first. */
const getPlayersWithCards = memoize(3, (sport: Sport) =>
  playersOf(sport)
    .filter(({ hasCards }) => hasCards)
    .sort((a, b) => b.talent - a.talent),
);

/** Picks a random player. Good players are picked more often. */
const pickPlayer = (random: Random, sport: Sport): Player => {
  const players = getPlayersWithCards(sport);
  return players[Math.floor(random.next() ** 2 * players.length)] as Player;
};

const pickMarketCard = (random: Random, sport: Sport, start: number, isFromVexalo: boolean): Card => {
  for (;;) {
    const [player, season, scarcity] = [pickPlayer(random, sport), random.pick(WEIGHTED_SEASONS), pickScarcity(random)];
    const [firstSerial, lastSerial] = [
      getMaxGallerySerial({ player, season, scarcity }) + 1,
      getSeasonSupply({ player, scarcity }),
    ];
    const identity = { player, season, scarcity, serial: random.whole(firstSerial, Math.max(firstSerial, lastSerial)) };
    if (
      firstSerial <= lastSerial &&
      isSoldByVexalo(identity) === isFromVexalo &&
      getFloorPrice(toPriceGroup(identity, start), start) > 0
    )
      return getMarketCard(identity);
  }
};

const MAX_BUNDLE_SIZE = 6;
const ACCEPTED_CURRENCIES = [
  CurrenciesAccepted.Dual,
  CurrenciesAccepted.Dual,
  CurrenciesAccepted.Fiat,
  CurrenciesAccepted.Eth,
];

const makeListing = (slot: ListingSlot, listingIndex: number): Listing => {
  const { kind, sport, length, own } = slot;
  const id = `${kind}${zeroPad(slot.number)}${zeroPad(listingIndex, 8)}`;
  const random = createRandom('listing', id);
  const start = listingIndex * length + getOffsetMs(slot);
  const draw = () => pickMarketCard(random, sport, start, kind !== Offer);
  const extraCardCount = kind === Bundle ? random.whole(2, MAX_BUNDLE_SIZE - 1) : 0;
  const cards: Listing['cards'] = [own ?? draw(), ...Array.from({ length: extraCardCount }, draw)];
  const listing = { id, kind, sport, cards, start, end: start + length, currencies: random.pick(ACCEPTED_CURRENCIES) };
  const buyer = !own && random.chance(0.8) ? random.pick(getManagersWithoutAccount()) : undefined;
  // The multiple is at least 1, so a third of the offers are exactly at the floor price.
  if (kind === Offer)
    return { ...listing, seller: cards[0].owner, buyer, floorMultiple: Math.max(1, random.between(0.8, 1.4)) };
  const totalValue = sumBy(cards, (card) => getValuation(toPriceGroup(card, start), start).eth);
  const factor = kind === InstantBuy ? random.between(1.05, 1.3) : random.between(0.7, 1.15);
  return { ...listing, buyer, price: Math.max(MIN_PRICE, roundPrice(totalValue * factor)) };
};
const getSlotListing = memoize(
  10_000,
  makeListing,
  ({ kind, number }, listingIndex) => `${kind} ${number} ${listingIndex}`,
);

const getCurrentListing = (slot: ListingSlot, now: number) =>
  getSlotListing(slot, Math.floor((now - getOffsetMs(slot)) / slot.length));

/** Returns the offer for a card in a manager's gallery, or `undefined` if the card isn't for sale. */
export const offerOf = (card: Card, now: number): Listing | undefined => {
  const slot = getListingSlots(Offer).find(({ own }) => own === card);
  return slot && getCurrentListing(slot, now);
};

/** Returns the current listings. Each card is only listed once. */
export const listingsOf = (kind: ListingKinds, sport: Sport, now: number): Listing[] => {
  const seenCards = new Set<Card>();
  return getListingSlots(kind)
    .filter((slot) => slot.sport === sport)
    .map((slot) => getCurrentListing(slot, now))
    .filter(({ cards }) => !cards.some((card) => seenCards.has(card) || !seenCards.add(card)));
};

/** Finds a listing by its id, even after it has ended. Listings that haven't started yet aren't found. */
export const findListing = (kind: ListingKinds, id = '', now: number): Listing => {
  const [, number, listingIndex] = /^\d(\d{4})(\d{8})$/.exec(id) ?? [];
  const slot = getListingSlots(kind).find((candidate) => candidate.number === Number(number));
  const listing = slot
    ? getSlotListing(slot, Number(listingIndex))
    : (findStandingOffer(id, now) ?? findPastListing(id, now));
  return listing?.kind === kind && listing.id === id && listing.start <= now
    ? listing
    : refuse(BasicError.NotFound, `There is no listing "${id}"`);
};
