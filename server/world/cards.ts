import { CardEditions, CardSeasonTypes } from '@/constants/cards';
import { SCARCITIES_SUPPLY, UppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { padded, rounded, sum, sumOf } from '../core/numbers';
import { chanceFor, hashOf } from '../core/random';
import { seasonOf } from './gameweeks';
import type { Manager } from './managers';
import { clubAt, findPlayer } from './players';
import { valuationOf, type Lot } from './prices';
import { CARD_SCARCITIES, forEachScarcity, type CardScarcity } from './scarcities';
import type { Player } from './types';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
/** What makes a card unique. */
export interface Print {
  player: Player;
  season: number;
  scarcity: CardScarcity;
  serial: number;
}

export interface Card extends Print {
  /** "0x" and 12 hex digits: the print, so that every card is found from its id alone. */
  id: string;
  /** "milo-dervane-2026-super_rare-7" */
  slug: string;
  /** The club of the season that the card is of. */
  team: string;
  edition: CardEditions;
  /** From 0 to 1, of what a card can learn. */
  experience: number;
  /** Nobody has a card yet that the outside game itself sells. */
  owner?: Manager;
}

/** The latest season that cards are of. */
const SEASON = 2026;
/** The season whose cards are new at an instant. The latest one goes on: without it there would be none from August 2027 on. */
export const cardSeasonOf = (instant: number) => Math.min(seasonOf(instant), SEASON);
/** More cards are of the latest one. */
export const SEASONS = [SEASON, SEASON, SEASON, SEASON, SEASON - 1, SEASON - 2, SEASON - 3];
export const CARD_SEASONS = [...new Set(SEASONS)];

export const supplyOfSeason = ({ player, scarcity }: Pick<Print, 'player' | 'scarcity'>) =>
  SCARCITIES_SUPPLY[player.sport]?.[scarcity] ?? 0;

/**
 * Galleries hold the lower half of the serial numbers, the market the upper one: no card is in both. Of unique cards it
 * is every other one.
 */
export const lastInGalleries = ({ player, season, scarcity }: Omit<Print, 'serial'>) => {
  const supply = supplyOfSeason({ player, scarcity });
  return supply === 1 ? hashOf(`${player.id} ${season}`) % 2 : Math.ceil(supply / 2);
};

const hex = (number: number, length: number) => number.toString(16).padStart(length, '0');
export const printId = ({ player, season, scarcity, serial }: Print) => {
  const parts = [hex(Number(player.id.slice(1)), 5), hex(season - 2000, 2), CARD_SCARCITIES.indexOf(scarcity)];
  return `0x${parts.join('')}${hex(serial, 4)}`;
};

/** What an id says; nothing when there is no such card. */
export const printOf = (id: string): Print | undefined => {
  if (!/^0x[\da-f]{12}$/.test(id)) return undefined;
  const part = (from: number, to: number) => parseInt(id.slice(from, to), 16);
  const scarcity = CARD_SCARCITIES[part(9, 10)];
  if (!scarcity) return undefined;
  const player = findPlayer(`p${padded(part(2, 7), 5)}`);
  const [season, serial] = [2000 + part(7, 9), part(10, 14)];
  const exists = player.hasCards && CARD_SEASONS.includes(season) && serial <= supplyOfSeason({ player, scarcity });
  return exists && serial ? { player, season, scarcity, serial } : undefined;
};

/** The club that a season's cards show a player with. */
export const printedTeam = (player: Player, season: number) =>
  clubAt(player, Date.UTC(season, 8, 1)) ?? player.clubs[0]?.team ?? '';

export const makeCard = (print: Print, owner?: Manager): Card => {
  const { player, season, scarcity, serial } = print;
  const slug = `${player.slug}-${season}-${scarcity.toLowerCase().replace(' ', '_')}-${serial}`;
  const chance = chanceFor('card', player.id, slug);
  return {
    ...print,
    id: printId(print),
    slug,
    team: printedTeam(player, season),
    edition: chance.happens(0.06)
      ? chance.pick([CardEditions.AwayKit, CardEditions.Holo, CardEditions.Legend])
      : CardEditions.Classic,
    experience: rounded(chance.next(), 2),
    owner,
  };
};

const isInSeason = ({ season }: Pick<Print, 'season'>, now: number) => season === cardSeasonOf(now);

/** The cards whose prices are a card's: those of its player and scarcity that are in season, or those that are not. */
export const lotOf = (card: Print, now: number): Lot => ({
  player: card.player,
  scarcity: card.scarcity,
  season: isInSeason(card, now) ? CardSeasonTypes.InSeason : CardSeasonTypes.Classic,
});

/** What a card was worth on a day, in ETH; nothing where nobody has paid for one. */
export const worthOn = (card: Card, date: number) => Math.max(0, valuationOf(lotOf(card, date), date).eth);
export const worthOf = (cards: readonly Card[], date: number) => sumOf(cards, (card) => worthOn(card, date));

/** Of each scarcity. */
export const scarcityCounts = (cards: readonly Card[]) =>
  forEachScarcity((scarcity) => cards.filter((card) => card.scarcity === scarcity).length);

/** How many cards of a lot there are: a season's come out evenly over its year. */
export const supplyOf = (lot: Lot, now: number): number => {
  const whole = supplyOfSeason(lot);
  const current = cardSeasonOf(now);
  const passed = (now - Date.UTC(current, 7, 1)) / (365 * ONE_DAY_AS_MS);
  const inSeason = Math.ceil(whole * Math.min(passed, 1));
  const classic = whole * CARD_SEASONS.filter((one) => one < current).length;
  if (lot.season === CardSeasonTypes.All) return inSeason + classic;
  return lot.season === CardSeasonTypes.InSeason ? inSeason : classic;
};

/** What a card adds to its player's score: shares of one. */
export const bonusesOf = (card: Card, now: number) => ({
  season: isInSeason(card, now) ? 0.05 : 0,
  xp: Math.round(card.experience * 10) / 100,
  scarcity: { [Limited]: 0, [Rare]: 0.02, [SuperRare]: 0.04, [Unique]: 0.06 }[card.scarcity],
  collection: card.serial === 1 ? 0.02 : 0,
});
/** The multiplier: 1 is no bonus. */
export const powerOf = (card: Card, now: number) => rounded(1 + sum(Object.values(bonusesOf(card, now))), 3);
