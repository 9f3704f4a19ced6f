import type { TextKey } from '@/i18n/translate';
import type { BasketballPlayerStatsByGameRecord, BasketballStatsRecord } from '@/records/basketballGames';

const PLAYER_STAT_FIELDS = {
  fieldGoalsMade: 'fgMade',
  fieldGoalsAttempted: 'fgAtt',
  threePointsMade: 'threePtMade',
  threePointsAttempted: 'threePtAtt',
  freeThrowsMade: 'ftMade',
  freeThrowsAttempted: 'ftAtt',
  rebounds: 'totalRebounds',
  assists: 'assists',
  turnovers: 'turnovers',
  steals: 'steals',
  blocks: 'blocks',
  fouls: 'fouls',
} as const satisfies Record<string, keyof BasketballStatsRecord>;
export type BasketballTeamTotals = Record<keyof typeof PLAYER_STAT_FIELDS, number>;

/** Adds up the stats of a team's players, which live events keep up to date. The API doesn't send any totals. */
export const getTeamStats = (players: readonly BasketballPlayerStatsByGameRecord[]) =>
  Object.fromEntries(
    Object.entries(PLAYER_STAT_FIELDS).map(([totalName, field]) => [
      totalName,
      players.reduce((sum, { stats }) => sum + (stats?.[field] ?? 0), 0),
    ]),
  ) as BasketballTeamTotals;

export interface TeamStatRow {
  label: TextKey;
  homeValue: string;
  awayValue: string;
  /** Team with the higher value, which is highlighted. `undefined` if neither team leads. */
  leadingTeam?: 'home' | 'away';
}

const getLeadingTeam = (home: number, away: number): TeamStatRow['leadingTeam'] => {
  if (home === away) return undefined;
  return home > away ? 'home' : 'away';
};

export const getTeamStatRows = (home: BasketballTeamTotals, away: BasketballTeamTotals): TeamStatRow[] => {
  const createCountRow = (label: TextKey, field: keyof BasketballTeamTotals): TeamStatRow => ({
    label,
    homeValue: String(home[field]),
    awayValue: String(away[field]),
    leadingTeam: getLeadingTeam(home[field], away[field]),
  });
  /**
   * Returns a row with the shots made and attempted, and a row with the percentage. Percentages are compared before
   * rounding.
   */
  const createShotRows = (
    label: TextKey,
    percentageLabel: TextKey,
    shotType: 'fieldGoals' | 'threePoints' | 'freeThrows',
  ) => {
    const [made, attempted] = [`${shotType}Made`, `${shotType}Attempted`] as const;
    const formatShots = (side: BasketballTeamTotals) => `${side[made]}/${side[attempted]}`;
    const formatPercentage = (side: BasketballTeamTotals) =>
      side[attempted] ? `${Math.round((side[made] / side[attempted]) * 100)}%` : '-';
    const canComparePercentages = home[attempted] > 0 && away[attempted] > 0;
    return [
      {
        label,
        homeValue: formatShots(home),
        awayValue: formatShots(away),
        leadingTeam: getLeadingTeam(home[made], away[made]),
      },
      {
        label: percentageLabel,
        homeValue: formatPercentage(home),
        awayValue: formatPercentage(away),
        leadingTeam: canComparePercentages
          ? getLeadingTeam(home[made] / home[attempted], away[made] / away[attempted])
          : undefined,
      },
    ];
  };
  return [
    ...createShotRows('gameDetails.basketballTeamStats.fg', 'gameDetails.basketballTeamStats.fgPct', 'fieldGoals'),
    ...createShotRows(
      'gameDetails.basketballTeamStats.threePt',
      'gameDetails.basketballTeamStats.threePtPct',
      'threePoints',
    ),
    ...createShotRows('gameDetails.basketballTeamStats.ft', 'gameDetails.basketballTeamStats.ftPct', 'freeThrows'),
    createCountRow('gameDetails.basketballTeamStats.reb', 'rebounds'),
    createCountRow('gameDetails.basketballTeamStats.ast', 'assists'),
    createCountRow('gameDetails.basketballTeamStats.tov', 'turnovers'),
    createCountRow('gameDetails.basketballTeamStats.stl', 'steals'),
    createCountRow('gameDetails.basketballTeamStats.blk', 'blocks'),
    createCountRow('gameDetails.basketballTeamStats.fouls', 'fouls'),
  ];
};
