import {
  FOOTBALL_HALF_TIME_PERIOD,
  GAME_LIVE_STATUSES,
  GameStatus,
  NOT_STARTED_GAME_STATUSES,
} from '@/constants/games';
import { hoursAndMinutes, localDayOfMonthShort } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useIsToday } from '@/hooks/useIsToday';
import { useT } from '@/hooks/useT';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { singleLineCropped } from '@/theme/fonts';

export interface LiveTimerProps {
  gameStatus?: GameStatus;
  /** Kick-off time. */
  gameTime: string;
  minutesPlayed?: number;
  period?: number;
  /** Shows the kick-off time instead of the date if the game isn't today. */
  displayOnlyHour?: boolean;
  isWhite?: boolean;
  small?: boolean;
}

/** The kick-off time of a football game, or its current minute or status once it has started. */
export const LiveTimer = ({
  gameStatus = GameStatus.created,
  gameTime,
  minutesPlayed = 0,
  period = 0,
  displayOnlyHour = false,
  isWhite = false,
  small = false,
}: LiveTimerProps) => {
  const t = useT();
  const getLocalizedDate = useGetLocalizedDate();
  const isLive = GAME_LIVE_STATUSES.includes(gameStatus);
  const isUpcoming = NOT_STARTED_GAME_STATUSES.includes(gameStatus);
  const isToday = useIsToday(isUpcoming && !displayOnlyHour ? gameTime : undefined);
  const getText = () => {
    if (period === FOOTBALL_HALF_TIME_PERIOD) return t('gameDetails.halfTime');
    if (isLive) return `Live ${minutesPlayed}′`;
    if (!isUpcoming) return t('gameDetails.fullTime');
    return getLocalizedDate(gameTime, displayOnlyHour || isToday ? hoursAndMinutes : localDayOfMonthShort);
  };
  const Text = small ? Label : Body;
  const colorRef = isLive ? 'liveOnSurface' : 'onSurfaceVariant';
  return (
    <Text size="small" colorRef={isWhite ? 'white' : colorRef} style={{ textAlign: 'center' }} {...singleLineCropped}>
      {getText()}
    </Text>
  );
};
