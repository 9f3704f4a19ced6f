import {
  BaseballPositionsShort,
  BasketballPositionsShort,
  FullPositions,
  PlayerPositionsOptions,
  POSITIONS_ORDER,
  type FootballPositions,
} from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { upperFirst } from '@/utils/upperFirst';
import { isTextKey, translate } from './translate';

const isFootballPosition = (position: string): position is FootballPositions =>
  (POSITIONS_ORDER as readonly string[]).includes(position);
const isBaseballPosition = (position: string): position is BaseballPositionsShort => position in BaseballPositionsShort;
const isBasketballPosition = (position: string): position is BasketballPositionsShort =>
  position in BasketballPositionsShort;
const isFullPosition = (position: string): position is FullPositions =>
  (Object.values(FullPositions) as string[]).includes(position);

const toLowerCase = <Text extends string>(text: Text) => text.toLowerCase() as Lowercase<Text>;

// The API sends positions as words, such as "Forward", or as codes, such as "SP". Functions for a single sport return
// an empty string for positions that the sport doesn't have.

export const getFootballPositionName = (position: string): string =>
  isFootballPosition(position) ? translate(`playerPositions.${toLowerCase(position)}`, { count: 1 }) : '';
export const getFootballPositionNameShort = (position: string): string =>
  isFootballPosition(position) ? translate(`playerPositionsShort.${toLowerCase(position)}`) : '';
export const getBaseballPositionName = (position: string): string =>
  isBaseballPosition(position) ? translate(`playerPositions.baseball.${position}`) : '';
/**
 * Returns the name of a basketball position. Rare codes such as "G-F" have no translation and are returned unchanged.
 */
export const getBasketballPositionName = (position: string): string => {
  if (!isBasketballPosition(position)) return '';
  const key = `playerPositions.basketball.${position}`;
  return isTextKey(key) ? translate(key) : position;
};

/** Returns the name of a position in any sport. */
export const getPositionName = (position = ''): string =>
  getFootballPositionName(position) || getBaseballPositionName(position) || position;
export const getPositionNameShort = (position = ''): string =>
  getFootballPositionNameShort(position) || getBaseballPositionName(position) || position;

/** Returns the full name of a position for a card's details, such as "Shooting Guard" instead of "SG". */
export const getPositionNameInFull = (position = '', sport?: Sports | ''): string => {
  const textGroup =
    sport === Sports.VexaloBasketball ? 'basketballLong' : sport === Sports.VexaloBaseball ? 'baseballLong2' : '';
  const key = `playerPositions.${textGroup}.${position}`;
  return textGroup && isTextKey(key) ? translate(key) : getFootballPositionName(position) || position;
};

export const getPositionOptionsName = (position: PlayerPositionsOptions): string =>
  position === PlayerPositionsOptions.All ? translate('playerPositions.overall') : getPositionName(position);
export const getPositionOptionsNameShort = (position: PlayerPositionsOptions): string =>
  position === PlayerPositionsOptions.All ? translate('playerPositions.overall') : getPositionNameShort(position);

/**
 * Returns the short name of a player's field position in a game, such as "LB". For an empty position, returns "DNP" if
 * `showDidNotPlay` is set.
 */
export const getFullPositionName = (position = '', showDidNotPlay = false): string => {
  if (!position) return showDidNotPlay ? translate('fullPositions.short.dnp') : '';
  if (isFullPosition(position)) return translate(`fullPositions.short.${position}`);
  return (
    getBaseballPositionName(position) || getBasketballPositionName(position) || translate('fullPositions.short.unknown')
  );
};

/**
 * Returns a position and the field position, such as "Defender · LB". If the field position in the game is unknown, the
 * player's usual one is used.
 */
export const getFullPosition = (position = '', mainPosition = '', fullPosition = ''): string => {
  const positionName = upperFirst(getFootballPositionName(position));
  if (positionName && fullPosition === FullPositions['Centre Goalkeeper']) return positionName;
  const mainPositionKey = `playerFullPositionsShort.${mainPosition}`;
  const usualFieldPosition = isTextKey(mainPositionKey) ? translate(mainPositionKey) : '';
  const fieldPosition = isFullPosition(fullPosition)
    ? translate(`fullPositions.short.${fullPosition}`)
    : usualFieldPosition;
  return [positionName, upperFirst(fieldPosition)].filter(Boolean).join(' · ');
};
