import type { GameweekRewardsRecord, LongTermLeagueRecord } from '@/records/results';
import { entriesWith } from '@/utils/entriesWith';
import { withoutGaps } from '@/utils/withoutGaps';
import { withWholeCards } from './withWholeCards';

export interface LineupsAnswer extends Pick<GameweekRewardsRecord, 'rewards'> {
  lineups?: { lineup: object }[] | null;
  long_term_leagues?: LongTermLeagueRecord[] | null;
}

/** An entry that says nothing costs only itself: everyone who reads the answer finds whole ones, and counts the same. */
export const withoutOddLineups = <Answer extends LineupsAnswer>(answer: Answer): Answer => {
  const { lineups, rewards, long_term_leagues: leagues } = answer;
  const whole: LineupsAnswer = {};
  if (lineups) whole.lineups = entriesWith(withoutGaps(lineups), 'lineup').map(withWholeCards);
  if (rewards) whole.rewards = withoutGaps(rewards);
  // In their scores null stands for a gameweek without a lineup.
  if (leagues) whole.long_term_leagues = leagues.filter((one) => !!one?.league && !!one.currentRanking?.leaderboard);
  return { ...answer, ...whole };
};
