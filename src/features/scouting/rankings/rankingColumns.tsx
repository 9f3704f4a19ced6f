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
import type { RankingStat } from '@/utils/playerRankings';

type StatRenderer = (value?: number) => ReactNode;

const SCORE_RENDERERS: Partial<Record<Sports, StatRenderer>> = {
  [Sports.VexaloBasketball]: (value) => <BasketballScoreAverage score={value} />,
  [Sports.VexaloBaseball]: (value) => <BaseballScoreAverage score={value} />,
};
const renderFootballScore: StatRenderer = (value) => (
  <FootballScoreAverage displayStaterPercentage={false} score={value} />
);
const STAT_RENDERERS: Partial<Record<RankingStat, StatRenderer>> = {
  ds: (value) => <DsAvgScore score={value} />,
  aa: (value) => <AAAvgScore score={value} />,
  mpg: (value) => <RealTime minutes={value} />,
};
const renderRatio: StatRenderer = (value) => <Ratio ratio={value} />;

/** Renders a player's stat in the format of its column. */
export const renderRankingStat = (stat: RankingStat, sport: Sports, value?: number) => {
  const renderValue =
    stat === 'score' ? (SCORE_RENDERERS[sport] ?? renderFootballScore) : (STAT_RENDERERS[stat] ?? renderRatio);
  return renderValue(value);
};

export const getRankingColumnWidth = (sport: Sports) =>
  sport === Sports.VexaloFootball ? SMALL_STATS_COLUMN_WIDTH : STATS_COLUMN_WIDTH;
export const PRICE_COLUMN_WIDTH = LARGE_STATS_COLUMN_WIDTH;
