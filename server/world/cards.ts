import { CardEditions, CardSeasonTypes } from '@/constants/cards';
import { SCARCITIES_SUPPLY, UppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { zeroPad, roundTo, sum, sumBy } from '../core/numbers';
import { createRandom, hashText } from '../core/random';
import { getSeason } from './gameweeks';
import type { Manager } from './managers';
import { clubIdAt, findPlayer } from './players';
import { getValuation, type PriceGroup } from './prices';
import { CARD_SCARCITIES, mapScarcities, type CardScarcity } from './scarcities';
import type { Player } from './types';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
/** The properties that identify a card. */
export interface CardIdentity {
  player: Player;
  season: number;
  scarcity: CardScarcity;
  serial: number;
}

export interface Card extends CardIdentity {
  /**
   * "0x" and 12 hex digits that encode player, season, scarcity and serial number, so that a card can be found by its
   * id alone.
   */
  id: string;
  /** For example "milo-dervane-2026-super_rare-7". */
  slug: string;
  /** Id of the club that is printed on the card. */
  team: string;
  edition: CardEditions;
  /** Share of the maximum experience, from 0 to 1. */
  experience: number;
  /** `undefined` for cards that Vexalo itself sells. */
  owner?: Manager;
}

/** The latest season that has cards. */
const LATEST_SEASON = 2026;
/**
 * Returns the season whose cards count as new at the given time. It is never later than `LATEST_SEASON`, so that some
 * cards always count as new.
 */
export const getCurrentCardSeason = (timestamp: number) => Math.min(getSeason(timestamp), LATEST_SEASON);
/** Seasons to pick from at random. The latest one is repeated so that more cards belong to it. */
export const WEIGHTED_SEASONS = [
  LATEST_SEASON,
  LATEST_SEASON,
  LATEST_SEASON,
  LATEST_SEASON,
  LATEST_SEASON - 1,
  LATEST_SEASON - 2,
  LATEST_SEASON - 3,
];
export const CARD_SEASONS = [...new Set(WEIGHTED_SEASONS)];

export const getSeasonSupply = ({ player, scarcity }: Pick<CardIdentity, 'player' | 'scarcity'>) =>
  SCARCITIES_SUPPLY[player.sport]?.[scarcity] ?? 0;

/**
 * Returns the highest serial number that a card in a gallery can have. Cards with higher numbers only appear on the
 * market. About half of the unique cards can be in galleries.
 */
export const getMaxGallerySerial = ({ player, season, scarcity }: Omit<CardIdentity, 'serial'>) => {
  const supply = getSeasonSupply({ player, scarcity });
  return supply === 1 ? hashText(`${player.id} ${season}`) % 2 : Math.ceil(supply / 2);
};

const toHex = (number: number, length: number) => number.toString(16).padStart(length, '0');
export const toCardId = ({ player, season, scarcity, serial }: CardIdentity) => {
  const parts = [toHex(Number(player.id.slice(1)), 5), toHex(season - 2000, 2), CARD_SCARCITIES.indexOf(scarcity)];
  return `0x${parts.join('')}${toHex(serial, 4)}`;
};

/** Returns the properties encoded in a card's id, or `undefined` if the player has no such card. */
export const parseCardId = (id: string): CardIdentity | undefined => {
  if (!/^0x[\da-f]{12}$/.test(id)) return undefined;
  const parseHex = (from: number, to: number) => parseInt(id.slice(from, to), 16);
  const scarcity = CARD_SCARCITIES[parseHex(9, 10)];
  if (!scarcity) return undefined;
  const player = findPlayer(`p${zeroPad(parseHex(2, 7), 5)}`);
  const [season, serial] = [2000 + parseHex(7, 9), parseHex(10, 14)];
  const exists = player.hasCards && CARD_SEASONS.includes(season) && serial <= getSeasonSupply({ player, scarcity });
  return exists && serial ? { player, season, scarcity, serial } : undefined;
};

/** Returns the id of the club printed on a player's cards from the given season. */
export const getPrintedClubId = (player: Player, season: number) =>
  clubIdAt(player, Date.UTC(season, 8, 1)) ?? player.clubs[0]?.team ?? '';

export const makeCard = (identity: CardIdentity, owner?: Manager): Card => {
  const { player, season, scarcity, serial } = identity;
  const slug = `${player.slug}-${season}-${scarcity.toLowerCase().replace(' ', '_')}-${serial}`;
  const random = createRandom('card', player.id, slug);
  return {
    ...identity,
    id: toCardId(identity),
    slug,
    team: getPrintedClubId(player, season),
    edition: random.chance(0.06)
      ? random.pick([CardEditions.AwayKit, CardEditions.Holo, CardEditions.Legend])
      : CardEditions.Classic,
    experience: roundTo(random.next(), 2),
    owner,
  };
};

const isInSeason = ({ season }: Pick<CardIdentity, 'season'>, now: number) => season === getCurrentCardSeason(now);

/** Returns a card's price group: all in-season cards, or all classic cards, of the same player and scarcity. */
export const toPriceGroup = (card: CardIdentity, now: number): PriceGroup => ({
  player: card.player,
  scarcity: card.scarcity,
  season: isInSeason(card, now) ? CardSeasonTypes.InSeason : CardSeasonTypes.Classic,
});

/** Returns a card's value in ETH on the given date, or 0 if it had no price then. */
export const getCardValue = (card: Card, date: number) => Math.max(0, getValuation(toPriceGroup(card, date), date).eth);
export const getTotalCardValue = (cards: readonly Card[], date: number) =>
  sumBy(cards, (card) => getCardValue(card, date));

/** Returns the number of cards of each scarcity, in the order of `CARD_SCARCITIES`. */
export const countCardsByScarcity = (cards: readonly Card[]) =>
  mapScarcities((scarcity) => cards.filter((card) => card.scarcity === scarcity).length);

/**
 * Returns the number of cards in a price group that have been released so far. The cards of a season are released
 * evenly over a year.
 */
export const countReleasedCards = (priceGroup: PriceGroup, now: number): number => {
  const seasonSupply = getSeasonSupply(priceGroup);
  const currentSeason = getCurrentCardSeason(now);
  const elapsedShare = (now - Date.UTC(currentSeason, 7, 1)) / (365 * ONE_DAY_AS_MS);
  const inSeason = Math.ceil(seasonSupply * Math.min(elapsedShare, 1));
  const classic = seasonSupply * CARD_SEASONS.filter((season) => season < currentSeason).length;
  if (priceGroup.season === CardSeasonTypes.All) return inSeason + classic;
  return priceGroup.season === CardSeasonTypes.InSeason ? inSeason : classic;
};

/** Returns the bonuses that a card adds to its player's score, as fractions. */
export const getCardBonuses = (card: Card, now: number) => ({
  season: isInSeason(card, now) ? 0.05 : 0,
  xp: Math.round(card.experience * 10) / 100,
  scarcity: { [Limited]: 0, [Rare]: 0.02, [SuperRare]: 0.04, [Unique]: 0.06 }[card.scarcity],
  collection: card.serial === 1 ? 0.02 : 0,
});
/** Returns a card's power, the factor by which it multiplies its player's score. 1 means no bonus. */
export const getCardPower = (card: Card, now: number) => roundTo(1 + sum(Object.values(getCardBonuses(card, now))), 3);
