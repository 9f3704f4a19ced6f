import { Sports } from '@/constants/sports';
import { getFullPositionName } from '@/i18n/positionNames';
import { translate, write } from '@/i18n/translate';
import type { IconName } from '@/theme/icons/iconNames';
import type { ColorRef } from '@/theme/themeColors';
import { getMinutesPlayed, isBaseballPlayerGameStats, isFootballPlayerGameStats } from '@/utils/playerGameStats';

/** A player's statistics in a game of any sport. */
export type InGameStats = object | null | undefined;

/** What they tell of his part in it. Baseball writes in capitals what basketball doesn't. */
interface Part {
  mins_played?: number;
  /** 0 outside the starting eleven. */
  FormationPlace?: number;
  OnGameSheet?: boolean;
  FullPosition?: string;
  Started?: boolean;
  Played?: boolean;
  OnRoster?: boolean;
  PlateAppearance?: number;
  started?: boolean;
  played?: boolean;
  onRoster?: boolean;
}
const partOf = (stats: InGameStats): Part => stats ?? {};

/** Whether he did not play. A sheet that doesn't tell is of one who did. */
export const getDnp = (stats: InGameStats): boolean => {
  if (!stats) return true;
  const { mins_played, Played, played } = partOf(stats);
  if (isFootballPlayerGameStats(stats)) return mins_played === 0;
  return (isBaseballPlayerGameStats(stats) ? Played : played) === false;
};

/** Where he stood in a football game; the position of his card in other sports. */
export const getPrecisePosition = (stats: InGameStats, position: string | null | undefined, sport: Sports): string =>
  (sport === Sports.VexaloFootball ? partOf(stats).FullPosition : position) ?? '';

export const getPrecisePositionText = (stats: InGameStats, precisePosition: string): string => {
  const isFootball = isFootballPlayerGameStats(stats);
  if (isFootball) {
    const { mins_played, FormationPlace = 0, OnGameSheet } = partOf(stats);
    if (!precisePosition && mins_played === 0 && FormationPlace > 0) {
      return write('playingStatus.starter');
    }
    if (!OnGameSheet) return translate('playingStatus.out');
  }
  return isFootball || !getDnp(stats)
    ? getFullPositionName(precisePosition, !isFootball)
    : translate('fullPositions.short.dnp');
};

interface Status {
  icon: IconName;
  backgroundColorRef: ColorRef;
  colorRef: ColorRef;
}
const ABSENT = {
  backgroundColorRef: 'qualityScaleTerribleQualityContainerBrightFixed',
  colorRef: 'qualityScaleTerribleOnBrightQualityContainer',
} as const;
const STATUSES = {
  fullGame: {
    icon: 'Jersey',
    backgroundColorRef: 'timeLongTimeContainerFixed',
    colorRef: 'timeLongOnTimeContainerFixed',
  },
  starter: {
    icon: 'Jersey',
    backgroundColorRef: 'timeMediumTimeContainerFixed',
    colorRef: 'timeMediumOnTimeContainerFixed',
  },
  cameOn: {
    icon: 'SwapHoriz',
    backgroundColorRef: 'timeShortTimeContainerFixed',
    colorRef: 'timeShortOnTimeContainerFixed',
  },
  bench: { icon: 'Bench', ...ABSENT },
  out: { icon: 'Out', ...ABSENT },
} as const satisfies Record<string, Status>;

/** What a player was in a game of any sport. */
export const getInGameStatusFromStats = (stats: InGameStats): 'starter' | 'cameOn' | 'bench' | 'out' => {
  const part = partOf(stats);
  const [started, played, onRoster] = isFootballPlayerGameStats(stats)
    ? [(part.FormationPlace ?? 0) > 0, (part.mins_played ?? 0) > 0, part.OnGameSheet]
    : isBaseballPlayerGameStats(stats)
      ? [part.Started, part.Played, part.OnRoster]
      : [part.started, part.played, part.onRoster];
  if (started) return 'starter';
  if (played) return 'cameOn';
  return onRoster ? 'bench' : 'out';
};

export const getStatusIconFromStats = (stats: InGameStats): Status => {
  const isFullGame = isFootballPlayerGameStats(stats) && (partOf(stats).mins_played ?? 0) >= 90;
  return STATUSES[isFullGame ? 'fullGame' : getInGameStatusFromStats(stats)];
};

/** How long he played: "67′", or "4 PA" for the plate appearances of a baseball starter. */
export const getStatusAdditionalData = (stats: InGameStats): string => {
  const minutes = getMinutesPlayed(stats);
  if (minutes > 0) return `${minutes}′`;
  const { Started, PlateAppearance = 0 } = partOf(stats);
  return isBaseballPlayerGameStats(stats) && Started ? `${PlateAppearance} PA` : '';
};
