import { BasicError } from '@/constants/apiErrors';
import { FootballPositions } from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { memoize } from '../core/memory';
import { createRandom, hashText, type Random } from '../core/random';
import { refuse } from '../core/refusal';
import { getMaxGallerySerial, makeCard, parseCardId, WEIGHTED_SEASONS, type Card, type CardIdentity } from './cards';
import { SPORTS, type Sport } from './gameweeks';
import { MAIN_ACCOUNT_SLUG, getManagers, getManagersWithoutAccount, type Manager } from './managers';
import { playersOf } from './players';
import type { CardScarcity } from './scarcities';
import { getWorld } from './sports';
import { findTeam } from './teams';
import type { Player } from './types';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;

type CardCounts = Partial<Record<CardScarcity, number>>;
/** Number of cards that each manager with an account owns, by sport and scarcity. */
const CARD_COUNTS_BY_MANAGER: Record<string, Partial<Record<Sport, CardCounts>>> = {
  [MAIN_ACCOUNT_SLUG]: {
    [Sports.VexaloFootball]: { [Limited]: 120, [Rare]: 60, [SuperRare]: 30, [Unique]: 10 },
    [Sports.VexaloBasketball]: { [Limited]: 50, [Rare]: 25, [SuperRare]: 12, [Unique]: 3 },
    [Sports.VexaloBaseball]: { [Limited]: 40, [Rare]: 20, [SuperRare]: 8, [Unique]: 2 },
  },
  'noah-tressigny': { [Sports.VexaloFootball]: { [Limited]: 10, [Rare]: 25, [SuperRare]: 5 } },
  'nina-valcroze': {},
  'tom-ashgrave': {},
};
const getScarcityByIndex = (index: number): CardScarcity => {
  if (index < 3) return Unique;
  if (index < 8) return SuperRare;
  return index < 18 ? Rare : Limited;
};
/**
 * Returns how many cards of each scarcity a manager owns in a sport. Managers without an account own cards of a single
 * scarcity per sport, so that every leaderboard has entries. Some of them also play basketball or baseball.
 */
const getCardCounts = ({ slug }: Manager, index: number, sport: Sport): CardCounts => {
  const accountCounts = CARD_COUNTS_BY_MANAGER[slug];
  if (accountCounts) return accountCounts[sport] ?? {};
  if (sport === Sports.VexaloFootball) return { [getScarcityByIndex(index)]: 25 };
  const playsSport = index % 3 === (sport === Sports.VexaloBasketball ? 0 : 1);
  return playsSport ? { [getScarcityByIndex(Math.floor(index / 3))]: 14 } : {};
};

/**
 * The main account owns no players from this league, so that there are games without any of its players. Its players
 * are better than those of other managers, because each one is picked from more candidates.
 */
const EXCLUDED_LEAGUE_BY_MANAGER: Record<string, string> = { [MAIN_ACCOUNT_SLUG]: 'major-league-soccer' };
const CANDIDATE_COUNT_BY_MANAGER: Record<string, number> = { [MAIN_ACCOUNT_SLUG]: 3 };
const DEFAULT_CANDIDATE_COUNT = 2;

const { Goalkeeper, Defender, Midfielder, Forward } = FootballPositions;
/**
 * Returns the positions of the players in a gallery. Cards are created for each of them in turn, so that every slot of
 * a lineup can be filled.
 */
const getGalleryPositions = (sport: Sport): (readonly string[])[] =>
  sport === Sports.VexaloFootball
    ? [[Goalkeeper], [Defender], [Midfielder], [Forward], [Midfielder]]
    : getWorld(sport).slots.map(({ positions }) => positions);

const createSerialPicker = () => {
  const usedCounts = new Map<string, number>();
  return (identity: Omit<CardIdentity, 'serial'>): number | undefined => {
    const key = `${identity.player.id} ${identity.season} ${identity.scarcity}`;
    const lastSerial = getMaxGallerySerial(identity);
    const usedCount = usedCounts.get(key) ?? 0;
    if (usedCount === lastSerial) return undefined;
    usedCounts.set(key, usedCount + 1);
    // `lastSerial` is never a multiple of 7, so each number is used once
    return 1 + ((hashText(key) + usedCount * 7) % lastSerial);
  };
};

const getCurrentLeague = ({ clubs }: Player) => findTeam(clubs.at(-1)?.team).league;

/** Returns all cards of a sport that are in managers' galleries. */
export const galleryCards = memoize(3, (sport: Sport) => {
  const players = playersOf(sport).filter(({ hasCards }) => hasCards);
  const playersByPosition = getGalleryPositions(sport).map((group) =>
    players.filter(({ position }) => group.includes(position)),
  );
  const pickSerial = createSerialPicker();
  const pickPlayer = (random: Random, candidates: Player[], owner: Manager): Player => {
    const group = Array.from({ length: CANDIDATE_COUNT_BY_MANAGER[owner.slug] ?? DEFAULT_CANDIDATE_COUNT }, () =>
      random.pick(candidates),
    );
    const best = group.reduce((current, other) => (other.talent > current.talent ? other : current));
    return getCurrentLeague(best) === EXCLUDED_LEAGUE_BY_MANAGER[owner.slug]
      ? pickPlayer(random, candidates, owner)
      : best;
  };
  return getManagers().flatMap((owner, index) => {
    const extraSeeds = sport === Sports.VexaloFootball ? [] : [sport];
    const random = createRandom('gallery', owner.vexaloId, ...extraSeeds);
    const cardCounts = getCardCounts(owner, index - Object.keys(CARD_COUNTS_BY_MANAGER).length, sport);
    return Object.entries(cardCounts).flatMap(([name, count]) => {
      const scarcity = name as CardScarcity;
      const cards: Card[] = [];
      while (cards.length < count) {
        const player = pickPlayer(random, playersByPosition[cards.length % playersByPosition.length] ?? players, owner);
        const season = random.pick(WEIGHTED_SEASONS);
        const serial = pickSerial({ player, season, scarcity });
        if (serial) cards.push(makeCard({ player, season, scarcity, serial }, owner));
      }
      return cards;
    });
  });
});

const getCardsById = memoize(3, (sport: Sport) => new Map(galleryCards(sport).map((card) => [card.id, card])));

const getCardsByOwner = memoize(3, (sport: Sport) => {
  const galleries = new Map(getManagers().map((manager): [Manager | undefined, Card[]] => [manager, []]));
  for (const card of galleryCards(sport)) galleries.get(card.owner)?.push(card);
  return galleries;
});
/** Returns a manager's cards in one sport, or in all sports if none is given. */
export const cardsOf = (manager: Manager, sport?: Sport): Card[] =>
  (sport ? [sport] : SPORTS).flatMap((current) => getCardsByOwner(current).get(manager) ?? []);

export const getOwnedPlayers = (manager: Manager, sport: Sport) =>
  new Set(cardsOf(manager, sport).map(({ player }) => player));

/**
 * Whether a card on the market is sold by Vexalo itself and not by a manager. This depends on the serial number or, for
 * unique cards, on the season.
 */
export const isSoldByVexalo = ({ season, serial, scarcity }: CardIdentity) =>
  (scarcity === Unique ? season : serial) % 2 === 0;

/** Returns a card on the market. It belongs to a manager without an account, unless Vexalo itself sells it. */
export const getMarketCard = memoize(
  5000,
  (identity: CardIdentity) =>
    makeCard(
      identity,
      isSoldByVexalo(identity)
        ? undefined
        : createRandom('seller', identity.player.id, identity.serial).pick(getManagersWithoutAccount()),
    ),
  ({ player, season, scarcity, serial }) => `${player.id} ${season} ${scarcity} ${serial}`,
);

export const findCard = (id = ''): Card => {
  const identity = parseCardId(id);
  const card =
    (identity && getCardsById(identity.player.sport).get(id)) ??
    (identity && identity.serial > getMaxGallerySerial(identity) ? getMarketCard(identity) : undefined);
  return card ?? refuse(BasicError.NotFound, `There is no card "${id}"`);
};
