import { displayDifferenceOrDash } from '@/i18n/displayValues';
import { getTimeDifferenceColorRef, getTimeDifferenceTextColorRef } from '@/theme/figureColors';
import { FigureChip } from './FigureChip';

/** How many minutes more or less than usual a player is expected to play. */
export const TimeDifference = ({ timeDifference }: { timeDifference: number }) => (
  <FigureChip
    width={32}
    text={`${displayDifferenceOrDash(timeDifference)}'`}
    backgroundColorRef={getTimeDifferenceColorRef(timeDifference)}
    colorRef={getTimeDifferenceTextColorRef(timeDifference)}
  />
);
