import { createAction } from '@reduxjs/toolkit';
import type { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type {
  RewardCompetitionRecord,
  RewardStatisticsRecord,
  WonBoxRecord,
  WonCardRecord,
} from '@/records/gameweekRewards';
import { operationType, type Quiet } from '@/store/operation';

interface Question extends Quiet {
  tab: GameweekCenterRewardsTabs;
}
interface Answer {
  tab: GameweekCenterRewardsTabs;
  gameweekId: string;
}

/** The tournaments in which something was won. */
export const fetchCompetitionsAvailable = operationType<Answer & { competitions: RewardCompetitionRecord[] }, Question>(
  'rewards/competitionsFetched',
);
/** What was won in the chosen tournament. `question` is the address that gave it; what follows it is as in the records. */
export const fetchLandingPageRewardsForGameweek = operationType<
  Answer & { question?: string; sent?: number; askedAt?: number; watched?: string } & {
    cards: WonCardRecord[];
    boxes: WonBoxRecord[];
  },
  Question
>('rewards/cardsRewardsFetched');
export const fetchLandingPageRewardsBreakdownForGameweek = operationType<
  Answer & { data: RewardStatisticsRecord },
  Question
>('rewardsStats/cardsRewardsStatsFetched');
/** A tab's list is on its way from this address. */
export const rewardsAskedFor = createAction<{ tab: GameweekCenterRewardsTabs; question: string }>('rewards/askedFor');
