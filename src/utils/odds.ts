import { FootballFullPosition } from '@/constants/positions';
import type { GameFullOddsRecord, GameOddsRecord } from '@/records/lineupBuilder';

/** How likely each result of a game is, in whole per cent. */
export interface ResultChances {
  home: number;
  draw: number;
  away: number;
}

/** None where one of the odds is missing. */
export const getOddsForGame = ({ home, draw, away }: Omit<GameOddsRecord, 'id' | 'gameweekId'>) => {
  if (!home || !draw || !away) return undefined;
  const sum = 1 / home + 1 / draw + 1 / away;
  const chance = (odds: number) => Math.round(100 / odds / sum);
  return { home: chance(home), draw: chance(draw), away: chance(away) } satisfies ResultChances;
};

const { gk, leftDef, centreDef, rightDef, leftDefMid, centreDefMid, rightDefMid } = FootballFullPosition;
const AT_THE_BACK: readonly string[] = [gk, leftDef, centreDef, rightDef];
const BEFORE_THE_BACK: readonly string[] = [leftDefMid, centreDefMid, rightDefMid];

/** What counts in a game for whoever stands at a place of the field; nothing for an unknown place. */
export const getDecisiveEvent = (position?: string): 'cs' | 'gs' | 'ga' | undefined => {
  if (!position || !(position in FootballFullPosition)) return undefined;
  if (AT_THE_BACK.includes(position)) return 'cs';
  return BEFORE_THE_BACK.includes(position) ? 'ga' : 'gs';
};

/** The odds on what counts for the players of one side: no goal against, three scored or three conceded. */
const getDecimals = (odds: Partial<GameFullOddsRecord> | undefined, isHome: boolean) =>
  isHome
    ? { cs: odds?.away_goals500?.away, gs: odds?.home_goals2500?.home, ga: odds?.away_goals2500?.home }
    : { cs: odds?.home_goals500?.away, gs: odds?.away_goals2500?.home, ga: odds?.home_goals2500?.home };
const toChance = (decimal?: number) => 100 / (decimal || Infinity);

/** How likely that is for a player, in per cent; 0 when it is not known. */
export const getPlayerVx5Odd = (
  odds: GameFullOddsRecord | undefined,
  position: string | undefined,
  isHome: boolean,
) => {
  const event = getDecisiveEvent(position);
  return toChance(event && getDecimals(odds, isHome)[event]);
};

/** All of it for one side. */
export const getPlayerOddsForNextGame = (isHome: boolean, odds?: Partial<GameFullOddsRecord>) => {
  const { cs, gs, ga } = getDecimals(odds, isHome);
  return { csProb: toChance(cs), threeGsProb: toChance(gs), threeGcProb: toChance(ga) };
};
