import type { TextKey } from '@/i18n/translate';
import type { BasketballPlayerStatsByGameRecord, BasketballStatsRecord } from '@/records/basketballGames';

const FIELDS = {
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
export type BasketballTeamTotals = Record<keyof typeof FIELDS, number>;

/** What the players of a side did together. */
export const getTeamStats = (players: readonly BasketballPlayerStatsByGameRecord[]) =>
  Object.fromEntries(
    Object.entries(FIELDS).map(([total, field]) => [
      total,
      players.reduce((sum, { stats }) => sum + (stats?.[field] ?? 0), 0),
    ]),
  ) as BasketballTeamTotals;

export interface TeamsStatLineValues {
  label: TextKey;
  homeValue: string;
  awayValue: string;
  /** The side with the larger value. */
  lit?: 'home' | 'away';
}

const larger = (home: number, away: number): TeamsStatLineValues['lit'] => {
  if (home === away) return undefined;
  return home > away ? 'home' : 'away';
};

export const getTeamsStatLines = (home: BasketballTeamTotals, away: BasketballTeamTotals): TeamsStatLineValues[] => {
  const count = (label: TextKey, field: keyof BasketballTeamTotals): TeamsStatLineValues => ({
    label,
    homeValue: String(home[field]),
    awayValue: String(away[field]),
    lit: larger(home[field], away[field]),
  });
  /** Made and attempted, then the share. The shares are compared as they are, not as they are written. */
  const shots = (label: TextKey, shareLabel: TextKey, kind: 'fieldGoals' | 'threePoints' | 'freeThrows') => {
    const [made, attempted] = [`${kind}Made`, `${kind}Attempted`] as const;
    const write = (side: BasketballTeamTotals) => `${side[made]}/${side[attempted]}`;
    const writeShare = (side: BasketballTeamTotals) =>
      side[attempted] ? `${Math.round((side[made] / side[attempted]) * 100)}%` : '-';
    const haveBoth = home[attempted] > 0 && away[attempted] > 0;
    return [
      { label, homeValue: write(home), awayValue: write(away), lit: larger(home[made], away[made]) },
      {
        label: shareLabel,
        homeValue: writeShare(home),
        awayValue: writeShare(away),
        lit: haveBoth ? larger(home[made] / home[attempted], away[made] / away[attempted]) : undefined,
      },
    ];
  };
  return [
    ...shots('gameDetails.basketballTeamStats.fg', 'gameDetails.basketballTeamStats.fgPct', 'fieldGoals'),
    ...shots('gameDetails.basketballTeamStats.threePt', 'gameDetails.basketballTeamStats.threePtPct', 'threePoints'),
    ...shots('gameDetails.basketballTeamStats.ft', 'gameDetails.basketballTeamStats.ftPct', 'freeThrows'),
    count('gameDetails.basketballTeamStats.reb', 'rebounds'),
    count('gameDetails.basketballTeamStats.ast', 'assists'),
    count('gameDetails.basketballTeamStats.tov', 'turnovers'),
    count('gameDetails.basketballTeamStats.stl', 'steals'),
    count('gameDetails.basketballTeamStats.blk', 'blocks'),
    count('gameDetails.basketballTeamStats.fouls', 'fouls'),
  ];
};
