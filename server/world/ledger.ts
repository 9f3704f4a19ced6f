import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { grouped } from '../core/groups';
import { once, remembered } from '../core/memory';
import { chanceFor } from '../core/random';
import { lotOf, type Card } from './cards';
import { winsOfMain, type Win } from './chosenLineups';
import { DIVISIONS, prizeOf } from './divisions';
import { cardsOf, galleryCards } from './galleries';
import { currentGameweek, seasonOf, SPORTS, type Sport } from './gameweeks';
import { findManager, MAIN, otherManagers, type Manager } from './managers';
import { LEAST, roundedPrice, valuationOf } from './prices';

/** A card changes hands. */
export interface Move {
  card: Card;
  kind: Kind;
  date: number;
  /** None: the outside game itself. */
  from?: Manager;
  to: Manager;
  /** In ETH; 0 for what costs nothing. */
  price: number;
  /** With a trade, the card that is given for it. */
  inReturn?: Card;
  /** What a reward was won with. */
  win?: Win;
}

/** Of a reward. */
export const tierOf = ({ card, win }: Move) =>
  win?.prize.cards?.find(({ scarcity }) => scarcity === card.scarcity)?.tier;

/** Galleries are as they were on this day; afterwards only rewards are added. */
const LAST = Date.UTC(2026, 10, 20);
const SOME_DAYS = 5 * ONE_DAY_AS_MS;

const FROM_GAME = [Kind.Auction, Kind.Auction, Kind.Auction, Kind.InstantBuy, Kind.BundledAuction, Kind.Pack];
const FROM_MANAGERS = [Kind.SingleSaleOffer, Kind.SingleSaleOffer, Kind.DirectOffer];

const priceOn = (card: Card, date: number, share: number) =>
  Math.max(LEAST, roundedPrice(valuationOf(lotOf(card, date), date).eth * share));

/** One in so many of the main account's prizes was sold later, where there is such a card. */
const SOLD = 4;

/** The main account has made so many trades with others. */
const TRADES = 12;
const TRADED = Sports.VexaloFootball;
const trades = once(() => {
  const main = findManager(MAIN);
  const [own, others] = [cardsOf(main, TRADED), galleryCards(TRADED).filter(({ owner }) => owner !== main)];
  const spread = (cards: Card[], i: number) => cards[Math.floor(((i + 0.5) * cards.length) / TRADES)] as Card;
  const exchanged = new Map<Card, Card>();
  for (let i = 0; i < TRADES; i++) {
    const [one, other] = [spread(own, i), spread(others, i)];
    exchanged.set(one, other).set(other, one);
  }
  return exchanged;
});

/** Who had a card before its owner: nobody, for most. The main account has sold some, too. */
const formerOwner = (card: Card) => {
  const chance = chanceFor('former owner', card.id);
  const isMain = card.owner?.slug === MAIN;
  if (!chance.happens(isMain ? 0.3 : 0.1)) return undefined;
  return !isMain && chance.happens(0.25) ? findManager(MAIN) : chance.pick(otherManagers());
};

/** What a card was won with, in the gameweek of a day. The main account's rewards follow from her lineups instead. */
const winOf = ({ id, scarcity, player: { sport } }: Card, date: number): Win => {
  const chance = chanceFor('won with', id);
  const division = chance.pick(
    DIVISIONS.filter((one) => one.sport === sport && one.scarcity === scarcity && one.isOpen),
  );
  const { to = 1 } = division.prizes.findLast(({ prize }) => prize.cards) ?? {};
  const rank = chance.whole(1, to);
  return { gameweek: currentGameweek(sport, date), division, rank, prize: prizeOf(division, rank) ?? {} };
};

/** How a card came to its owner, unless the main account won it. */
const historyOf = (card: Card): Move[] => {
  const { owner, season, id } = card;
  if (!owner) return [];
  const chance = chanceFor('moves', id);
  const exchanged = trades().get(card);
  const former = exchanged ? exchanged.owner : formerOwner(card);
  const first = former ?? owner;
  const start = Math.max(Date.UTC(season, 7, 1), first.joined);
  const day = Math.round(chance.between(start, former ? (start + LAST) / 2 : LAST));
  const kind = chance.pick(first.slug === MAIN ? FROM_GAME : [...FROM_GAME, Kind.Reward]);
  const win = kind === Kind.Reward ? winOf(card, day) : undefined;
  const date = win?.gameweek.end ?? day;
  const price = [Kind.Pack, Kind.Reward].some((one) => one === kind)
    ? 0
    : priceOn(card, date, chance.between(0.8, 1.1));
  const moves: Move[] = [{ card, kind, date, to: first, price, win }];
  if (exchanged && former) {
    // Both cards change hands at once.
    const later = Math.max(
      Date.UTC(Math.max(season, exchanged.season), 7, 1),
      ...[owner, former].map(({ joined }) => joined),
    );
    moves.push({
      card,
      kind: Kind.Trade,
      date: (later + LAST) / 2,
      from: former,
      to: owner,
      price: 0,
      inReturn: exchanged,
    });
  } else if (former) {
    const sold = Math.round(chance.between(Math.max(date, owner.joined) + SOME_DAYS, LAST + SOME_DAYS));
    moves.push({
      card,
      kind: chance.pick(FROM_MANAGERS),
      date: sold,
      from: former,
      to: owner,
      price: priceOn(card, sold, chance.between(0.85, 1.3)),
    });
  }
  return moves;
};

/** The cards that managers once had. */
const formerCards = once(() =>
  grouped(SPORTS.flatMap(galleryCards).map((card) => [trades().get(card)?.owner ?? formerOwner(card), card])),
);

/** The main account's reward cards: for each prize the newest card of its scarcity that there was by then. */
const rewards = remembered(
  10,
  (sport: Sport, now: number) => {
    const main = findManager(MAIN);
    const free = cardsOf(main, sport)
      .filter((card) => !trades().has(card))
      .sort((a, b) => b.season - a.season);
    const sold = (formerCards().get(main) ?? [])
      .filter((card) => card.player.sport === sport && !trades().has(card))
      .map((card) => ({ card, date: historyOf(card).at(-1)?.date ?? 0 }));
    const won = new Map<Card, Win>();
    winsOfMain(sport, now).forEach((win, i) => {
      for (const { scarcity } of win.prize.cards ?? []) {
        const fits = (card: Card) =>
          card.scarcity === scarcity && card.season <= seasonOf(win.gameweek.end) && !won.has(card);
        const isSold =
          i % SOLD === 0 && sold.find(({ card, date }) => fits(card) && date > win.gameweek.end + SOME_DAYS);
        const card = isSold ? isSold.card : free.find(fits);
        if (card) won.set(card, win);
      }
    });
    return won;
  },
  (sport, now) => `${sport} ${currentGameweek(sport, now).number}`,
);

/** Every time that a card has changed hands, the first time first. */
export const movesOf = (card: Card, now: number): Move[] => {
  const win = rewards(card.player.sport, now).get(card);
  const main = findManager(MAIN);
  const moves: Move[] = win
    ? [
        { card, kind: Kind.Reward, date: win.gameweek.end, to: main, price: 0, win },
        ...(card.owner === main ? [] : historyOf(card).slice(1)),
      ]
    : historyOf(card);
  return moves.filter(({ date }) => date <= now);
};

/** What a manager has got and given away, the latest first: all that is known of his money. */
export const ledgerOf = (manager: Manager, now: number): Move[] =>
  [...cardsOf(manager), ...(formerCards().get(manager) ?? [])]
    .flatMap((card) => movesOf(card, now))
    .filter(({ from, to }) => from === manager || to === manager)
    .sort((a, b) => b.date - a.date);
