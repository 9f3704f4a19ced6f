import type { GameProjectionRecord } from '@/records/lineupBuilder';

export interface GroupedProjectionsRecord extends Pick<GameProjectionRecord, 'game' | 'homeTeam' | 'awayTeam'> {
  projections: GameProjectionRecord['projection'][];
}

/** Groups games with the same home and away teams, in the order of each group's first game. */
export const getGroupedProjections = (
  gameProjections?: readonly GameProjectionRecord[] | null,
): GroupedProjectionsRecord[] => {
  const groups = new Map<string, GroupedProjectionsRecord>();
  for (const { game, homeTeam, awayTeam, projection } of gameProjections ?? []) {
    const teamsKey = `${homeTeam.TeamId} ${awayTeam.TeamId}`;
    const group = groups.get(teamsKey);
    if (group) group.projections.push(projection);
    else groups.set(teamsKey, { game, homeTeam, awayTeam, projections: [projection] });
  }
  return [...groups.values()];
};
