import type { VX5ScorePeriods } from '@/constants/playerPage';
import type {
  LiveMarketTransactionRecord,
  PlayerDetailedStatsRecord,
  PlayerNextGamesRecord,
} from '@/records/playerPage';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { operationType } from '@/store/operation';

// Each is asked and answered for one page.

/** The key of its route. */
interface OfPage {
  routeId: string;
}

/** A `period` holds for this question alone, in place of that of the page's filters. */
export const getPlayerStatsScores = operationType<
  OfPage & { data: PlayerDetailedStatsRecord },
  OfPage & { period?: VX5ScorePeriods }
>('playerStatsVX5Score/playerStatsScoresFetched');

export const getPlayerNextGames = operationType<OfPage & { nextGames: PlayerNextGamesRecord }, OfPage>(
  'playerStatsOverallView/playerNextGamesFetched',
);

export const getSimilarPlayers = operationType<OfPage & { players?: PlayerFinderResultRecord[] | null }, OfPage>(
  'playerStatsOverallView/similarPlayersFetched',
);
export const refetchSimilarPlayers: typeof getSimilarPlayers = operationType(
  'playerStatsOverallView/similarPlayersRefetched',
);

export const getLiveMarketData = operationType<OfPage & { liveTransactions: LiveMarketTransactionRecord[] }, OfPage>(
  'getLiveMarketData/liveMarketDataFetched',
);
