import type { RootState } from '@/store/store';

/** What a lineup of any sport needs to be shown whole. */
export interface FullLineupProps {
  lineupId: string;
  managerSlug: string;
  managerNickname?: string;
  /** Its place in its list. */
  index: number;
  /** Gives the place of the lineup whose picture is asked for. */
  lineupIndexToShareSelector: (state: RootState) => number | null;
  /** Takes that request back. */
  resetShareLineupTriggered: () => void;
  fromDetailedModal?: boolean;
  /** False for a button that shares at once, in place of the menu. */
  showHideBtn?: boolean;
}
