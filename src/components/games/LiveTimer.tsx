import {
  FOOTBALL_HALF_TIME_PERIOD,
  GAME_LIVE_STATUSES,
  GameStatus,
  NOT_STARTED_GAME_STATUSES,
} from '@/constants/games';
import { hoursAndMinutes, localDayOfMonthShort } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useIsToday } from '@/hooks/useIsToday';
import { useWrite } from '@/hooks/useWrite';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { singleLineCropped } from '@/theme/fonts';

export interface LiveTimerProps {
  gameStatus?: GameStatus;
  /** The kick-off. */
  gameTime: string;
  minutesPlayed?: number;
  period?: number;
  /** The hour of the kick-off also on another day. */
  displayOnlyHour?: boolean;
  isWhite?: boolean;
  small?: boolean;
}

/** Where a football game stands: its kick-off, its minute, or that it is over. */
export const LiveTimer = ({
  gameStatus = GameStatus.created,
  gameTime,
  minutesPlayed = 0,
  period = 0,
  displayOnlyHour = false,
  isWhite = false,
  small = false,
}: LiveTimerProps) => {
  const write = useWrite();
  const getLocalizedDate = useGetLocalizedDate();
  const isLive = GAME_LIVE_STATUSES.includes(gameStatus);
  const isComing = NOT_STARTED_GAME_STATUSES.includes(gameStatus);
  const isToday = useIsToday(isComing && !displayOnlyHour ? gameTime : undefined);
  const getText = () => {
    if (period === FOOTBALL_HALF_TIME_PERIOD) return write('gameDetails.halfTime');
    if (isLive) return `Live ${minutesPlayed}′`;
    if (!isComing) return write('gameDetails.fullTime');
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
