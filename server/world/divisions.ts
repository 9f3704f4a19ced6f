import { BasicError } from '@/constants/apiErrors';
import { BoxQuality } from '@/constants/rewards';
import { Rarities, UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import { gameweekId, getAlternativeGameweekId, type Gameweek, type Sport } from './gameweeks';
import { FOOTBALL_LEAGUES } from './leagues';
import type { CardScarcity } from './scarcities';

export interface Prize {
  cards?: { scarcity: CardScarcity; tier: number }[];
  eth?: number;
  boxes?: BoxQuality[];
}

export interface Division {
  sport: Sport;
  /** The part of the id that is the same in every gameweek. */
  shortId: string;
  name: string;
  rarity: Rarities;
  /**
   * File name of the division's logo. On iOS, the app shows a built-in logo for football divisions, which it finds by
   * this name.
   */
  logo: string;
  /** The scarcity that all cards must have. Divisions with the rarity `Mix` allow any scarcity. */
  scarcity?: CardScarcity;
  /** Maximum total cost of the cards. */
  cap?: number;
  maxAge?: number;
  /** Slugs of the leagues whose players are allowed. */
  leagues?: string[];
  /** Maximum number of lineups per manager. */
  entries: number;
  /** Whether each of a manager's lineups belongs to a separate team, which is promoted and relegated between levels. */
  hasLevels?: boolean;
  isOpen: boolean;
  /** Prizes by rank, best first. `to` is the last rank that wins the prize. */
  prizes: { to: number; prize: Prize }[];
  /** Coins for reaching a score, regardless of rank. */
  coins: { score: number; reward: number }[];
  /** The last rank that is promoted, or 0 in the top division, and the first rank that is relegated. */
  lastPromotedRank: number;
  firstRelegatedRank: number;
}

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
const RARITY_BY_SCARCITY = {
  [Limited]: Rarities.Limited,
  [Rare]: Rarities.Rare,
  [SuperRare]: Rarities.SuperRare,
  [Unique]: Rarities.Unique,
};
const SCARCITY_NAMES = { [Limited]: 'Limited', [Rare]: 'Rare', [SuperRare]: 'Super Rare', [Unique]: 'Unique' };

/**
 * Returns the prizes of a division. Managers enter fewer lineups with rarer cards, so fewer ranks win a prize there.
 */
const createPrizes = (scarcity: CardScarcity): Division['prizes'] => {
  const isLimited = scarcity === Limited;
  const toRewardCards = (tier: number) => [{ scarcity, tier }];
  return [
    { to: 1, prize: { cards: toRewardCards(0), eth: isLimited ? 0.05 : 0.2, boxes: [BoxQuality.Premium] } },
    { to: isLimited ? 3 : 2, prize: { cards: toRewardCards(1), eth: isLimited ? 0.02 : 0.1 } },
    { to: isLimited ? 10 : 3, prize: { cards: toRewardCards(2), eth: 0.01 } },
    { to: isLimited ? 30 : 4, prize: { cards: toRewardCards(3) } },
    { to: isLimited ? 50 : 5, prize: { eth: 0.003, boxes: [BoxQuality.Lite] } },
  ];
};

const division = (
  competition: string,
  divisionNumber: number,
  title: string,
  scarcity: CardScarcity,
  overrides: Partial<Division> = {},
): Division => ({
  sport: Sports.VexaloFootball,
  shortId: `-${competition}-division-${divisionNumber}`,
  name: `${title} ${SCARCITY_NAMES[scarcity]}`,
  rarity: RARITY_BY_SCARCITY[scarcity],
  logo: `${competition.replaceAll('-', '_')}_${RARITY_BY_SCARCITY[scarcity]}`,
  scarcity,
  entries: 1,
  isOpen: true,
  prizes: createPrizes(scarcity),
  coins: [
    { score: 200, reward: 100 },
    { score: 250, reward: 250 },
    { score: 300, reward: 1000 },
  ],
  lastPromotedRank: divisionNumber === 1 ? 0 : scarcity === Limited ? 20 : 2,
  firstRelegatedRank: scarcity === Limited ? 140 : 8,
  ...overrides,
});

/** Creates a basketball or baseball division. Its short id contains no digits, and no other sport uses it. */
const createAmericanDivision = (
  sport: Sport,
  competition: string,
  title: string,
  scarcity: CardScarcity,
  cap?: number,
): Division => ({
  ...division(competition, 0, title, scarcity, { sport, cap, coins: [] }),
  shortId: `-${competition}_${RARITY_BY_SCARCITY[scarcity]}`,
});
const { VexaloBasketball: basketball, VexaloBaseball: baseball } = Sports;

const EUROPEAN_LEAGUE_SLUGS = FOOTBALL_LEAGUES.slice(0, 5).map(({ slug }) => slug);

export const DIVISIONS: Division[] = [
  division('global-all_star', 5, 'Global All Star', Limited, { entries: 3 }),
  division('global-all_star', 4, 'Global All Star', Rare),
  division('global-all_star', 2, 'Global All Star', SuperRare),
  division('global-all_star', 1, 'Global All Star', Unique),
  division('global-cap', 11, 'Global Cap 240', Limited, { cap: 240, logo: 'global_cap_240_limited' }),
  division('global-cap', 8, 'Global Cap 240', Rare, { cap: 240, logo: 'global_cap_240_rare' }),
  division('global-cap', 5, 'Global Cap 240', SuperRare, { cap: 240, logo: 'global_cap_240_super_rare' }),
  division('global-cap', 2, 'Global Cap 240', Unique, { cap: 240, logo: 'global_cap_240_unique' }),
  division('champion_europe', 5, 'Champion Europe', Limited, {
    leagues: EUROPEAN_LEAGUE_SLUGS,
    entries: 4,
    hasLevels: true,
  }),
  division('champion_europe', 4, 'Champion Europe', Rare, { leagues: EUROPEAN_LEAGUE_SLUGS }),
  division('champion_america', 5, 'Champion America', Limited, { leagues: ['major-league-soccer'] }),
  division('global_under_twenty_one', 5, 'Under 21', Limited, { maxAge: 21 }),
  // The app's tournament pickers hide the next two divisions: the first because of its name, the second because it is
  // closed.
  division('starter', 6, 'Rookie League', Limited, {
    name: 'Rookie League',
    rarity: Rarities.Common,
    logo: 'starter_rookie',
  }),
  division('special', 1, 'Special Weekly', Limited, { rarity: Rarities.Mix, logo: 'special_weekly', isOpen: false }),
  createAmericanDivision(basketball, 'champion', 'Champion', Limited),
  createAmericanDivision(basketball, 'champion', 'Champion', Rare),
  createAmericanDivision(basketball, 'champion', 'Champion', SuperRare),
  createAmericanDivision(basketball, 'champion', 'Champion', Unique),
  createAmericanDivision(basketball, 'contender', 'Contender', Limited, 110),
  createAmericanDivision(basketball, 'contender', 'Contender', Rare, 120),
  createAmericanDivision(baseball, 'slugger', 'Slugger', Limited),
  createAmericanDivision(baseball, 'slugger', 'Slugger', Rare),
  createAmericanDivision(baseball, 'slugger', 'Slugger', SuperRare),
  createAmericanDivision(baseball, 'slugger', 'Slugger', Unique),
  createAmericanDivision(baseball, 'rally', 'Rally', Limited),
  createAmericanDivision(baseball, 'rally', 'Rally', Rare),
];

/** Returns the prize for a rank, or `undefined` if the rank wins nothing. */
export const prizeOf = ({ prizes }: Division, rank: number) => prizes.find(({ to }) => rank <= to)?.prize;

/** Returns the gameweek's id followed by the division's short id. */
export const divisionId = ({ shortId }: Division, gameweek: Gameweek) =>
  (getAlternativeGameweekId(gameweek) ?? gameweekId(gameweek)) + shortId;

/**
 * Returns the id under which one of a manager's teams enters a division. The first team uses the division's id, and the
 * others add their number.
 */
export const getEntryId = (division: Division, gameweek: Gameweek, teamNumber: number) =>
  divisionId(division, gameweek) + (teamNumber > 1 ? `--${teamNumber}` : '');

/** Finds a division by its full id, its short id, its name or the id of one of its teams. */
export const findDivision = (idOrName = ''): Division => {
  const id = idOrName.replace(/--\d+$/, '');
  return (
    DIVISIONS.find(({ shortId, name }) => id.endsWith(shortId) || id === shortId.slice(1) || id === name) ??
    refuse(BasicError.NotFound, `There is no division "${id}"`)
  );
};
