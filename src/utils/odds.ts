import { FootballFullPosition } from '@/constants/positions';
import type { GameFullOddsRecord, GameOddsRecord } from '@/records/lineupBuilder';

/** Chance of each result of a game, in whole percent. */
export interface ResultChances {
  home: number;
  draw: number;
  away: number;
}

/** Converts a game's odds to chances. Returns `undefined` if any of the odds are missing. */
export const getOddsForGame = ({ home, draw, away }: Omit<GameOddsRecord, 'id' | 'gameweekId'>) => {
  if (!home || !draw || !away) return undefined;
  const impliedProbabilitySum = 1 / home + 1 / draw + 1 / away;
  const toPercent = (odds: number) => Math.round(100 / odds / impliedProbabilitySum);
  return { home: toPercent(home), draw: toPercent(draw), away: toPercent(away) } satisfies ResultChances;
};

const { gk, leftDef, centreDef, rightDef, leftDefMid, centreDefMid, rightDefMid } = FootballFullPosition;
const DEFENSE_POSITIONS: readonly string[] = [gk, leftDef, centreDef, rightDef];
const DEFENSIVE_MIDFIELD_POSITIONS: readonly string[] = [leftDefMid, centreDefMid, rightDefMid];

/**
 * Returns the event that matters most at a position: a clean sheet (`cs`), three goals scored (`gs`) or three goals
 * conceded (`ga`). `undefined` if the position is missing or unknown.
 */
export const getDecisiveEvent = (position?: string): 'cs' | 'gs' | 'ga' | undefined => {
  if (!position || !(position in FootballFullPosition)) return undefined;
  if (DEFENSE_POSITIONS.includes(position)) return 'cs';
  return DEFENSIVE_MIDFIELD_POSITIONS.includes(position) ? 'ga' : 'gs';
};

/** Returns the decimal odds of each event for one of the two teams. */
const getEventOdds = (odds: Partial<GameFullOddsRecord> | undefined, isHome: boolean) =>
  isHome
    ? { cs: odds?.away_goals500?.away, gs: odds?.home_goals2500?.home, ga: odds?.away_goals2500?.home }
    : { cs: odds?.home_goals500?.away, gs: odds?.away_goals2500?.home, ga: odds?.home_goals2500?.home };
const toChance = (decimalOdds?: number) => 100 / (decimalOdds || Infinity);

/** Returns the chance of the event that matters most at the player's position, in percent. 0 if it's unknown. */
export const getPlayerVx5Odd = (
  odds: GameFullOddsRecord | undefined,
  position: string | undefined,
  isHome: boolean,
) => {
  const event = getDecisiveEvent(position);
  return toChance(event && getEventOdds(odds, isHome)[event]);
};

/** Returns the chances of all events for one of the two teams, in percent. */
export const getPlayerOddsForNextGame = (isHome: boolean, odds?: Partial<GameFullOddsRecord>) => {
  const { cs, gs, ga } = getEventOdds(odds, isHome);
  return { csProb: toChance(cs), threeGsProb: toChance(gs), threeGcProb: toChance(ga) };
};
