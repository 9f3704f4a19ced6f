import { BasicError } from '@/constants/apiErrors';
import { CardEditions, CardSeasonTypes } from '@/constants/cards';
import { FootballPositions } from '@/constants/positions';
import { SCARCITIES_SUPPLY, UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { once } from '../core/memory';
import { chanceFor, hashOf, type Chance } from '../core/random';
import { refuse } from '../core/refusal';
import { seasonOf } from './gameweeks';
import { MAIN, managers, type Manager } from './managers';
import { clubAt, playersOf, type Player } from './players';
import type { Lot } from './prices';
import { findTeam } from './teams';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
export type CardScarcity = typeof Limited | typeof Rare | typeof SuperRare | typeof Unique;

export interface Card {
  /** "0x" and 12 hex digits. */
  id: string;
  /** "milo-dervane-2026-super_rare-7" */
  slug: string;
  player: Player;
  /** The club of the season that the card is of. */
  team: string;
  season: number;
  scarcity: CardScarcity;
  serial: number;
  edition: CardEditions;
  /** From 0 to 1, of what a card can learn. */
  experience: number;
  owner: Manager;
}

/** The latest season that cards are of. */
const SEASON = 2026;
const SEASONS = [SEASON, SEASON, SEASON, SEASON - 1, SEASON - 2];
export const CARD_SEASONS = [...new Set(SEASONS)];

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

/** She has nobody of this league: some of its games are without her players. */
const LEFT_OUT: Record<string, string> = { [MAIN]: 'major-league-soccer' };

/** Players to choose from, so that every position fills a lineup. */
const POSITIONS = [
  FootballPositions.Goalkeeper,
  FootballPositions.Defender,
  FootballPositions.Midfielder,
  FootballPositions.Forward,
  FootballPositions.Midfielder,
];

/** Galleries hold the lower half of the serial numbers, the market the upper one: no card is in both. */
const makeSerials = () => {
  const given = new Map<string, number>();
  return (player: Player, season: number, scarcity: CardScarcity): number | undefined => {
    const key = `${player.id} ${season} ${scarcity}`;
    const half = Math.ceil((SCARCITIES_SUPPLY[player.sport]?.[scarcity] ?? 1) / 2);
    const before = given.get(key) ?? 0;
    if (before === half) return undefined;
    given.set(key, before + 1);
    return 1 + ((hashOf(key) + before * 7) % half); // 7 divides no half: each number comes once
  };
};

const makeCard = (player: Player, season: number, scarcity: CardScarcity, serial: number, owner: Manager): Card => {
  const slug = `${player.slug}-${season}-${scarcity.toLowerCase().replace(' ', '_')}-${serial}`;
  const chance = chanceFor('card', player.id, slug);
  return {
    id: `0x${[1, 2].map((part) => hashOf(`${player.id} ${slug} ${part}`).toString(16).padStart(8, '0').slice(0, 6)).join('')}`,
    slug,
    player,
    team: clubAt(player, Date.UTC(season, 8, 1)) ?? player.clubs[0]?.team ?? '',
    season,
    scarcity,
    serial,
    edition: chance.happens(0.06)
      ? chance.pick([CardEditions.AwayKit, CardEditions.Holo, CardEditions.Legend])
      : CardEditions.Classic,
    experience: Math.round(chance.next() * 100) / 100,
    owner,
  };
};

const leagueOf = ({ clubs }: Player) => findTeam(clubs.at(-1)?.team).league;

const footballCards = once(() => {
  const players = playersOf(Sports.VexaloFootball).filter(({ hasCards }) => hasCards);
  const fitting = new Map(POSITIONS.map((position) => [position, players.filter((one) => one.position === position)]));
  const serialOf = makeSerials();
  const draw = (chance: Chance, position: FootballPositions, leftOut?: string): Player => {
    const candidates = fitting.get(position) ?? players;
    const [one, other] = [chance.pick(candidates), chance.pick(candidates)];
    const player = one.talent > other.talent ? one : other;
    return leftOut && leagueOf(player) === leftOut ? draw(chance, position, leftOut) : player;
  };
  return managers().flatMap((owner, place) => {
    const chance = chanceFor('gallery', owner.vexaloId);
    return Object.entries(galleryOf(owner, place - Object.keys(GALLERIES).length)).flatMap(([name, count]) => {
      const scarcity = name as CardScarcity;
      const cards: Card[] = [];
      while (cards.length < count) {
        const player = draw(
          chance,
          POSITIONS[cards.length % POSITIONS.length] as FootballPositions,
          LEFT_OUT[owner.slug],
        );
        const season = chance.pick(SEASONS);
        const serial = serialOf(player, season, scarcity);
        if (serial) cards.push(makeCard(player, season, scarcity, serial, owner));
      }
      return cards;
    });
  });
});

const byId = once(() => new Map(footballCards().map((card) => [card.id, card])));
export const findCard = (id = ''): Card => byId().get(id) ?? refuse(BasicError.NotFound, `There is no card "${id}"`);

const byOwner = once(() => {
  const galleries = new Map(managers().map(({ slug }): [string, Card[]] => [slug, []]));
  for (const card of footballCards()) galleries.get(card.owner.slug)?.push(card);
  return galleries;
});
export const cardsOf = (manager: Manager): Card[] => byOwner().get(manager.slug) ?? [];

export const isInSeason = ({ season }: Card, now: number) => season === seasonOf(now);

/** How many cards of a lot there are: a season's come out evenly over its year. */
export const supplyOf = ({ player, scarcity, season }: Lot, now: number): number => {
  const whole = SCARCITIES_SUPPLY[player.sport]?.[scarcity] ?? 0;
  const current = seasonOf(now);
  const passed = (now - Date.UTC(current, 7, 1)) / (365 * ONE_DAY_AS_MS);
  const inSeason = Math.ceil(whole * Math.min(passed, 1));
  const classic = whole * CARD_SEASONS.filter((one) => one < current).length;
  if (season === CardSeasonTypes.All) return inSeason + classic;
  return season === CardSeasonTypes.InSeason ? inSeason : classic;
};

/** What a card adds to its player's score: shares of one. */
export const bonusesOf = (card: Card, now: number) => ({
  season: isInSeason(card, now) ? 0.05 : 0,
  xp: Math.round(card.experience * 10) / 100,
  scarcity: { [Limited]: 0, [Rare]: 0.02, [SuperRare]: 0.04, [Unique]: 0.06 }[card.scarcity],
  collection: card.serial === 1 ? 0.02 : 0,
});
/** The multiplier: 1 is no bonus. */
export const powerOf = (card: Card, now: number) =>
  Math.round((1 + Object.values(bonusesOf(card, now)).reduce((sum, bonus) => sum + bonus, 0)) * 1000) / 1000;
