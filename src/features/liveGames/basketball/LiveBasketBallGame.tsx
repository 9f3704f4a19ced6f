import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { LiveGameContainer, type LiveGameScrollProps } from '@/features/liveGames/LiveGameContainer';
import { TeamsContainer } from '@/features/liveGames/TeamsContainer';
import { useHasLiveConnection, useLiveChannel } from '@/features/liveGames/useLiveChannel';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import { useKeepAwake } from '@/platform/keepAwake';
import {
  selectBasketballGameIsLive,
  selectLiveBasketballGameAwayName,
  selectLiveBasketballGameHomeName,
} from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS } from '@/theme/sizes';
import { BasketballBoxScore } from './BasketballBoxScore';
import { BasketballField } from './BasketballField';
import { BasketballFieldBench } from './BasketballFieldBench';
import { BasketballGameHeader } from './BasketballGameHeader';
import { BasketballGameLastPlay } from './BasketballGameLastPlay';
import { BasketballPlayersOnField } from './BasketballPlayersOnField';
import { BasketballTeamStats } from './BasketballTeamStats';
import { PlayByPlayContainer } from './PlayByPlayContainer';

interface LiveBasketBallGameProps extends Pick<LiveGameScrollProps, 'onRefresh'> {
  gameId: string;
}

/** A basketball game on a single page. Pull-to-refresh is disabled while live updates arrive. */
export const LiveBasketBallGame = ({ gameId, ...refreshProps }: LiveBasketBallGameProps) => {
  const isLive = useAppSelector((state) => selectBasketballGameIsLive(state, gameId));
  useKeepAwake();
  const hasLiveConnection = useHasLiveConnection();
  useLiveChannel(Sports.VexaloBasketball, gameId, isLive);
  return (
    <LiveGameContainer refreshAllowed={!isLive || !hasLiveConnection} {...refreshProps}>
      <BasketballGameHeader gameId={gameId} />
      <View style={styles.teams}>
        <BasketballTeamsContainer gameId={gameId} />
      </View>
      <View>
        <BasketballField />
        <BasketballPlayersOnField gameId={gameId} />
      </View>
      <View style={styles.footer}>
        {isLive && (
          <>
            <BasketballFieldFooterWatermark />
            <BasketballGameLastPlay gameId={gameId} />
          </>
        )}
        <BasketballFieldBench gameId={gameId} />
      </View>
      <View style={styles.plays}>
        <PlayByPlayContainer gameId={gameId} />
      </View>
      <View style={styles.sections}>
        <BasketballBoxScore gameId={gameId} />
        <BasketballTeamStats gameId={gameId} />
      </View>
    </LiveGameContainer>
  );
};

/** Lets the user choose the team shown on the court. */
const BasketballTeamsContainer = ({ gameId }: { gameId: string }) => {
  const homeName = useAppSelector((state) => selectLiveBasketballGameHomeName(state, gameId));
  const awayName = useAppSelector((state) => selectLiveBasketballGameAwayName(state, gameId));
  return <TeamsContainer isField gameId={gameId} homeDisplayName={homeName} awayDisplayName={awayName} />;
};

const BasketballFieldFooterWatermark = () => (
  <View aria-hidden style={styles.watermark}>
    <WhiteWatermark color="#000" opacity={0.08} width={292} height={405} />
  </View>
);

const styles = StyleSheet.create({
  teams: {
    backgroundColor: colors.brown4,
    borderTopLeftRadius: BORDER_RADIUS.small,
    borderTopRightRadius: BORDER_RADIUS.small,
    width: '100%',
  },
  footer: {
    alignItems: 'center',
    backgroundColor: colors.brown5,
    borderBottomLeftRadius: BORDER_RADIUS.medium,
    borderBottomRightRadius: BORDER_RADIUS.medium,
    overflow: 'hidden',
    width: '100%',
  },
  watermark: { left: (layout.width - 292) / 2, pointerEvents: 'none', position: 'absolute', top: 0 },
  // The plays have their own view, separate from the sections below, so that the first ten plays don't move those
  // sections while the user is reading them.
  plays: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  sections: { paddingBottom: layout.bottomInset + MAIN_CONTAINER_PADDING, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
