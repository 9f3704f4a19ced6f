import { StyleSheet, View } from 'react-native';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { RANKINGS_SEPARATOR_HEIGHT } from '@/theme/leaderboardSizes';
import { LeaderboardsSkeleton } from './LeaderboardsSkeleton';

interface LoadMoreFooterProps {
  isLoading: boolean;
  hasFailed: boolean;
  load: () => void;
}

/** Shown below a leaderboard while the next rows are loading or if they failed to load. */
export const LoadMoreFooter = ({ isLoading, hasFailed, load }: LoadMoreFooterProps) => {
  if (hasFailed) return <RequestErrorMessage onRetry={load} />;
  return isLoading ? (
    <View style={styles.lines}>
      <LeaderboardsSkeleton />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  lines: { paddingTop: RANKINGS_SEPARATOR_HEIGHT },
});
