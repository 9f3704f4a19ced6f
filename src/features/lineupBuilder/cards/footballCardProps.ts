import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import type { PlayerBreakdownRecord } from '@/records/lineupBuilder';
import type { LineupCardSizes } from './LineupCardFace';
import type { SelectShowCardBack } from './useFlipCardAnimation';

interface CardProps extends LineupCardSizes {
  position: LineupBuilderPlayerPositions;
  isCaptain: boolean;
  /** A press makes a card captain. */
  pickCaptain: boolean;
  isSuggestion?: boolean;
  selectShowCardBack?: SelectShowCardBack;
}

export interface FootballLineupCardProps extends CardProps {
  /** Absent for a free position. */
  breakdown?: PlayerBreakdownRecord;
}

/** Of its front and its back. */
export interface FootballFaceProps extends CardProps {
  breakdown: PlayerBreakdownRecord;
  eligibleToCaptain: boolean;
}
