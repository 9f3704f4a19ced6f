import { BasicError } from '@/constants/apiErrors';
import { FootballPositions } from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { once, remembered } from '../core/memory';
import { chanceFor, hashOf, type Chance } from '../core/random';
import { refuse } from '../core/refusal';
import { lastInGalleries, makeCard, printOf, SEASONS, type Card, type CardScarcity, type Print } from './cards';
import { MAIN, managers, otherManagers, type Manager } from './managers';
import { findPlayer, playersOf, type Player } from './players';
import { findTeam } from './teams';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;

/** How many cards of each scarcity a manager has; the others have 25 of one, so that every leaderboard has entrants. */
const GALLERIES: Record<string, Partial<Record<CardScarcity, number>>> = {
  [MAIN]: { [Limited]: 120, [Rare]: 60, [SuperRare]: 30, [Unique]: 10 },
  'noah-tressigny': { [Limited]: 10, [Rare]: 25, [SuperRare]: 5 },
  'nina-valcroze': {},
  'tom-ashgrave': {},
};
const scarcityOf = (place: number): CardScarcity => {
  if (place < 3) return Unique;
  if (place < 8) return SuperRare;
  return place < 18 ? Rare : Limited;
};
const galleryOf = ({ slug }: Manager, place: number) => GALLERIES[slug] ?? { [scarcityOf(place)]: 25 };

/** The main account chooses well, but has nobody of this league: some of its games are without her players. */
const LEFT_OUT: Record<string, string> = { [MAIN]: 'major-league-soccer' };
const CHOICES: Record<string, number> = { [MAIN]: 3 };
const USUAL_CHOICES = 2;

/** Players to choose from, so that every position fills a lineup. */
const POSITIONS = [
  FootballPositions.Goalkeeper,
  FootballPositions.Defender,
  FootballPositions.Midfielder,
  FootballPositions.Forward,
  FootballPositions.Midfielder,
];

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

export const galleryCards = once(() => {
  const players = playersOf(Sports.VexaloFootball).filter(({ hasCards }) => hasCards);
  const fitting = new Map(POSITIONS.map((position) => [position, players.filter((one) => one.position === position)]));
  const serialOf = makeSerials();
  const draw = (chance: Chance, position: FootballPositions, owner: Manager): Player => {
    const candidates = fitting.get(position) ?? players;
    const some = Array.from({ length: CHOICES[owner.slug] ?? USUAL_CHOICES }, () => chance.pick(candidates));
    const best = some.reduce((one, other) => (other.talent > one.talent ? other : one));
    return leagueOf(best) === LEFT_OUT[owner.slug] ? draw(chance, position, owner) : best;
  };
  return managers().flatMap((owner, place) => {
    const chance = chanceFor('gallery', owner.vexaloId);
    return Object.entries(galleryOf(owner, place - Object.keys(GALLERIES).length)).flatMap(([name, count]) => {
      const scarcity = name as CardScarcity;
      const cards: Card[] = [];
      while (cards.length < count) {
        const player = draw(chance, POSITIONS[cards.length % POSITIONS.length] as FootballPositions, owner);
        const season = chance.pick(SEASONS);
        const serial = serialOf({ player, season, scarcity });
        if (serial) cards.push(makeCard({ player, season, scarcity, serial }, owner));
      }
      return cards;
    });
  });
});

const byId = once(() => new Map(galleryCards().map((card) => [card.id, card])));

const byOwner = once(() => {
  const galleries = new Map(managers().map(({ slug }): [string, Card[]] => [slug, []]));
  for (const card of galleryCards()) galleries.get(card.owner?.slug ?? '')?.push(card);
  return galleries;
});
export const cardsOf = (manager: Manager): Card[] => byOwner().get(manager.slug) ?? [];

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
  const print = printOf(id, findPlayer);
  const card = byId().get(id) ?? (print && print.serial > lastInGalleries(print) ? marketCard(print) : undefined);
  return card ?? refuse(BasicError.NotFound, `There is no card "${id}"`);
};
