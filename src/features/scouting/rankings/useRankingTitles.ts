import { useTranslate } from '@/hooks/useTranslate';
import type { PlayersRankingsFiltersRecord } from '@/records/scouting';
import type { RankingFigure } from '@/utils/playerRankings';
import { upperFirst } from '@/utils/upperFirst';

const IN_CAPITALS: RankingFigure[] = ['mpg', 'fppm', 'ip', 'era', 'fip', 'avg'];

/** What the columns of the table are called: over them, and by screen readers before each figure. */
export const useRankingTitles = ({ lastGames, scarcity, displayFloorPrice }: PlayersRankingsFiltersRecord) => {
  const translate = useTranslate();
  const getTitle = (figure: RankingFigure) => {
    const title = translate(`scout.rankings.legends.${figure === 'score' ? lastGames : figure}`);
    if (IN_CAPITALS.includes(figure)) return title.toUpperCase();
    return figure === 'woba' ? title : upperFirst(title);
  };
  const price = translate(`scout.rankings.legends.${displayFloorPrice ? 'floorPrice' : 'latestValuation'}`, {
    scarcity: translate(`scarcities.${scarcity}`),
  });
  return { getTitle, priceTitle: upperFirst(price) };
};
