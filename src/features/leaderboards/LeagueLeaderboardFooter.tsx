import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LeagueLeaderboardEntryRecord } from '@/records/leaderboards';
import { LEAGUE_LEADERBOARD_FOOTER_HEIGHT } from '@/theme/leaderboardSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getBestLineups } from '@/utils/leaderboards';
import { LineupsScores } from './LineupsScores';

type GameweekResult = NonNullable<LeagueLeaderboardEntryRecord['scores']>[number];

/** A manager's best scores in a month-long league, and one icon per gameweek that shows whether its score counts. */
export const LeagueLeaderboardFooter = ({ leagueLeaderboard }: { leagueLeaderboard: LeagueLeaderboardEntryRecord }) => {
  const gameweekResults = leagueLeaderboard.scores ?? [];
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.footer}>
      <View style={styles.scores}>
        <LineupsScores lineups={getBestLineups(gameweekResults)} indexSelected={-1} />
      </View>
      <View style={styles.marks}>
        {gameweekResults.map((result, index) => (
          <LineupResultIcon key={index} result={result} />
        ))}
      </View>
    </ThemedView>
  );
};

const LineupResultIcon = ({ result }: { result: GameweekResult }) => {
  if (!result)
    return (
      <View style={styles.empty}>
        <Icon name="RadioButtonUnchecked" colorRef="outlineVariant" width={12} />
      </View>
    );
  return result.best ? (
    <Icon name="SmallCheckCircle" width={10} />
  ) : (
    <ThemedView backgroundColorRef="surfaceContainerHighest" style={styles.circle}>
      <Icon name="Close" colorRef="outline" width={10} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    height: LEAGUE_LEADERBOARD_FOOTER_HEIGHT,
    overflow: 'hidden',
  },
  scores: { alignItems: 'center', width: '55%' },
  marks: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.xxs, justifyContent: 'center' },
  empty: { marginHorizontal: -1 },
  circle: { borderRadius: BORDER_RADIUS.halfCircle, height: 10, width: 10 },
});
