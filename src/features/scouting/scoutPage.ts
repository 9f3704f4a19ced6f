/** Props of the scout screen's tabs. */
export interface ScoutPageProps {
  /** Called with the tab's vertical scroll offset. */
  modifyScrollY?: (offsetY: number) => void;
}
