import type { ReactNode } from 'react';
import { AAAvgScore } from '@/components/players/AAAvgScore';
import { BaseballScoreAverage } from '@/components/players/BaseballScoreAverage';
import { BasketballScoreAverage } from '@/components/players/BasketballScoreAverage';
import { DsAvgScore } from '@/components/players/DsAvgScore';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { Ratio } from '@/components/players/Ratio';
import { RealTime } from '@/components/players/RealTime';
import { BaseballPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { LARGE_STATS_COLUMN_WIDTH, SMALL_STATS_COLUMN_WIDTH, STATS_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import type { RankingFigure } from '@/utils/playerRankings';

/** One column of the table: its title sorts by the figure that its cells draw. */
interface RankingColumn {
  figure: RankingFigure;
  draw: (value?: number) => ReactNode;
}

const drawRatio = (value?: number) => <Ratio ratio={value} />;
const ratios = (...figures: RankingFigure[]): RankingColumn[] => figures.map((figure) => ({ figure, draw: drawRatio }));

const FOOTBALL: RankingColumn[] = [
  { figure: 'score', draw: (value) => <FootballScoreAverage displayStaterPercentage={false} score={value} /> },
  { figure: 'ds', draw: (value) => <DsAvgScore score={value} /> },
  { figure: 'aa', draw: (value) => <AAAvgScore score={value} /> },
];
const BASKETBALL: RankingColumn[] = [
  { figure: 'score', draw: (value) => <BasketballScoreAverage score={value} /> },
  { figure: 'mpg', draw: (value) => <RealTime minutes={value} /> },
  ...ratios('fppm'),
];
const BASEBALL_SCORE: RankingColumn = { figure: 'score', draw: (value) => <BaseballScoreAverage score={value} /> };
const PITCHERS = [BASEBALL_SCORE, ...ratios('ip', 'era', 'fip')];
const BATTERS = [BASEBALL_SCORE, ...ratios('pag', 'woba', 'avg')];
const PITCHER_POSITIONS: string[] = [BaseballPositions.StartingPitcher, BaseballPositions.ReliefPitcher];

/** Baseball's follow the position that the ranking is filtered by. A last column holds the prices. */
export const getRankingColumns = (sport: Sports, position: string): RankingColumn[] => {
  if (sport === Sports.VexaloBasketball) return BASKETBALL;
  if (sport !== Sports.VexaloBaseball) return FOOTBALL;
  return PITCHER_POSITIONS.includes(position) ? PITCHERS : BATTERS;
};

export const getRankingColumnWidth = (sport: Sports) =>
  sport === Sports.VexaloFootball ? SMALL_STATS_COLUMN_WIDTH : STATS_COLUMN_WIDTH;
export const PRICE_COLUMN_WIDTH = LARGE_STATS_COLUMN_WIDTH;
