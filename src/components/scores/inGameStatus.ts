import { Sports } from '@/constants/sports';
import { getFullPositionName } from '@/i18n/positionNames';
import { translate, t } from '@/i18n/translate';
import type { IconName } from '@/theme/icons/iconNames';
import type { ColorRef } from '@/theme/themeColors';
import { getMinutesPlayed, isBaseballPlayerGameStats, isFootballPlayerGameStats } from '@/utils/playerGameStats';

/** A player's stats in a game of any sport. */
export type InGameStats = object | null | undefined;

/** The stats that determine a player's status in a game. Baseball has capitalized field names, basketball doesn't. */
interface StatusStats {
  mins_played?: number;
  /** The player's place in the starting lineup, or 0 if they didn't start. */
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
const toStatusStats = (stats: InGameStats): StatusStats => stats ?? {};

/** Whether the player did not play. `true` if there are no stats, `false` if the stats lack this information. */
export const getDnp = (stats: InGameStats): boolean => {
  if (!stats) return true;
  const { mins_played, Played, played } = toStatusStats(stats);
  if (isFootballPlayerGameStats(stats)) return mins_played === 0;
  return (isBaseballPlayerGameStats(stats) ? Played : played) === false;
};

/** In football, returns the player's position in this game. In other sports, returns `position`. */
export const getPrecisePosition = (stats: InGameStats, position: string | null | undefined, sport: Sports): string =>
  (sport === Sports.VexaloFootball ? toStatusStats(stats).FullPosition : position) ?? '';

export const getPrecisePositionText = (stats: InGameStats, precisePosition: string): string => {
  const isFootball = isFootballPlayerGameStats(stats);
  if (isFootball) {
    const { mins_played, FormationPlace = 0, OnGameSheet } = toStatusStats(stats);
    if (!precisePosition && mins_played === 0 && FormationPlace > 0) {
      return t('playingStatus.starter');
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
const ABSENT_COLORS = {
  backgroundColorRef: 'qualityScaleTerribleQualityContainerBrightFixed',
  colorRef: 'qualityScaleTerribleOnBrightQualityContainer',
} as const;
const STATUS_STYLES = {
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
  bench: { icon: 'Bench', ...ABSENT_COLORS },
  out: { icon: 'Out', ...ABSENT_COLORS },
} as const satisfies Record<string, Status>;

export const getInGameStatusFromStats = (stats: InGameStats): 'starter' | 'cameOn' | 'bench' | 'out' => {
  const statusStats = toStatusStats(stats);
  const [started, played, onRoster] = isFootballPlayerGameStats(stats)
    ? [(statusStats.FormationPlace ?? 0) > 0, (statusStats.mins_played ?? 0) > 0, statusStats.OnGameSheet]
    : isBaseballPlayerGameStats(stats)
      ? [statusStats.Started, statusStats.Played, statusStats.OnRoster]
      : [statusStats.started, statusStats.played, statusStats.onRoster];
  if (started) return 'starter';
  if (played) return 'cameOn';
  return onRoster ? 'bench' : 'out';
};

export const getStatusIconFromStats = (stats: InGameStats): Status => {
  const isFullGame = isFootballPlayerGameStats(stats) && (toStatusStats(stats).mins_played ?? 0) >= 90;
  return STATUS_STYLES[isFullGame ? 'fullGame' : getInGameStatusFromStats(stats)];
};

/** Returns the minutes played, such as "67′", or the plate appearances of a baseball starter, such as "4 PA". */
export const getStatusAdditionalData = (stats: InGameStats): string => {
  const minutes = getMinutesPlayed(stats);
  if (minutes > 0) return `${minutes}′`;
  const { Started, PlateAppearance = 0 } = toStatusStats(stats);
  return isBaseballPlayerGameStats(stats) && Started ? `${PlateAppearance} PA` : '';
};
