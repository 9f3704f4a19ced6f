import { StyleSheet, View } from 'react-native';
import { NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { BaseballHalf } from '@/constants/liveEvents';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { selectBaseballGameIsLive, selectLiveBaseballGameDetailsById } from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { colors } from '@/theme/colors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Score and inning, with a dot on the side of the team at bat. */
export const HeaderCustomTitle = ({ gameId }: { gameId: string }) => {
  const gameDetails = useAppSelector((state) => selectLiveBaseballGameDetailsById(state, gameId));
  const isLive = useAppSelector((state) => selectBaseballGameIsLive(state, gameId));
  if (!gameDetails) return null;
  const { HomeCode = '', AwayCode = '', HomeScore = 0, AwayScore = 0, Status, LiveDetails } = gameDetails;
  const isHomeTurn = LiveDetails?.half === BaseballHalf.B;
  const hasStarted = !NOT_STARTED_GAME_STATUSES.includes(Status);
  const getStatusText = () => {
    if (isLive) return `${isHomeTurn ? 'Bottom' : 'Top'} ${LiveDetails?.inning ?? ''}`;
    return hasStarted ? 'Final' : '';
  };
  return (
    <View style={styles.title}>
      <View style={styles.row}>
        <TeamImage onGraphic source={gameDetails.home_team_logo} length={24} />
        <Title size="small" colorRef="white">
          {hasStarted ? `${HomeScore} - ${AwayScore}` : '-'}
        </Title>
        <TeamImage onGraphic source={gameDetails.away_team_logo} length={24} />
      </View>
      <View style={styles.row}>
        <Label colorRef="white">{HomeCode}</Label>
        <View style={styles.status}>
          {isLive && isHomeTurn && <View style={styles.dot} />}
          <Label colorRef="white">{getStatusText()}</Label>
          {isLive && !isHomeTurn && <View style={styles.dot} />}
        </View>
        <Label colorRef="white">{AwayCode}</Label>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { height: 42, justifyContent: 'space-between', width: 160 },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  status: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  dot: { backgroundColor: colors.baseballPink, borderRadius: BORDER_RADIUS.fullCircle, height: 8, width: 8 },
});
