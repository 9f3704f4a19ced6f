import { displayDifferenceOrDash } from '@/i18n/displayValues';
import { getPlayingTimeDifferenceColorRef, getPlayingTimeDifferenceTextColorRef } from '@/theme/statColors';
import { StatChip } from './StatChip';

/** Shows how many minutes more or less than usual a player is projected to play. */
export const TimeDifference = ({ timeDifference }: { timeDifference: number }) => (
  <StatChip
    width={32}
    text={`${displayDifferenceOrDash(timeDifference)}'`}
    backgroundColorRef={getPlayingTimeDifferenceColorRef(timeDifference)}
    colorRef={getPlayingTimeDifferenceTextColorRef(timeDifference)}
  />
);
