import type { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type {
  RewardCompetitionRecord,
  RewardStatisticsRecord,
  WonBoxRecord,
  WonCardRecord,
} from '@/records/gameweekRewards';
import { operationType } from '@/store/operation';

interface Question {
  tab: GameweekCenterRewardsTabs;
}
interface Answer extends Question {
  gameweekId: string;
}

/** The tournaments in which something was won. */
export const fetchCompetitionsAvailable = operationType<Answer & { competitions: RewardCompetitionRecord[] }, Question>(
  'rewards/competitionsFetched',
);
/** What was won in the chosen tournament. */
export const fetchLandingPageRewardsForGameweek = operationType<
  Answer & { cards: WonCardRecord[]; boxes: WonBoxRecord[] },
  Question
>('rewards/cardsRewardsFetched');
export const fetchLandingPageRewardsBreakdownForGameweek = operationType<
  Answer & { data: RewardStatisticsRecord },
  Question
>('rewardsStats/cardsRewardsStatsFetched');
