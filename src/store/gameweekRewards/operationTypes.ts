import { createAction } from '@reduxjs/toolkit';
import type { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type {
  RewardCompetitionRecord,
  RewardCountsRecord,
  WonBoxRecord,
  WonCardRecord,
} from '@/records/gameweekRewards';
import { createOperationType, type SilentOption } from '@/store/createOperation';

interface RewardsRequest extends SilentOption {
  tab: GameweekCenterRewardsTabs;
}
interface RewardsResult {
  tab: GameweekCenterRewardsTabs;
  gameweekId: string;
}

/** Fetches the tournaments with rewards. */
export const fetchCompetitionsAvailable = createOperationType<
  RewardsResult & { competitions: RewardCompetitionRecord[] },
  RewardsRequest
>('rewards/competitionsFetched');
/** Fetches the rewards of the selected tournament. The optional fields are explained in `GameweekCardRewardsRecord`. */
export const fetchLandingPageRewardsForGameweek = createOperationType<
  RewardsResult & { endpoint?: string; sentCount?: number; requestedAt?: number; watchlistsVersion?: string } & {
    cards: WonCardRecord[];
    boxes: WonBoxRecord[];
  },
  RewardsRequest
>('rewards/cardsRewardsFetched');
export const fetchLandingPageRewardsBreakdownForGameweek = createOperationType<
  RewardsResult & { data: RewardCountsRecord },
  RewardsRequest
>('rewardsStats/cardsRewardsStatsFetched');
/** Dispatched when a tab's list is requested. */
export const rewardsRequested = createAction<{ tab: GameweekCenterRewardsTabs; endpoint: string }>('rewards/requested');
