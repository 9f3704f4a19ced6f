import type { TextKey } from '@/i18n/translate';
import type { BasketballPlayerStatsByGameRecord, BasketballStatsRecord } from '@/records/basketballGames';

const STAT_FIELDS = {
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
export type BasketballTeamTotals = Record<keyof typeof STAT_FIELDS, number>;

/** Adds up the stats of a team's players. */
export const getTeamStats = (players: readonly BasketballPlayerStatsByGameRecord[]) =>
  Object.fromEntries(
    Object.entries(STAT_FIELDS).map(([totalName, field]) => [
      totalName,
      players.reduce((sum, { stats }) => sum + (stats?.[field] ?? 0), 0),
    ]),
  ) as BasketballTeamTotals;

export interface TeamsStatLineValues {
  label: TextKey;
  homeValue: string;
  awayValue: string;
  /** Team with the higher value, which is highlighted. `undefined` if neither team leads. */
  leadingTeam?: 'home' | 'away';
}

const getLeadingTeam = (home: number, away: number): TeamsStatLineValues['leadingTeam'] => {
  if (home === away) return undefined;
  return home > away ? 'home' : 'away';
};

export const getTeamsStatLines = (home: BasketballTeamTotals, away: BasketballTeamTotals): TeamsStatLineValues[] => {
  const createCountLine = (label: TextKey, field: keyof BasketballTeamTotals): TeamsStatLineValues => ({
    label,
    homeValue: String(home[field]),
    awayValue: String(away[field]),
    leadingTeam: getLeadingTeam(home[field], away[field]),
  });
  /**
   * Returns a row with the shots made and attempted, and a row with the percentage. Percentages are compared before
   * rounding.
   */
  const createShotLines = (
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
    ...createShotLines('gameDetails.basketballTeamStats.fg', 'gameDetails.basketballTeamStats.fgPct', 'fieldGoals'),
    ...createShotLines(
      'gameDetails.basketballTeamStats.threePt',
      'gameDetails.basketballTeamStats.threePtPct',
      'threePoints',
    ),
    ...createShotLines('gameDetails.basketballTeamStats.ft', 'gameDetails.basketballTeamStats.ftPct', 'freeThrows'),
    createCountLine('gameDetails.basketballTeamStats.reb', 'rebounds'),
    createCountLine('gameDetails.basketballTeamStats.ast', 'assists'),
    createCountLine('gameDetails.basketballTeamStats.tov', 'turnovers'),
    createCountLine('gameDetails.basketballTeamStats.stl', 'steals'),
    createCountLine('gameDetails.basketballTeamStats.blk', 'blocks'),
    createCountLine('gameDetails.basketballTeamStats.fouls', 'fouls'),
  ];
};
