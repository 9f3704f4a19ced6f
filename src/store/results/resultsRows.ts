/** A lineup or a month-long league in a list of results. */
export interface LineupRow {
  type: 'summaryItem' | 'longTermLeague' | 'fullLineup';
  lineupId: string;
}
/** Tiles that lie behind one another until the manager opens them. */
export interface ClosedSummaryRow {
  type: 'summaryNotExpanded' | 'hiddenSummaryNotExpanded';
  lineups: LineupRow[];
}
export type SectionKey =
  | 'summarySectionHeader'
  | 'detailedViewSectionHeader'
  | 'longTermLeaguesSectionHeader'
  | 'hiddenLineupsSectionHeader'
  | 'hiddenLongTermLeaguesSectionHeader';
export type LineupsResultsRow = SectionKey | LineupRow | ClosedSummaryRow;

const RANKING_SUMMARY_TILES_DISPLAYED_WHEN_NOT_EXPANDED = 3;

const rowsOf = (type: LineupRow['type'], ids: readonly string[]): LineupRow[] =>
  ids.map((lineupId) => ({ type, lineupId }));

/** By id, in their order. */
interface SummarySection {
  lineups: readonly string[];
  leagues: readonly string[];
  isExpanded: boolean;
}
const getSummaryRows = (
  { lineups, leagues, isExpanded }: SummarySection,
  closed: ClosedSummaryRow['type'],
  leaguesHeader: SectionKey,
): LineupsResultsRow[] => {
  const tiles = rowsOf('summaryItem', lineups);
  const leagueTiles = rowsOf('longTermLeague', leagues);
  if (isExpanded) return leagueTiles.length ? [...tiles, leaguesHeader, ...leagueTiles] : tiles;
  return [
    { type: closed, lineups: [...tiles, ...leagueTiles].slice(0, RANKING_SUMMARY_TILES_DISPLAYED_WHEN_NOT_EXPANDED) },
  ];
};

const NO_ROWS: LineupsResultsRow[] = [];
/**
 * The whole list: tiles, then each lineup in full, then what is hidden. Without a lineup there is no list, whatever
 * leagues there are.
 */
export const getResultsRows = (visible: SummarySection, hidden?: SummarySection): LineupsResultsRow[] => {
  if (!visible.lineups.length && !hidden?.lineups.length) return NO_ROWS;
  return [
    'summarySectionHeader',
    ...getSummaryRows(visible, 'summaryNotExpanded', 'longTermLeaguesSectionHeader'),
    'detailedViewSectionHeader',
    ...rowsOf('fullLineup', visible.lineups),
    ...(hidden && (hidden.lineups.length || hidden.leagues.length)
      ? ([
          'hiddenLineupsSectionHeader',
          ...getSummaryRows(hidden, 'hiddenSummaryNotExpanded', 'hiddenLongTermLeaguesSectionHeader'),
        ] as const)
      : []),
  ];
};
