import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LeaderboardsFlatList } from './LeaderboardsFlatList';

/** How the managers stand in a tournament of the selected gameweek. */
export const Leaderboards = () => {
  const write = useWrite();
  const push = useNavigationPush();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader
        page="Leaderboards"
        title={write('gwCenter.landing.leaderboards')}
        iconRight={{ icon: 'Tune', onPress: () => push('LeaderboardsPreferencesModal') }}
      />
      <LeaderboardsFlatList />
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
