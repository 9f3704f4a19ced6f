import type { VX5ScorePeriods } from '@/constants/playerPage';
import type {
  LiveMarketTransactionRecord,
  PlayerDetailedStatsRecord,
  PlayerNextGamesRecord,
} from '@/records/playerPage';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { createOperationType } from '@/store/createOperation';

// Every operation belongs to a single player page.

/** Identifies a player page, usually by the key of its route. */
interface PageKey {
  routeId: string;
}

/** Fetches the player's scores. `period` replaces the period in the page's filters for this request only. */
export const getPlayerStatsScores = createOperationType<
  PageKey & { data: PlayerDetailedStatsRecord },
  PageKey & { period?: VX5ScorePeriods }
>('playerStatsVX5Score/playerStatsScoresFetched');

export const getPlayerNextGames = createOperationType<PageKey & { nextGames: PlayerNextGamesRecord }, PageKey>(
  'playerStatsOverallView/playerNextGamesFetched',
);

export const getSimilarPlayers = createOperationType<
  PageKey & { players?: PlayerFinderResultRecord[] | null },
  PageKey
>('playerStatsOverallView/similarPlayersFetched');
export const refetchSimilarPlayers: typeof getSimilarPlayers = createOperationType(
  'playerStatsOverallView/similarPlayersRefetched',
);

export const getLiveMarketData = createOperationType<
  PageKey & { liveTransactions: LiveMarketTransactionRecord[] },
  PageKey
>('getLiveMarketData/liveMarketDataFetched');
