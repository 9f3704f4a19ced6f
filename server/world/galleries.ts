import { BasicError } from '@/constants/apiErrors';
import { FootballPositions } from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { remembered } from '../core/memory';
import { chanceFor, hashOf, type Chance } from '../core/random';
import { refuse } from '../core/refusal';
import { lastInGalleries, makeCard, printOf, SEASONS, type Card, type Print } from './cards';
import { SPORTS, type Sport } from './gameweeks';
import { MAIN, managers, otherManagers, type Manager } from './managers';
import { playersOf } from './players';
import type { CardScarcity } from './scarcities';
import { worldOf } from './sports';
import { findTeam } from './teams';
import type { Player } from './types';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;

type Counts = Partial<Record<CardScarcity, number>>;
/** How many cards those have who play the accounts. */
const GALLERIES: Record<string, Partial<Record<Sport, Counts>>> = {
  [MAIN]: {
    [Sports.VexaloFootball]: { [Limited]: 120, [Rare]: 60, [SuperRare]: 30, [Unique]: 10 },
    [Sports.VexaloBasketball]: { [Limited]: 50, [Rare]: 25, [SuperRare]: 12, [Unique]: 3 },
    [Sports.VexaloBaseball]: { [Limited]: 40, [Rare]: 20, [SuperRare]: 8, [Unique]: 2 },
  },
  'noah-tressigny': { [Sports.VexaloFootball]: { [Limited]: 10, [Rare]: 25, [SuperRare]: 5 } },
  'nina-valcroze': {},
  'tom-ashgrave': {},
};
const scarcityOf = (place: number): CardScarcity => {
  if (place < 3) return Unique;
  if (place < 8) return SuperRare;
  return place < 18 ? Rare : Limited;
};
/** Everyone else has cards of one scarcity, so that every leaderboard has entrants; some also play the other sports. */
const countsOf = ({ slug }: Manager, place: number, sport: Sport): Counts => {
  const known = GALLERIES[slug];
  if (known) return known[sport] ?? {};
  if (sport === Sports.VexaloFootball) return { [scarcityOf(place)]: 25 };
  const plays = place % 3 === (sport === Sports.VexaloBasketball ? 0 : 1);
  return plays ? { [scarcityOf(Math.floor(place / 3))]: 14 } : {};
};

/** The main account chooses well, but has nobody of this league: some of its games are without her players. */
const LEFT_OUT: Record<string, string> = { [MAIN]: 'major-league-soccer' };
const CHOICES: Record<string, number> = { [MAIN]: 3 };
const USUAL_CHOICES = 2;

const { Goalkeeper, Defender, Midfielder, Forward } = FootballPositions;
/** What is drawn in turn, so that every position fills a lineup. */
const positionsOf = (sport: Sport): (readonly string[])[] =>
  sport === Sports.VexaloFootball
    ? [[Goalkeeper], [Defender], [Midfielder], [Forward], [Midfielder]]
    : worldOf(sport).slots.map(({ positions }) => positions);

const makeSerials = () => {
  const given = new Map<string, number>();
  return (print: Omit<Print, 'serial'>): number | undefined => {
    const key = `${print.player.id} ${print.season} ${print.scarcity}`;
    const last = lastInGalleries(print);
    const before = given.get(key) ?? 0;
    if (before === last) return undefined;
    given.set(key, before + 1);
    return 1 + ((hashOf(key) + before * 7) % last); // 7 divides none of them: each number comes once
  };
};

const leagueOf = ({ clubs }: Player) => findTeam(clubs.at(-1)?.team).league;

/** Every card of a sport that somebody has. */
export const galleryCards = remembered(3, (sport: Sport) => {
  const players = playersOf(sport).filter(({ hasCards }) => hasCards);
  const fitting = positionsOf(sport).map((some) => players.filter(({ position }) => some.includes(position)));
  const serialOf = makeSerials();
  const draw = (chance: Chance, candidates: Player[], owner: Manager): Player => {
    const some = Array.from({ length: CHOICES[owner.slug] ?? USUAL_CHOICES }, () => chance.pick(candidates));
    const best = some.reduce((one, other) => (other.talent > one.talent ? other : one));
    return leagueOf(best) === LEFT_OUT[owner.slug] ? draw(chance, candidates, owner) : best;
  };
  return managers().flatMap((owner, place) => {
    const ids = sport === Sports.VexaloFootball ? [] : [sport];
    const chance = chanceFor('gallery', owner.vexaloId, ...ids);
    const counts = countsOf(owner, place - Object.keys(GALLERIES).length, sport);
    return Object.entries(counts).flatMap(([name, count]) => {
      const scarcity = name as CardScarcity;
      const cards: Card[] = [];
      while (cards.length < count) {
        const player = draw(chance, fitting[cards.length % fitting.length] ?? players, owner);
        const season = chance.pick(SEASONS);
        const serial = serialOf({ player, season, scarcity });
        if (serial) cards.push(makeCard({ player, season, scarcity, serial }, owner));
      }
      return cards;
    });
  });
});

const byId = remembered(3, (sport: Sport) => new Map(galleryCards(sport).map((card) => [card.id, card])));

const byOwner = remembered(3, (sport: Sport) => {
  const galleries = new Map(managers().map((manager): [Manager | undefined, Card[]] => [manager, []]));
  for (const card of galleryCards(sport)) galleries.get(card.owner)?.push(card);
  return galleries;
});
/** A manager's cards: of one sport, or all of them. */
export const cardsOf = (manager: Manager, sport?: Sport): Card[] =>
  (sport ? [sport] : SPORTS).flatMap((one) => byOwner(one).get(manager) ?? []);

export const ownedPlayers = (manager: Manager, sport: Sport) =>
  new Set(cardsOf(manager, sport).map(({ player }) => player));

/** On the market, the outside game sells the cards of even serial numbers (of seasons, for unique ones), managers the others. */
export const isNew = ({ season, serial, scarcity }: Print) => (scarcity === Unique ? season : serial) % 2 === 0;

/** A card that is on the market. */
export const marketCard = remembered(
  5000,
  (print: Print) =>
    makeCard(
      print,
      isNew(print) ? undefined : chanceFor('seller', print.player.id, print.serial).pick(otherManagers()),
    ),
  ({ player, season, scarcity, serial }) => `${player.id} ${season} ${scarcity} ${serial}`,
);

export const findCard = (id = ''): Card => {
  const print = printOf(id);
  const card =
    (print && byId(print.player.sport).get(id)) ??
    (print && print.serial > lastInGalleries(print) ? marketCard(print) : undefined);
  return card ?? refuse(BasicError.NotFound, `There is no card "${id}"`);
};
