import type { ReactNode } from 'react';
import { AAAvgScore } from '@/components/players/AAAvgScore';
import { BaseballScoreAverage } from '@/components/players/BaseballScoreAverage';
import { BasketballScoreAverage } from '@/components/players/BasketballScoreAverage';
import { DsAvgScore } from '@/components/players/DsAvgScore';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { Ratio } from '@/components/players/Ratio';
import { RealTime } from '@/components/players/RealTime';
import { Sports } from '@/constants/sports';
import { LARGE_STATS_COLUMN_WIDTH, SMALL_STATS_COLUMN_WIDTH, STATS_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import type { RankingFigure } from '@/utils/playerRankings';

type Draw = (value?: number) => ReactNode;

const SCORES: Partial<Record<Sports, Draw>> = {
  [Sports.VexaloBasketball]: (value) => <BasketballScoreAverage score={value} />,
  [Sports.VexaloBaseball]: (value) => <BaseballScoreAverage score={value} />,
};
const drawFootballScore: Draw = (value) => <FootballScoreAverage displayStaterPercentage={false} score={value} />;
const FIGURES: Partial<Record<RankingFigure, Draw>> = {
  ds: (value) => <DsAvgScore score={value} />,
  aa: (value) => <AAAvgScore score={value} />,
  mpg: (value) => <RealTime minutes={value} />,
};
const drawRatio: Draw = (value) => <Ratio ratio={value} />;

/** What a cell shows under the title of its figure. */
export const drawRankingFigure = (figure: RankingFigure, sport: Sports, value?: number) => {
  const draw = figure === 'score' ? (SCORES[sport] ?? drawFootballScore) : (FIGURES[figure] ?? drawRatio);
  return draw(value);
};

export const getRankingColumnWidth = (sport: Sports) =>
  sport === Sports.VexaloFootball ? SMALL_STATS_COLUMN_WIDTH : STATS_COLUMN_WIDTH;
export const PRICE_COLUMN_WIDTH = LARGE_STATS_COLUMN_WIDTH;
