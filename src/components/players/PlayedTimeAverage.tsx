import { getPlayedTimeAverageColorRef, getPlayedTimeAverageTextColorRef } from '@/theme/statColors';
import { BarWithValue } from './BarWithValue';

const MINUTES_PER_GAME = 48;

/** A basketball player's average playing time. */
export const PlayedTimeAverage = ({ minutesPlayed }: { minutesPlayed: number }) => {
  const minutes = Math.round(minutesPlayed);
  return (
    <BarWithValue
      progress={minutesPlayed / MINUTES_PER_GAME}
      colorRef={getPlayedTimeAverageColorRef(minutes)}
      trackColorRef="transparentInverseSurfaceLow"
      text={`${minutes}′`}
      textColorRef={getPlayedTimeAverageTextColorRef(minutes)}
    />
  );
};
