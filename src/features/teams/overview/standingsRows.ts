import { StandingsColors } from '@/constants/games';
import type { StandingsEntryRecord } from '@/records/teamPage';
import type { ColorRef } from '@/theme/themeColors';

const SHOWN = 5;
const ABOVE = 2;

/** Five lines of a table with the team among them, in the middle where that is possible. */
export const getTeamsForStandings = (teamId: string, standings: readonly StandingsEntryRecord[]) => {
  const place = standings.findIndex(({ team }) => team.TeamId === teamId);
  if (place < 0) return [];
  const start = Math.max(0, Math.min(place - ABOVE, standings.length - SHOWN));
  return standings.slice(start, start + SHOWN);
};

const COLORS: Record<StandingsColors, ColorRef> = {
  [StandingsColors.Color1]: 'graphicChartsSuperRare',
  [StandingsColors.Color1Alt]: 'graphicChartsTransparentSuperRare',
  [StandingsColors.Color2]: 'graphicChartsDefaultChart2',
  [StandingsColors.Color2Alt]: 'graphicChartsDefaultTransparentChart2',
  [StandingsColors.Color3]: 'graphicChartsDefaultChart1',
  [StandingsColors.Color3Alt]: 'graphicChartsDefaultTransparentChart1',
  [StandingsColors.Color4]: 'graphicChartsRare',
  [StandingsColors.Color4Alt]: 'graphicChartsTransparentRare',
};

/** A place that leads nowhere has no colour. */
export const getStandingsRankColorRef = (statusColor?: string): ColorRef =>
  COLORS[statusColor as StandingsColors] ?? 'transparent';
