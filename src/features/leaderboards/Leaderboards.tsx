import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ThemedView } from '@/kit/themed/ThemedView';
import { upperFirst } from '@/utils/upperFirst';
import { LeaderboardsFlatList } from './LeaderboardsFlatList';

/** How the managers stand in a tournament of the selected gameweek. */
export const Leaderboards = () => {
  const translate = useTranslate();
  const push = useNavigationPush();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader
        page="Leaderboards"
        title={upperFirst(translate('gwCenter.landing.leaderboards'))}
        iconRight={{ icon: 'Tune', onPress: () => push('LeaderboardsPreferencesModal') }}
      />
      <LeaderboardsFlatList />
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
