import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { groupBy } from '../core/groups';
import { lazy, memoize } from '../core/memory';
import { createRandom } from '../core/random';
import { toPriceGroup, type Card } from './cards';
import { getMainAccountWins, type Win } from './chosenLineups';
import { DIVISIONS, prizeOf } from './divisions';
import { cardsOf, galleryCards } from './galleries';
import { getCurrentGameweek, getSeason, SPORTS, type Sport } from './gameweeks';
import { findManager, MAIN_ACCOUNT_SLUG, getManagersWithoutAccount, type Manager } from './managers';
import { MIN_PRICE, roundPrice, getValuation } from './prices';

/** A transfer of a card to a new owner, for example a sale, a trade or a reward. */
export interface CardMove {
  card: Card;
  kind: Kind;
  date: number;
  /** `undefined` if Vexalo itself sold the card or gave it away. */
  from?: Manager;
  to: Manager;
  /** In ETH. 0 for packs, rewards and trades. */
  price: number;
  /** The card that was given in exchange. Only set for trades. */
  inReturn?: Card;
  /** The final rank that won the card. Only set for rewards. */
  win?: Win;
}

/** Returns the reward tier of a won card. */
export const getRewardTier = ({ card, win }: CardMove) =>
  win?.prize.cards?.find(({ scarcity }) => scarcity === card.scarcity)?.tier;

/** In the ledger, managers stop buying and trading cards a few days after this date. Later moves are all rewards. */
const LAST_TRADING_DATE = Date.UTC(2026, 10, 20);
const MIN_HOLDING_MS = 5 * ONE_DAY_AS_MS;

const KINDS_FROM_VEXALO = [Kind.Auction, Kind.Auction, Kind.Auction, Kind.InstantBuy, Kind.BundledAuction, Kind.Pack];
const KINDS_FROM_MANAGERS = [Kind.SingleSaleOffer, Kind.SingleSaleOffer, Kind.DirectOffer];

const calculatePrice = (card: Card, date: number, factor: number) =>
  Math.max(MIN_PRICE, roundPrice(getValuation(toPriceGroup(card, date), date).eth * factor));

/**
 * One in this many of the main account's wins is matched with cards that it has since sold, if there are suitable ones.
 */
const SOLD_PRIZE_INTERVAL = 4;

/** Number of trades between the main account and other managers. */
const TRADE_COUNT = 12;
const TRADED_SPORT = Sports.VexaloFootball;
const getExchangedCards = lazy(() => {
  const mainAccount = findManager(MAIN_ACCOUNT_SLUG);
  const [mainAccountCards, otherCards] = [
    cardsOf(mainAccount, TRADED_SPORT),
    galleryCards(TRADED_SPORT).filter(({ owner }) => owner !== mainAccount),
  ];
  const pickEvenly = (cards: Card[], i: number) => cards[Math.floor(((i + 0.5) * cards.length) / TRADE_COUNT)] as Card;
  const exchanged = new Map<Card, Card>();
  for (let i = 0; i < TRADE_COUNT; i++) {
    const [candidate, otherCard] = [pickEvenly(mainAccountCards, i), pickEvenly(otherCards, i)];
    exchanged.set(candidate, otherCard).set(otherCard, candidate);
  }
  return exchanged;
});

/**
 * Returns the previous owner of a card, or `undefined` if there was none. Some cards used to belong to the main
 * account.
 */
const getFormerOwner = (card: Card) => {
  const random = createRandom('former owner', card.id);
  const isOwnedByMainAccount = card.owner?.slug === MAIN_ACCOUNT_SLUG;
  if (!random.chance(isOwnedByMainAccount ? 0.3 : 0.1)) return undefined;
  if (!isOwnedByMainAccount && random.chance(0.25)) return findManager(MAIN_ACCOUNT_SLUG);
  const manager = random.pick(getManagersWithoutAccount());
  return manager === card.owner ? undefined : manager;
};

/**
 * Returns a random final rank that could have won the card, in the gameweek of the given date. The main account's wins
 * result from its lineups instead.
 */
const pickWin = ({ id, scarcity, player: { sport } }: Card, date: number): Win => {
  const random = createRandom('won with', id);
  const division = random.pick(
    DIVISIONS.filter((candidate) => candidate.sport === sport && candidate.scarcity === scarcity && candidate.isOpen),
  );
  const { to = 1 } = division.prizes.findLast(({ prize }) => prize.cards) ?? {};
  const rank = random.whole(1, to);
  return { gameweek: getCurrentGameweek(sport, date), division, rank, prize: prizeOf(division, rank) ?? {} };
};

/**
 * Returns the moves that led to a card's current owner. If the main account won the card, `movesOf` replaces the moves
 * up to the win.
 */
const generateMoves = (card: Card): CardMove[] => {
  const { owner, season, id } = card;
  if (!owner) return [];
  const random = createRandom('moves', id);
  const exchanged = getExchangedCards().get(card);
  const formerOwner = exchanged ? exchanged.owner : getFormerOwner(card);
  const firstOwner = formerOwner ?? owner;
  const start = Math.max(Date.UTC(season, 7, 1), firstOwner.joined);
  const randomDate = Math.round(
    random.between(start, formerOwner ? (start + LAST_TRADING_DATE) / 2 : LAST_TRADING_DATE),
  );
  const kind = random.pick(
    firstOwner.slug === MAIN_ACCOUNT_SLUG ? KINDS_FROM_VEXALO : [...KINDS_FROM_VEXALO, Kind.Reward],
  );
  const win = kind === Kind.Reward ? pickWin(card, randomDate) : undefined;
  const date = win?.gameweek.end ?? randomDate;
  const price = [Kind.Pack, Kind.Reward].some((candidate) => candidate === kind)
    ? 0
    : calculatePrice(card, date, random.between(0.8, 1.1));
  const moves: CardMove[] = [{ card, kind, date, to: firstOwner, price, win }];
  if (exchanged && formerOwner) {
    // Both cards of a trade must have the same date.
    const earliestTradeDate = Math.max(
      Date.UTC(Math.max(season, exchanged.season), 7, 1),
      ...[owner, formerOwner].map(({ joined }) => joined),
    );
    moves.push({
      card,
      kind: Kind.Trade,
      date: (earliestTradeDate + LAST_TRADING_DATE) / 2,
      from: formerOwner,
      to: owner,
      price: 0,
      inReturn: exchanged,
    });
  } else if (formerOwner) {
    const sold = Math.round(
      random.between(Math.max(date, owner.joined) + MIN_HOLDING_MS, LAST_TRADING_DATE + MIN_HOLDING_MS),
    );
    moves.push({
      card,
      kind: random.pick(KINDS_FROM_MANAGERS),
      date: sold,
      from: formerOwner,
      to: owner,
      price: calculatePrice(card, sold, random.between(0.85, 1.3)),
    });
  }
  return moves;
};

/**
 * Returns the cards in all galleries, grouped by former owner. The key is `undefined` for cards without a former owner.
 */
const getCardsByFormerOwner = lazy(() =>
  groupBy(
    SPORTS.flatMap(galleryCards).map((card) => [getExchangedCards().get(card)?.owner ?? getFormerOwner(card), card]),
  ),
);

/**
 * Returns the main account's reward cards with the final ranks that won them. Prizes are matched with suitable cards
 * that already existed at the time.
 */
const getMainAccountWinsByCard = memoize(
  10,
  (sport: Sport, now: number) => {
    const mainAccount = findManager(MAIN_ACCOUNT_SLUG);
    const ownCards = cardsOf(mainAccount, sport)
      .filter((card) => !getExchangedCards().has(card))
      .sort((a, b) => b.season - a.season);
    const sold = (getCardsByFormerOwner().get(mainAccount) ?? [])
      .filter((card) => card.player.sport === sport && !getExchangedCards().has(card))
      .map((card) => ({ card, date: generateMoves(card).at(-1)?.date ?? 0 }));
    const winsByCard = new Map<Card, Win>();
    getMainAccountWins(sport, now).forEach((win, i) => {
      for (const { scarcity } of win.prize.cards ?? []) {
        const matchesPrize = (card: Card) =>
          card.scarcity === scarcity && card.season <= getSeason(win.gameweek.end) && !winsByCard.has(card);
        const soldMatch =
          i % SOLD_PRIZE_INTERVAL === 0 &&
          sold.find(({ card, date }) => matchesPrize(card) && date > win.gameweek.end + MIN_HOLDING_MS);
        const card = soldMatch ? soldMatch.card : ownCards.find(matchesPrize);
        if (card) winsByCard.set(card, win);
      }
    });
    return winsByCard;
  },
  (sport, now) => `${sport} ${getCurrentGameweek(sport, now).number}`,
);

/** Returns all moves of a card so far, oldest first. */
export const movesOf = (card: Card, now: number): CardMove[] => {
  const win = getMainAccountWinsByCard(card.player.sport, now).get(card);
  const mainAccount = findManager(MAIN_ACCOUNT_SLUG);
  const moves: CardMove[] = win
    ? [
        { card, kind: Kind.Reward, date: win.gameweek.end, to: mainAccount, price: 0, win },
        ...(card.owner === mainAccount ? [] : generateMoves(card).slice(1)),
      ]
    : generateMoves(card);
  return moves.filter(({ date }) => date <= now);
};

/**
 * Returns all moves by which a manager received or gave away a card, latest first. The manager's finances are
 * calculated from them.
 */
export const ledgerOf = (manager: Manager, now: number): CardMove[] =>
  [...cardsOf(manager), ...(getCardsByFormerOwner().get(manager) ?? [])]
    .flatMap((card) => movesOf(card, now))
    .filter(({ from, to }) => from === manager || to === manager)
    .sort((a, b) => b.date - a.date);
