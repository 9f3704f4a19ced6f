import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { LiveGameContainer, type LiveGameScroll } from '@/features/liveGames/LiveGameContainer';
import { TeamsContainer } from '@/features/liveGames/TeamsContainer';
import { useIsRealTime, useLiveChannel } from '@/features/liveGames/useLiveChannel';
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

interface LiveBasketBallGameProps extends Pick<LiveGameScroll, 'onRefresh'> {
  gameId: string;
}

/** A basketball game on one page. While it is live its plays come by themselves, and there is nothing to pull. */
export const LiveBasketBallGame = ({ gameId, ...pull }: LiveBasketBallGameProps) => {
  const isLive = useAppSelector((state) => selectBasketballGameIsLive(state, gameId));
  useKeepAwake();
  const isRealTime = useIsRealTime();
  useLiveChannel(Sports.VexaloBasketball, gameId, isLive);
  return (
    <LiveGameContainer refreshAllowed={!isLive || !isRealTime} {...pull}>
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

/** Chooses the side that stands on the court. */
const BasketballTeamsContainer = ({ gameId }: { gameId: string }) => {
  const home = useAppSelector((state) => selectLiveBasketballGameHomeName(state, gameId));
  const away = useAppSelector((state) => selectLiveBasketballGameAwayName(state, gameId));
  return <TeamsContainer isField gameId={gameId} homeDisplayName={home} awayDisplayName={away} />;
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
  // A part of its own: the first ten plays make it longer, and move nobody who reads below.
  plays: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  sections: { paddingBottom: layout.bottomInset + MAIN_CONTAINER_PADDING, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
