import { StyleSheet, View } from 'react-native';
import { PlayersLeft } from '@/components/lineups/rank/PlayersLeft';
import { Rank } from '@/components/managers/Rank';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LeaderboardEntryRecord } from '@/records/leaderboards';
import { selectLeaderboardsShowLineups } from '@/store/results/leaderboardsSelectors';
import { useAppSelector } from '@/store/store';
import { RANKINGS_CONTAINER_HEIGHT } from '@/theme/leaderboardSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { isBasketballTournamentRankings, isFootballTournamentRankings } from '@/utils/leaderboards';
import { ManagerAvatarGradient, ManagerNickname, TeamScore } from './managerRowParts';
import { BasketballPlayersInLineupsFlatList, FootballPlayersInLineupsFlatList } from './PlayersInLineups';

const SPORTS_WITH_LINEUP_RESULTS: readonly Sports[] = [Sports.VexaloFootball, Sports.VexaloBasketball];

interface LeaderboardsLineProps {
  item: LeaderboardEntryRecord;
  /** Sport that is selected in the gameweek center. */
  sport: Sports;
}

/** Leaderboard row for a lineup. Tapping it opens all of the manager's lineups in the gameweek. */
export const LeaderboardsLine = ({ item, sport }: LeaderboardsLineProps) => {
  const push = useNavigationPush();
  const areLineupsShown = useAppSelector(selectLeaderboardsShowLineups);
  const { manager, details = [] } = item;
  const footballLineup = isFootballTournamentRankings(item) ? item.lineup : undefined;
  const basketballLineup = isBasketballTournamentRankings(item) ? item.lineup : undefined;
  const rank = footballLineup ? footballLineup.Rank : basketballLineup?.rank;
  const score = Number(footballLineup ? footballLineup.Score : basketballLineup?.score) || 0;
  return (
    <ThemedView style={styles.line}>
      <ThemedTouchableOpacity
        role="link"
        disabled={!SPORTS_WITH_LINEUP_RESULTS.includes(sport)}
        backgroundColorRef="transparent"
        onPress={() => push('ManagerLineupsResults', { managerSlug: manager.Slug, manager, sport })}
        style={styles.row}
      >
        <ManagerAvatarGradient pictureUrl={manager.PictureUrl} />
        <View style={styles.rank}>{!!rank && <Rank rank={rank} size="medium" />}</View>
        <View style={styles.manager}>
          <ManagerNickname nickname={manager.Nickname} />
          <TeamScore score={score} />
        </View>
        {footballLineup && <PlayersLeft cardsLeft={footballLineup.CardsLeft} cardsLive={footballLineup.CardsLive} />}
      </ThemedTouchableOpacity>
      {areLineupsShown && (
        <>
          <Divider />
          {footballLineup ? (
            <FootballPlayersInLineupsFlatList lineupData={details} />
          ) : (
            <BasketballPlayersInLineupsFlatList lineupData={details} />
          )}
        </>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  line: { borderRadius: BORDER_RADIUS.large, marginHorizontal: MAIN_CONTAINER_PADDING, overflow: 'hidden' },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    height: RANKINGS_CONTAINER_HEIGHT,
    paddingRight: SPACING.l,
  },
  rank: { alignItems: 'center', width: 52 },
  manager: { flex: 1, gap: SPACING.xxs },
});
