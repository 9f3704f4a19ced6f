import { getPlayedTimeAverageColorRef, getPlayedTimeAverageTextColorRef } from '@/theme/figureColors';
import { BarWithFigure } from './BarWithFigure';

const MINUTES_OF_A_GAME = 48;

/** How long a basketball player plays. */
export const PlayedTimeAverage = ({ minutesPlayed }: { minutesPlayed: number }) => {
  const minutes = Math.round(minutesPlayed);
  return (
    <BarWithFigure
      progress={minutesPlayed / MINUTES_OF_A_GAME}
      colorRef={getPlayedTimeAverageColorRef(minutes)}
      trackColorRef="transparentInverseSurfaceLow"
      text={`${minutes}′`}
      textColorRef={getPlayedTimeAverageTextColorRef(minutes)}
    />
  );
};
