import { BasicError } from '@/constants/apiErrors';
import { CurrenciesAccepted } from '@/constants/market';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS } from '@/constants/time';
import { remembered } from '../core/memory';
import { padded, sumOf } from '../core/numbers';
import { chanceFor, hashOf, type Chance } from '../core/random';
import { refuse } from '../core/refusal';
import { lastInGalleries, lotOf, SEASONS, supplyOfSeason, type Card } from './cards';
import { findDeal } from './deals';
import { cardsOf, isNew, marketCard } from './galleries';
import type { Sport } from './gameweeks';
import { otherManagers, PLAYED } from './managers';
import { playersOf } from './players';
import { floorOf, LEAST, roundedPrice, valuationOf } from './prices';
import { ListingKinds, type Listing } from './sales';
import type { CardScarcity } from './scarcities';
import { findStandingOffer } from './standingOffers';
import type { Player } from './types';

const { Auction, Offer, InstantBuy, Bundle } = ListingKinds;
const { VexaloFootball: football, VexaloBasketball: basketball, VexaloBaseball: baseball } = Sports;

/**
 * Listings live in slots. When one ends, the slot's next one begins with a new id and card: something always ends soon,
 * and the lists never run dry.
 */
const SLOTS: Record<ListingKinds, [sport: Sport, count: number][]> = {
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
const LENGTHS = [0.1, 1, 1, 8, 8, 8, 48, 48, 48, 240].map((hours) => hours * ONE_HOUR_AS_MS);
/** From here on, slots offer the cards that those who play the accounts sell, always the same ones. */
const OWN = 5000;

interface Slot {
  kind: ListingKinds;
  number: number;
  sport: Sport;
  length: number;
  own?: Card;
}

const slotsOf = remembered(4, (kind: ListingKinds): Slot[] => {
  const ordinary = SLOTS[kind].flatMap(([sport, count]) => Array.from({ length: count }, () => sport));
  const own =
    kind === Offer
      ? PLAYED.flatMap((manager) => cardsOf(manager)).filter(({ id }) => hashOf(`on sale ${id}`) % 4 === 0)
      : [];
  return [
    ...ordinary.map((sport, number) => ({ kind, number, sport, length: LENGTHS[number % LENGTHS.length] ?? 0 })),
    ...own.map((card, i) => ({
      kind,
      number: OWN + i,
      sport: card.player.sport,
      length: 10 * ONE_DAY_AS_MS,
      own: card,
    })),
  ];
});

/** Slots of one length don't end together. */
const phaseOf = ({ kind, number, length }: Slot) => hashOf(`slot ${kind} ${number}`) % length;

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
const drawScarcity = (chance: Chance): CardScarcity => {
  const draw = chance.next();
  if (draw < 0.5) return Limited;
  if (draw < 0.75) return Rare;
  return draw < 0.92 ? SuperRare : Unique;
};

/** The best first. */
const traded = remembered(3, (sport: Sport) =>
  playersOf(sport)
    .filter(({ hasCards }) => hasCards)
    .sort((a, b) => b.talent - a.talent),
);

/** Good players are on the market more often. */
const drawPlayer = (chance: Chance, sport: Sport): Player => {
  const players = traded(sport);
  return players[Math.floor(chance.next() ** 2 * players.length)] as Player;
};

const drawCard = (chance: Chance, sport: Sport, start: number, fromGame: boolean): Card => {
  for (;;) {
    const [player, season, scarcity] = [drawPlayer(chance, sport), chance.pick(SEASONS), drawScarcity(chance)];
    const [first, last] = [lastInGalleries({ player, season, scarcity }) + 1, supplyOfSeason({ player, scarcity })];
    const print = { player, season, scarcity, serial: chance.whole(first, Math.max(first, last)) };
    if (first <= last && isNew(print) === fromGame && floorOf(lotOf(print, start), start) > 0) return marketCard(print);
  }
};

const BUNDLED = 6;
const CURRENCIES = [CurrenciesAccepted.Dual, CurrenciesAccepted.Dual, CurrenciesAccepted.Fiat, CurrenciesAccepted.Eth];

const makeListing = (slot: Slot, turn: number): Listing => {
  const { kind, sport, length, own } = slot;
  const id = `${kind}${padded(slot.number)}${padded(turn, 8)}`;
  const chance = chanceFor('listing', id);
  const start = turn * length + phaseOf(slot);
  const draw = () => drawCard(chance, sport, start, kind !== Offer);
  const more = kind === Bundle ? chance.whole(2, BUNDLED - 1) : 0;
  const cards: Listing['cards'] = [own ?? draw(), ...Array.from({ length: more }, draw)];
  const listing = { id, kind, sport, cards, start, end: start + length, currencies: chance.pick(CURRENCIES) };
  const buyer = !own && chance.happens(0.8) ? chance.pick(otherManagers()) : undefined;
  // One of three asks exactly the floor price.
  if (kind === Offer)
    return { ...listing, seller: cards[0].owner, buyer, floors: Math.max(1, chance.between(0.8, 1.4)) };
  const worth = sumOf(cards, (card) => valuationOf(lotOf(card, start), start).eth);
  const share = kind === InstantBuy ? chance.between(1.05, 1.3) : chance.between(0.7, 1.15);
  return { ...listing, buyer, price: Math.max(LEAST, roundedPrice(worth * share)) };
};
const slotListing = remembered(10_000, makeListing, ({ kind, number }, turn) => `${kind} ${number} ${turn}`);

const currentListing = (slot: Slot, now: number) => slotListing(slot, Math.floor((now - phaseOf(slot)) / slot.length));

/** The offer under which a manager sells a card of his gallery; none for most cards. */
export const offerOf = (card: Card, now: number): Listing | undefined => {
  const slot = slotsOf(Offer).find(({ own }) => own === card);
  return slot && currentListing(slot, now);
};

/** What is for sale at an instant. No card is twice in it. */
export const listingsOf = (kind: ListingKinds, sport: Sport, now: number): Listing[] => {
  const seen = new Set<Card>();
  return slotsOf(kind)
    .filter((slot) => slot.sport === sport)
    .map((slot) => currentListing(slot, now))
    .filter(({ cards }) => !cards.some((card) => seen.has(card) || !seen.add(card)));
};

/** A listing is found from its id alone, also long after it ended. Nobody knows of it before it begins. */
export const findListing = (kind: ListingKinds, id = '', now: number): Listing => {
  const [, number, turn] = /^\d(\d{4})(\d{8})$/.exec(id) ?? [];
  const slot = slotsOf(kind).find((one) => one.number === Number(number));
  const listing = slot ? slotListing(slot, Number(turn)) : (findStandingOffer(id, now) ?? findDeal(id, now));
  return listing?.kind === kind && listing.id === id && listing.start <= now
    ? listing
    : refuse(BasicError.NotFound, `There is no listing "${id}"`);
};
