/** A row that shows a lineup, as a tile or in full, or a month-long league as a tile. */
export interface LineupRow {
  type: 'summaryItem' | 'longTermLeague' | 'fullLineup';
  lineupId: string;
}
/** A stack of overlapping tiles, shown until the user expands the section. */
export interface CollapsedSummaryRow {
  type: 'summaryNotExpanded' | 'hiddenSummaryNotExpanded';
  lineups: LineupRow[];
}
export type SectionHeaderKey =
  | 'summarySectionHeader'
  | 'detailedViewSectionHeader'
  | 'longTermLeaguesSectionHeader'
  | 'hiddenLineupsSectionHeader'
  | 'hiddenLongTermLeaguesSectionHeader';
export type LineupsResultsRow = SectionHeaderKey | LineupRow | CollapsedSummaryRow;

const RANKING_SUMMARY_TILES_DISPLAYED_WHEN_NOT_EXPANDED = 3;

const toRows = (type: LineupRow['type'], ids: readonly string[]): LineupRow[] =>
  ids.map((lineupId) => ({ type, lineupId }));

/** Ids of the section's lineups and leagues, in display order. */
interface SummarySection {
  lineups: readonly string[];
  leagues: readonly string[];
  isExpanded: boolean;
}
const getSummaryRows = (
  { lineups, leagues, isExpanded }: SummarySection,
  collapsedType: CollapsedSummaryRow['type'],
  leaguesHeader: SectionHeaderKey,
): LineupsResultsRow[] => {
  const tiles = toRows('summaryItem', lineups);
  const leagueTiles = toRows('longTermLeague', leagues);
  if (isExpanded) return leagueTiles.length ? [...tiles, leaguesHeader, ...leagueTiles] : tiles;
  return [
    {
      type: collapsedType,
      lineups: [...tiles, ...leagueTiles].slice(0, RANKING_SUMMARY_TILES_DISPLAYED_WHEN_NOT_EXPANDED),
    },
  ];
};

const NO_ROWS: LineupsResultsRow[] = [];
/** Returns all rows of the list: tiles, then full lineups, then everything hidden. Empty if there are only leagues. */
export const getResultsRows = (visible: SummarySection, hidden?: SummarySection): LineupsResultsRow[] => {
  if (!visible.lineups.length && !hidden?.lineups.length) return NO_ROWS;
  return [
    'summarySectionHeader',
    ...getSummaryRows(visible, 'summaryNotExpanded', 'longTermLeaguesSectionHeader'),
    'detailedViewSectionHeader',
    ...toRows('fullLineup', visible.lineups),
    ...(hidden && (hidden.lineups.length || hidden.leagues.length)
      ? ([
          'hiddenLineupsSectionHeader',
          ...getSummaryRows(hidden, 'hiddenSummaryNotExpanded', 'hiddenLongTermLeaguesSectionHeader'),
        ] as const)
      : []),
  ];
};
