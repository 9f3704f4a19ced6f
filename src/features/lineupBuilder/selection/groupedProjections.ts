import type { GameProjectionRecord } from '@/records/lineupBuilder';

export interface GroupedProjectionsRecord extends Pick<GameProjectionRecord, 'game' | 'homeTeam' | 'awayTeam'> {
  projections: GameProjectionRecord['projection'][];
}

/** Games against one opponent on one ground stand together, in the order of the first. */
export const getGroupedProjections = (games?: readonly GameProjectionRecord[] | null): GroupedProjectionsRecord[] => {
  const groups = new Map<string, GroupedProjectionsRecord>();
  for (const { game, homeTeam, awayTeam, projection } of games ?? []) {
    const key = `${homeTeam.TeamId} ${awayTeam.TeamId}`;
    const group = groups.get(key);
    if (group) group.projections.push(projection);
    else groups.set(key, { game, homeTeam, awayTeam, projections: [projection] });
  }
  return [...groups.values()];
};
