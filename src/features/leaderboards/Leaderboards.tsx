import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LeaderboardsFlatList } from './LeaderboardsFlatList';

/** Page with the leaderboard of a tournament in the selected gameweek. */
export const Leaderboards = () => {
  const t = useT();
  const push = useNavigationPush();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader
        page="Leaderboards"
        title={t('gwCenter.landing.leaderboards')}
        iconRight={{ icon: 'Tune', onPress: () => push('LeaderboardsPreferencesModal') }}
      />
      <LeaderboardsFlatList />
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
