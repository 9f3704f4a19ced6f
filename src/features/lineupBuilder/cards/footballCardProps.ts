import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import type { LineupCardProps } from './LineupCardFace';

interface CardProps extends LineupCardProps {
  position: LineupBuilderPlayerPositions;
  isCaptain: boolean;
  /** Whether the user is picking a captain by tapping a card. */
  pickCaptain: boolean;
  isSuggestion?: boolean;
}

export interface FootballLineupCardProps extends CardProps {
  /** `undefined` for an empty position. */
  candidate?: FootballCandidateRecord;
}

/** Props of a football card's front and back. */
export interface FootballFaceProps extends CardProps {
  candidate: FootballCandidateRecord;
  eligibleToCaptain: boolean;
}
