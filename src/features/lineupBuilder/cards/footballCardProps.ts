import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import type { LineupCardProps } from './LineupCardFace';

interface FootballCardProps extends LineupCardProps {
  position: LineupBuilderPlayerPositions;
  isCaptain: boolean;
  /** Whether the user is picking a captain by tapping a card. */
  pickCaptain: boolean;
  isSuggestion?: boolean;
}

export interface FootballLineupCardProps extends FootballCardProps {
  /** `undefined` for an empty position. */
  candidate?: FootballCandidateRecord;
}

/** Props of a football card's front and back. */
export interface FootballCardFaceProps extends FootballCardProps {
  candidate: FootballCandidateRecord;
  eligibleToCaptain: boolean;
}
