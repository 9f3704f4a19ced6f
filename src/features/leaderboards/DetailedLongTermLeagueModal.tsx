import { StyleSheet, View } from 'react-native';
import { LineupHeader } from '@/components/lineups/LineupHeader';
import { LineupsWatermark } from '@/components/lineups/LineupsWatermark';
import { LineupRewardBottomBar } from '@/components/lineups/rank/LineupRewardBottomBar';
import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useLineupsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { Divider } from '@/kit/themed/Divider';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectLongTermLeagueById } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { getRankColorRefSimple } from '@/theme/statColors';
import { formatLongTermLeagueReward } from '@/utils/lineupRewards';
import { LineupsInLeague } from './LineupsInLeague';

/** Bottom sheet with a manager's rank, best lineups and reward in a month-long league. */
export const DetailedLongTermLeagueModal = ({ route }: ScreenProps<'DetailedLongTermLeagueModal'>) => {
  const t = useT();
  const goBack = useGoBack();
  const close = () => goBack();
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        noBorder
        title={t('gwCenter.lineups.monthLongCompetition')}
        closeBottomSheet={close}
      />
      <LongTermLeagueDetails id={route.params.id ?? ''} />
    </SwipeableBottomModal>
  );
};

const LongTermLeagueDetails = ({ id }: { id: string }) => {
  const push = useNavigationPush();
  const leagueRanking = useAppSelector((state) => selectLongTermLeagueById(state, id));
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  useLineupsAutoRefresh(leagueRanking?.currentRanking.leaderboard.user ?? '', gameweek);
  if (!leagueRanking) return null;
  const { league, currentRanking } = leagueRanking;
  const { rank, totalScore } = currentRanking.leaderboard;
  const reward = formatLongTermLeagueReward(currentRanking.rewards);
  return (
    <View>
      <View style={styles.line}>
        <View style={styles.header}>
          <LineupHeader
            withButtons={false}
            sport={Sports.VexaloFootball}
            tournamentLogo={league.pictureUrl}
            tournamentName={league.name}
            rank={rank}
            pts={totalScore}
            rankColorRef={getRankColorRefSimple(reward.hasReward)}
          />
        </View>
        <IconButton dim filled icon="MoreHoriz" onPress={() => push('LongTermLeagueMenuModal', { id })} />
      </View>
      <LineupsInLeague longTermLeagueId={id} />
      <Divider />
      <LineupRewardBottomBar
        disabled
        reward={reward}
        coinsReward={currentRanking.rewards?.coins}
        backgroundColorRef="surfaceContainerLow"
        textColorRef="white"
      />
      <View style={styles.watermark}>
        <LineupsWatermark />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: MAIN_CONTAINER_PADDING },
  header: { flex: 1 },
  watermark: { bottom: 8, pointerEvents: 'none', position: 'absolute', right: MAIN_CONTAINER_PADDING },
});
