import { StandingsColors } from '@/constants/games';
import type { StandingsEntryRecord } from '@/records/teamPage';
import type { ColorRef } from '@/theme/themeColors';

const DISPLAYED_TEAM_COUNT = 5;
const PRECEDING_TEAM_COUNT = 2;

/** Returns up to five rows of the standings, with the team in the middle if possible. */
export const getTeamsForStandings = (teamId: string, standings: readonly StandingsEntryRecord[]) => {
  const teamIndex = standings.findIndex(({ team }) => team.TeamId === teamId);
  if (teamIndex < 0) return [];
  const start = Math.max(0, Math.min(teamIndex - PRECEDING_TEAM_COUNT, standings.length - DISPLAYED_TEAM_COUNT));
  return standings.slice(start, start + DISPLAYED_TEAM_COUNT);
};

const RANK_COLORS: Record<StandingsColors, ColorRef> = {
  [StandingsColors.Color1]: 'graphicChartsSuperRare',
  [StandingsColors.Color1Alt]: 'graphicChartsTransparentSuperRare',
  [StandingsColors.Color2]: 'graphicChartsDefaultChart2',
  [StandingsColors.Color2Alt]: 'graphicChartsDefaultTransparentChart2',
  [StandingsColors.Color3]: 'graphicChartsDefaultChart1',
  [StandingsColors.Color3Alt]: 'graphicChartsDefaultTransparentChart1',
  [StandingsColors.Color4]: 'graphicChartsRare',
  [StandingsColors.Color4Alt]: 'graphicChartsTransparentRare',
};

/** Returns the color of a rank's status, or `transparent` if the rank has no special meaning. */
export const getStandingsRankColorRef = (statusColor?: string): ColorRef =>
  RANK_COLORS[statusColor as StandingsColors] ?? 'transparent';
