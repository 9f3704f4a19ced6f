import type { RootState } from '@/store/store';

/** What a lineup of any sport needs to be shown whole. */
export interface FullLineupProps {
  lineupId: string;
  managerSlug: string;
  managerNickname?: string;
  /** Gives the id of the lineup whose picture is asked for. */
  lineupToShareSelector: (state: RootState) => string | null;
  /** Takes that request back. */
  resetShareLineupTriggered: () => void;
  fromDetailedModal?: boolean;
  /** False for a button that shares at once, in place of the menu. */
  showHideBtn?: boolean;
}
