import { StyleSheet, View } from 'react-native';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { RANKINGS_SEPARATOR_HEIGHT } from '@/theme/leaderboardSizes';
import { LeaderboardsSkeleton } from './LeaderboardsSkeleton';

interface MoreLinesProps {
  isLoading: boolean;
  hasFailed: boolean;
  load: () => void;
}

/** Below the lines of a leaderboard: the next ones are on their way, or didn't come. */
export const MoreLines = ({ isLoading, hasFailed, load }: MoreLinesProps) => {
  if (hasFailed) return <RequestFailure onRetry={load} />;
  return isLoading ? (
    <View style={styles.lines}>
      <LeaderboardsSkeleton />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  lines: { paddingTop: RANKINGS_SEPARATOR_HEIGHT },
});
