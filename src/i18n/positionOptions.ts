import {
  BaseballPositions,
  BaseballPositionsAuctions,
  BasketballPlayerMainPositionsOptions,
  BasketballPositionsShort,
  FootballPositions,
  FootballPositionsExtended,
  MainBaseballPositionsShort,
  PlayerPositionsOptions,
  POSITIONS_ORDER,
} from '@/constants/positions';
import { capitalize } from '@/utils/texts';
import { upperFirst } from '@/utils/upperFirst';
import { toOption } from './toOption';
import { translate, t } from './translate';

// Position options for filters. They differ between screens and sports.

const toLowerCase = <Text extends string>(text: Text) => text.toLowerCase() as Lowercase<Text>;
const translateFootballPosition = (position: FootballPositionsExtended, count = 1) =>
  translate(`playerPositions.${toLowerCase(position)}`, { count });
const translateFootballPositionShort = (position: FootballPositions) =>
  translate(`playerPositionsShort.${toLowerCase(position)}`);

/** Returns options whose names are the position codes. */
const toCodeOptions = <Code extends string>(codes: readonly Code[]) =>
  codes.map((code) => ({ name: code, value: code }));

// Football

const getAllOption = () => ({ name: capitalize(translate('playerPositions.all')), value: PlayerPositionsOptions.All });

export const getAllPositions = () => [
  getAllOption(),
  ...POSITIONS_ORDER.map((value) => ({ name: capitalize(translateFootballPosition(value, 2)), value })),
];

export const getAllPositionsSingular = () => [getAllOption(), ...getFootballPositions()];

const CARD_COUNT_FIELDS = {
  [FootballPositions.Goalkeeper]: 'gk_cards',
  [FootballPositions.Defender]: 'def_cards',
  [FootballPositions.Midfielder]: 'mid_cards',
  [FootballPositions.Forward]: 'fw_cards',
} as const;
type CardCounts = Record<(typeof CARD_COUNT_FIELDS)[FootballPositions], number>;

/** Returns only the positions that a player has cards for. */
export const getAllPositionsSingularFilteredWithPlayerCard = (playerInfo?: { position: CardCounts } | null) => [
  getAllOption(),
  ...getFootballPositions().filter(({ value }) => playerInfo && playerInfo.position[CARD_COUNT_FIELDS[value]] > 0),
];

export const getAllPositionsShort = () => [
  { name: translate('playerPositionsShort.all').toUpperCase(), value: PlayerPositionsOptions.All },
  ...POSITIONS_ORDER.map((value) => ({ name: translateFootballPositionShort(value).toUpperCase(), value })),
];

export const getFootballPositionsShort = () =>
  POSITIONS_ORDER.map((value) => ({ name: capitalize(translateFootballPositionShort(value)), value }));

export const getFootballPositions = () =>
  POSITIONS_ORDER.map((value) => ({ name: capitalize(translateFootballPosition(value)), value }));

/** Returns the options of the market's position filter, which include coaches. */
export const getFootballPositionsExtended = () =>
  Object.values(FootballPositionsExtended).map((value) => ({
    name: upperFirst(translateFootballPosition(value)),
    value,
  }));

export const getFootballPositionsOptions = () => [
  toOption(PlayerPositionsOptions.All, 'playerPositions.all'),
  ...POSITIONS_ORDER.map((value) => ({ name: upperFirst(translateFootballPosition(value, 2)), value })),
];

/** Returns the positions that are allowed in the extra slot of a lineup. */
export const getFootballExtraPositions = () =>
  POSITIONS_ORDER.filter((value) => value !== FootballPositions.Goalkeeper).map((value) => ({
    name: upperFirst(translateFootballPosition(value)),
    value,
  }));

/** Returns "Gk", "Def", "Mid" or "For", or an empty string for positions of other sports. */
export const getShortPositionName = (position: string): string => {
  const footballPosition = POSITIONS_ORDER.find((value) => value === position);
  return footballPosition ? capitalize(translateFootballPositionShort(footballPosition)) : '';
};

// Basketball

const { Center, Forward, Guard } = BasketballPlayerMainPositionsOptions;
const getBasketballMainPositions = () =>
  [Center, Forward, Guard].map((value) => toOption(value, `playerPositions.basketballLong.${value}`));

export const getLineupBuilderBasketballPositions = () => [
  toOption(BasketballPlayerMainPositionsOptions.All, 'filters.all'),
  ...getBasketballMainPositions(),
];

export const getBasketballPositionsOptions = () => [
  { name: capitalize(translate('playerPositionsShort.all')), value: BasketballPlayerMainPositionsOptions.All },
  ...getBasketballMainPositions(),
];

export const getBasketballPositions = getBasketballMainPositions;

const BASKETBALL_POSITION_CODES = Object.values(BasketballPositionsShort).filter(
  (code) => code !== 'G-F' && code !== 'NA',
);
export const getBasketballPositionsShort = () => toCodeOptions(BASKETBALL_POSITION_CODES);

// Baseball

const BASEBALL_POSITIONS_BY_CODE = {
  SP: BaseballPositions.StartingPitcher,
  RP: BaseballPositions.ReliefPitcher,
  OF: BaseballPositions.Outfielder,
  CI: BaseballPositions.CornerInfielder,
  MI: BaseballPositions.MiddleInfielder,
} as const satisfies Record<MainBaseballPositionsShort, BaseballPositions>;
const BASEBALL_POSITION_CODES = Object.values(MainBaseballPositionsShort);
/** Order of the positions in the player rankings, with outfielders last. */
const RANKING_POSITION_CODES = ['SP', 'RP', 'CI', 'MI', 'OF'] as const;

const translateBaseballPosition = (code: MainBaseballPositionsShort) =>
  t(`playerPositions.baseballLong.${BASEBALL_POSITIONS_BY_CODE[code]}`);

export const getBaseballPositionsShort = () => toCodeOptions(BASEBALL_POSITION_CODES);
export const getBaseballPositions = () =>
  BASEBALL_POSITION_CODES.map((value) => ({ name: translateBaseballPosition(value), value }));
export const getPlayerRankingsBaseballPositions = () =>
  RANKING_POSITION_CODES.map((code) => ({
    name: translateBaseballPosition(code),
    value: BASEBALL_POSITIONS_BY_CODE[code],
  }));
const getPlayerRankingsBaseballPositionsShort = () =>
  RANKING_POSITION_CODES.map((code) => ({ name: code, value: BASEBALL_POSITIONS_BY_CODE[code] }));
export const getBaseballPositionsAuctions = () => toCodeOptions(Object.values(BaseballPositionsAuctions));

/** Returns the position options for rankings of all sports. */
export const getAllSportsPositionsShort = () => [
  ...getFootballPositionsShort(),
  ...getBasketballPositionsOptions(),
  ...getPlayerRankingsBaseballPositionsShort(),
];
