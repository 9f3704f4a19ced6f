import type { RootState } from '@/store/store';

/** Props shared by the full lineups of all sports. */
export interface FullLineupProps {
  lineupId: string;
  managerSlug: string;
  managerNickname?: string;
  /** Returns the id of the lineup that should be shared as an image. */
  lineupIdToShareSelector: (state: RootState) => string | null;
  /** Clears the id that `lineupIdToShareSelector` returns, so that the lineup is shared only once. */
  resetShareLineupTriggered: () => void;
  fromDetailedModal?: boolean;
  /** If `false`, the menu button is replaced by a share button. */
  showHideBtn?: boolean;
}
