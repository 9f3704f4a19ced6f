import { BasicError } from '@/constants/apiErrors';
import { BoxQuality } from '@/constants/rewards';
import { Rarities, UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import { gameweekId, secondGameweekId, type Gameweek, type Sport } from './gameweeks';
import { LEAGUES } from './leagues';
import type { CardScarcity } from './scarcities';

export interface Prize {
  cards?: { scarcity: CardScarcity; tier: number }[];
  eth?: number;
  boxes?: BoxQuality[];
}

export interface Division {
  sport: Sport;
  /** The same in every gameweek. */
  shortId: string;
  name: string;
  rarity: Rarities;
  /** The name of the app's own drawing. */
  logo: string;
  /** The scarcity that its cards must have; any, when there is none. */
  scarcity?: CardScarcity;
  /** What the cards may cost together. */
  cap?: number;
  maxAge?: number;
  /** Slugs of the leagues whose players may play. */
  leagues?: string[];
  /** How many lineups a manager may enter. */
  entries: number;
  /** Each of them is a team of its own, which goes up and down between levels. */
  hasLevels?: boolean;
  isOpen: boolean;
  /** From the first rank on: each step goes down to a rank. */
  prizes: { to: number; prize: Prize }[];
  /** Coins for a score, whatever the rank. */
  coins: { score: number; reward: number }[];
  /** The last rank that goes up a division, and the first that goes down. Nobody leaves the first one upwards. */
  promoted: number;
  relegated: number;
}

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
const RARITIES = {
  [Limited]: Rarities.Limited,
  [Rare]: Rarities.Rare,
  [SuperRare]: Rarities.SuperRare,
  [Unique]: Rarities.Unique,
};
const TITLES = { [Limited]: 'Limited', [Rare]: 'Rare', [SuperRare]: 'Super Rare', [Unique]: 'Unique' };

/** Few lineups are entered with the rarer cards, so that their ladders are shorter. */
const prizesOf = (scarcity: CardScarcity): Division['prizes'] => {
  const long = scarcity === Limited;
  const card = (tier: number) => [{ scarcity, tier }];
  return [
    { to: 1, prize: { cards: card(0), eth: long ? 0.05 : 0.2, boxes: [BoxQuality.Premium] } },
    { to: long ? 3 : 2, prize: { cards: card(1), eth: long ? 0.02 : 0.1 } },
    { to: long ? 10 : 3, prize: { cards: card(2), eth: 0.01 } },
    { to: long ? 30 : 4, prize: { cards: card(3) } },
    { to: long ? 50 : 5, prize: { eth: 0.003, boxes: [BoxQuality.Lite] } },
  ];
};

const division = (
  family: string,
  number: number,
  title: string,
  scarcity: CardScarcity,
  rest: Partial<Division> = {},
): Division => ({
  sport: Sports.VexaloFootball,
  shortId: `-${family}-division-${number}`,
  name: `${title} ${TITLES[scarcity]}`,
  rarity: RARITIES[scarcity],
  logo: `${family.replaceAll('-', '_')}_${RARITIES[scarcity]}`,
  scarcity,
  entries: 1,
  isOpen: true,
  prizes: prizesOf(scarcity),
  coins: [
    { score: 200, reward: 100 },
    { score: 250, reward: 250 },
    { score: 300, reward: 1000 },
  ],
  promoted: number === 1 ? 0 : scarcity === Limited ? 20 : 2,
  relegated: scarcity === Limited ? 140 : 8,
  ...rest,
});

/** Those of basketball and baseball: their short ids hold no digit, and no other sport has the same. */
const american = (sport: Sport, family: string, title: string, scarcity: CardScarcity, cap?: number): Division => ({
  ...division(family, 0, title, scarcity, { sport, cap, coins: [] }),
  shortId: `-${family}_${RARITIES[scarcity]}`,
});
const { VexaloBasketball: basketball, VexaloBaseball: baseball } = Sports;

const EUROPE = LEAGUES.slice(0, 5).map(({ slug }) => slug);

export const DIVISIONS: Division[] = [
  division('global-all_star', 5, 'Global All Star', Limited, { entries: 3 }),
  division('global-all_star', 4, 'Global All Star', Rare),
  division('global-all_star', 2, 'Global All Star', SuperRare),
  division('global-all_star', 1, 'Global All Star', Unique),
  division('global-cap', 11, 'Global Cap 240', Limited, { cap: 240, logo: 'global_cap_240_limited' }),
  division('global-cap', 8, 'Global Cap 240', Rare, { cap: 240, logo: 'global_cap_240_rare' }),
  division('global-cap', 5, 'Global Cap 240', SuperRare, { cap: 240, logo: 'global_cap_240_super_rare' }),
  division('global-cap', 2, 'Global Cap 240', Unique, { cap: 240, logo: 'global_cap_240_unique' }),
  division('champion_europe', 5, 'Champion Europe', Limited, { leagues: EUROPE, entries: 4, hasLevels: true }),
  division('champion_europe', 4, 'Champion Europe', Rare, { leagues: EUROPE }),
  division('champion_america', 5, 'Champion America', Limited, { leagues: ['major-league-soccer'] }),
  division('global_under_twenty_one', 5, 'Under 21', Limited, { maxAge: 21 }),
  // The app leaves out these two: the one by its name, the other because it is closed.
  division('starter', 6, 'Rookie League', Limited, {
    name: 'Rookie League',
    rarity: Rarities.Common,
    logo: 'starter_rookie',
  }),
  division('special', 1, 'Special Weekly', Limited, { rarity: Rarities.Mix, logo: 'special_weekly', isOpen: false }),
  american(basketball, 'champion', 'Champion', Limited),
  american(basketball, 'champion', 'Champion', Rare),
  american(basketball, 'champion', 'Champion', SuperRare),
  american(basketball, 'champion', 'Champion', Unique),
  american(basketball, 'contender', 'Contender', Limited, 110),
  american(basketball, 'contender', 'Contender', Rare, 120),
  american(baseball, 'slugger', 'Slugger', Limited),
  american(baseball, 'slugger', 'Slugger', Rare),
  american(baseball, 'slugger', 'Slugger', SuperRare),
  american(baseball, 'slugger', 'Slugger', Unique),
  american(baseball, 'rally', 'Rally', Limited),
  american(baseball, 'rally', 'Rally', Rare),
];

/** What a rank wins. */
export const prizeOf = ({ prizes }: Division, rank: number) => prizes.find(({ to }) => rank <= to)?.prize;

/** The gameweek's id, followed by the short one. */
export const divisionId = ({ shortId }: Division, gameweek: Gameweek) =>
  (secondGameweekId(gameweek) ?? gameweekId(gameweek)) + shortId;

/** Where a manager has several teams in a division, all but the first have ids of their own. */
export const entryId = (division: Division, gameweek: Gameweek, team: number) =>
  divisionId(division, gameweek) + (team > 1 ? `--${team}` : '');

/** Requests name a division by its full id, by that of an entry, by its short one or by its name. */
export const findDivision = (given = ''): Division => {
  const id = given.replace(/--\d+$/, '');
  return (
    DIVISIONS.find(({ shortId, name }) => id.endsWith(shortId) || id === shortId.slice(1) || id === name) ??
    refuse(BasicError.NotFound, `There is no division "${id}"`)
  );
};
