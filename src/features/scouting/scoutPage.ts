/** What each page of the scout screen is given. */
export interface ScoutPageProps {
  /** Hears how far the page is scrolled. */
  modifyScrollY?: (offsetY: number) => void;
}
