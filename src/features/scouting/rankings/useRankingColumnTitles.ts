import { useTranslate } from '@/hooks/useTranslate';
import type { PlayersRankingsFiltersRecord } from '@/records/scouting';
import type { RankingStat } from '@/utils/playerRankings';
import { upperFirst } from '@/utils/upperFirst';

const STATS_WITH_UPPERCASE_TITLES: RankingStat[] = ['mpg', 'fppm', 'ip', 'era', 'fip', 'avg'];

/** Returns the column titles of the player rankings. Screen readers also announce them before each value. */
export const useRankingColumnTitles = ({ lastGames, scarcity, displayFloorPrice }: PlayersRankingsFiltersRecord) => {
  const translate = useTranslate();
  const getTitle = (stat: RankingStat) => {
    const title = translate(`scout.rankings.legends.${stat === 'score' ? lastGames : stat}`);
    if (STATS_WITH_UPPERCASE_TITLES.includes(stat)) return title.toUpperCase();
    return stat === 'woba' ? title : upperFirst(title);
  };
  const priceTitle = translate(`scout.rankings.legends.${displayFloorPrice ? 'floorPrice' : 'latestValuation'}`, {
    scarcity: translate(`scarcities.${scarcity}`),
  });
  return { getTitle, priceTitle: upperFirst(priceTitle) };
};
