import {
  BaseballPositionsShort,
  BasketballPositionsShort,
  FullPositions,
  PlayerPositionsOptions,
  POSITIONS_ORDER,
  type FootballPositions,
} from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { devDebug } from '@/utils/devDebug';
import { upperFirst } from '@/utils/upperFirst';
import { hasText, translate } from './translate';

const isFootball = (position: string): position is FootballPositions =>
  (POSITIONS_ORDER as readonly string[]).includes(position);
const isBaseball = (position: string): position is BaseballPositionsShort => position in BaseballPositionsShort;
const isBasketball = (position: string): position is BasketballPositionsShort => position in BasketballPositionsShort;
const isFull = (position: string): position is FullPositions =>
  (Object.values(FullPositions) as string[]).includes(position);

const lower = <Text extends string>(text: Text) => text.toLowerCase() as Lowercase<Text>;

// Positions come from the API as words or codes. What is not one of them has no name.

export const getFootballPositionName = (position: string): string =>
  isFootball(position) ? translate(`playerPositions.${lower(position)}`, { count: 1 }) : '';
export const getFootballPositionNameShort = (position: string): string =>
  isFootball(position) ? translate(`playerPositionsShort.${lower(position)}`) : '';
export const getBaseballPositionName = (position: string): string =>
  isBaseball(position) ? translate(`playerPositions.baseball.${position}`) : '';
/** Codes such as "G-F", which are rare, have no text: they stand for themselves. */
export const getBasketballPositionName = (position: string): string => {
  if (!isBasketball(position)) return '';
  const key = `playerPositions.basketball.${position}`;
  return hasText(key) ? translate(key) : position;
};

/** Of any sport. */
export const getPositionName = (position = ''): string =>
  getFootballPositionName(position) || getBaseballPositionName(position) || position;
export const getPositionNameShort = (position = ''): string =>
  getFootballPositionNameShort(position) || getBaseballPositionName(position) || position;

/** As a card's own sheet writes it: "Shooting Guard" where lists have "SG". */
export const getPositionNameInFull = (position = '', sport?: Sports | ''): string => {
  const group =
    sport === Sports.VexaloBasketball ? 'basketballLong' : sport === Sports.VexaloBaseball ? 'baseballLong2' : '';
  const key = `playerPositions.${group}.${position}`;
  return group && hasText(key) ? translate(key) : getFootballPositionName(position) || position;
};

export const getPositionOptionsName = (position: PlayerPositionsOptions): string =>
  position === PlayerPositionsOptions.All ? translate('playerPositions.overall') : getPositionName(position);
export const getPositionOptionsNameShort = (position: PlayerPositionsOptions): string =>
  position === PlayerPositionsOptions.All ? translate('playerPositions.overall') : getPositionNameShort(position);

/** Where a player stood in a game, as a code. Without a position he may not have played. */
export const getFullPositionName = (position = '', showDidNotPlay = false): string => {
  if (!position) return showDidNotPlay ? translate('fullPositions.short.dnp') : '';
  if (isFull(position)) return translate(`fullPositions.short.${position}`);
  const code = getBaseballPositionName(position) || getBasketballPositionName(position);
  if (!code) devDebug(`[getFullPositionName] unknown position : ${position}`);
  return code || translate('fullPositions.short.unknown');
};

/** "Defender · LB": the position, and where he stood in a game or else mostly stands. */
export const getFullPosition = (position = '', mainPosition = '', fullPosition = ''): string => {
  const word = upperFirst(getFootballPositionName(position));
  if (word && fullPosition === FullPositions['Centre Goalkeeper']) return word;
  const mainKey = `playerFullPositionsShort.${mainPosition}`;
  const main = hasText(mainKey) ? translate(mainKey) : '';
  const short = isFull(fullPosition) ? translate(`fullPositions.short.${fullPosition}`) : main;
  return [word, upperFirst(short)].filter(Boolean).join(' · ');
};
