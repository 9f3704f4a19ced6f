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
import { optionOf } from './optionOf';
import { translate, write } from './translate';

// The positions that filters offer. The lists look alike; each screen has its own, with the values that its requests send.

const lower = <Text extends string>(text: Text) => text.toLowerCase() as Lowercase<Text>;
const getName = (position: FootballPositionsExtended, count = 1) =>
  translate(`playerPositions.${lower(position)}`, { count });
const getShortName = (position: FootballPositions) => translate(`playerPositionsShort.${lower(position)}`);

/** Codes are their own names. */
const byCode = <Code extends string>(codes: readonly Code[]) => codes.map((code) => ({ name: code, value: code }));

// Football

const allPositions = () => ({ name: capitalize(translate('playerPositions.all')), value: PlayerPositionsOptions.All });

export const getAllPositions = () => [
  allPositions(),
  ...POSITIONS_ORDER.map((value) => ({ name: capitalize(getName(value, 2)), value })),
];

export const getAllPositionsSingular = () => [allPositions(), ...getFootballPositions()];

const CARD_COUNTS = {
  [FootballPositions.Goalkeeper]: 'gk_cards',
  [FootballPositions.Defender]: 'def_cards',
  [FootballPositions.Midfielder]: 'mid_cards',
  [FootballPositions.Forward]: 'fw_cards',
} as const;
type CardCounts = Record<(typeof CARD_COUNTS)[FootballPositions], number>;

/** Only the positions that a player has cards for. */
export const getAllPositionsSingularFilteredWithPlayerCard = (playerInfo?: { position: CardCounts } | null) => [
  allPositions(),
  ...getFootballPositions().filter(({ value }) => playerInfo && playerInfo.position[CARD_COUNTS[value]] > 0),
];

export const getAllPositionsShort = () => [
  { name: translate('playerPositionsShort.all').toUpperCase(), value: PlayerPositionsOptions.All },
  ...POSITIONS_ORDER.map((value) => ({ name: getShortName(value).toUpperCase(), value })),
];

export const getFootballPositionsShort = () =>
  POSITIONS_ORDER.map((value) => ({ name: capitalize(getShortName(value)), value }));

export const getFootballPositions = () => POSITIONS_ORDER.map((value) => ({ name: capitalize(getName(value)), value }));

/** With coaches, who have cards on the market. */
export const getFootballPositionsExtended = () =>
  Object.values(FootballPositionsExtended).map((value) => ({ name: upperFirst(getName(value)), value }));

export const getFootballPositionsOptions = () => [
  optionOf(PlayerPositionsOptions.All, 'playerPositions.all'),
  ...POSITIONS_ORDER.map((value) => ({ name: upperFirst(getName(value, 2)), value })),
];

/** Who may take the extra slot of a lineup. */
export const getFootballExtraPositions = () =>
  POSITIONS_ORDER.filter((value) => value !== FootballPositions.Goalkeeper).map((value) => ({
    name: upperFirst(getName(value)),
    value,
  }));

/** "Gk", "Def", "Mid" or "For"; nothing for a position of another sport. */
export const getShortPositionName = (position: string): string => {
  const known = POSITIONS_ORDER.find((value) => value === position);
  return known ? capitalize(getShortName(known)) : '';
};

// Basketball

const { Center, Forward, Guard } = BasketballPlayerMainPositionsOptions;
const getBasketballMainPositions = () =>
  [Center, Forward, Guard].map((value) => optionOf(value, `playerPositions.basketballLong.${value}`));

export const getLineupBuilderBasketballPositions = () => [
  optionOf(BasketballPlayerMainPositionsOptions.All, 'filters.all'),
  ...getBasketballMainPositions(),
];

export const getBasketballPositionsOptions = () => [
  { name: capitalize(translate('playerPositionsShort.all')), value: BasketballPlayerMainPositionsOptions.All },
  ...getBasketballMainPositions(),
];

export const getBasketballPositions = getBasketballMainPositions;

const OFFERED_CODES = Object.values(BasketballPositionsShort).filter((code) => code !== 'G-F' && code !== 'NA');
export const getBasketballPositionsShort = () => byCode(OFFERED_CODES);

// Baseball

const LONG_POSITIONS = {
  SP: BaseballPositions.StartingPitcher,
  RP: BaseballPositions.ReliefPitcher,
  OF: BaseballPositions.Outfielder,
  CI: BaseballPositions.CornerInfielder,
  MI: BaseballPositions.MiddleInfielder,
} as const satisfies Record<MainBaseballPositionsShort, BaseballPositions>;
const MAIN_CODES = Object.values(MainBaseballPositionsShort);
/** The rankings show outfielders last. */
const RANKED_CODES = ['SP', 'RP', 'CI', 'MI', 'OF'] as const;

const getLongName = (code: MainBaseballPositionsShort) => write(`playerPositions.baseballLong.${LONG_POSITIONS[code]}`);

export const getBaseballPositionsShort = () => byCode(MAIN_CODES);
export const getBaseballPositions = () => MAIN_CODES.map((value) => ({ name: getLongName(value), value }));
export const getPlayerRankingsBaseballPositions = () =>
  RANKED_CODES.map((code) => ({ name: getLongName(code), value: LONG_POSITIONS[code] }));
const getPlayerRankingsBaseballPositionsShort = () =>
  RANKED_CODES.map((code) => ({ name: code, value: LONG_POSITIONS[code] }));
export const getBaseballPositionsAuctions = () => byCode(Object.values(BaseballPositionsAuctions));

/** Every position that the rankings can be narrowed to. */
export const getAllSportsPositionsShort = () => [
  ...getFootballPositionsShort(),
  ...getBasketballPositionsOptions(),
  ...getPlayerRankingsBaseballPositionsShort(),
];
