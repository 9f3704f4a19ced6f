import type { GameweekRewardsRecord, LongTermLeagueRecord } from '@/records/results';
import { dropNullEntries } from '@/utils/dropNullEntries';
import { withFields } from '@/utils/withFields';
import { dropIncompleteCards } from './dropIncompleteCards';

export interface LineupsResponse extends Pick<GameweekRewardsRecord, 'rewards'> {
  lineups?: { lineup: object }[] | null;
  long_term_leagues?: LongTermLeagueRecord[] | null;
}

/**
 * Drops incomplete lineups, rewards and leagues, so that all code that reads the response gets the same valid records.
 */
export const dropIncompleteLineups = <Data extends LineupsResponse>(response: Data): Data => {
  const { lineups, rewards, long_term_leagues: leagues } = response;
  const completeFields: LineupsResponse = {};
  if (lineups) completeFields.lineups = withFields(dropNullEntries(lineups), 'lineup').map(dropIncompleteCards);
  if (rewards) completeFields.rewards = dropNullEntries(rewards);
  // `dropNullEntries` would also remove `null` scores, which stand for gameweeks without a lineup.
  if (leagues)
    completeFields.long_term_leagues = leagues.filter(
      (league) => !!league?.league && !!league.currentRanking?.leaderboard,
    );
  return { ...response, ...completeFields };
};
