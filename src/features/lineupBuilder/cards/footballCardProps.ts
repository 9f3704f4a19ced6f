import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import type { LineupCardProps } from './LineupCardFace';

interface CardProps extends LineupCardProps {
  position: LineupBuilderPlayerPositions;
  isCaptain: boolean;
  /** A press makes a card captain. */
  pickCaptain: boolean;
  isSuggestion?: boolean;
}

export interface FootballLineupCardProps extends CardProps {
  /** Absent for a free position. */
  candidate?: FootballCandidateRecord;
}

/** Of its front and its back. */
export interface FootballFaceProps extends CardProps {
  candidate: FootballCandidateRecord;
  eligibleToCaptain: boolean;
}
