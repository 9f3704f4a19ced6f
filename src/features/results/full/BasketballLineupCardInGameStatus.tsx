import { StyleSheet } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { getInGameStatusFromStats } from '@/components/scores/inGameStatus';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectBasketballPlayerStatsByGameById } from '@/store/games/selectors';
import { selectBasketballPlayerIsOnField } from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { BORDER_RADIUS } from '@/theme/sizes';

interface BasketballLineupCardInGameStatusProps {
  /** Id of the live game. */
  gameId: string;
  /** Id of the player's stats in their best game, which may not be the live one. */
  playerStatsByGameId: string;
}

const ICON_SIZE = 12;

/** Icon that shows whether a player is on court, on the bench or out during a live game. */
export const BasketballLineupCardInGameStatus = ({
  gameId,
  playerStatsByGameId,
}: BasketballLineupCardInGameStatusProps) => {
  const playerRecord = useAppSelector((state) => selectBasketballPlayerStatsByGameById(state, playerStatsByGameId));
  const isOnCourt = useAppSelector((state) =>
    selectBasketballPlayerIsOnField(state, gameId, playerRecord?.player.PlayerId),
  );
  const translate = useTranslate();
  if (isOnCourt) return <BasketballOnCourt />;
  const isOut = getInGameStatusFromStats(playerRecord?.stats) === 'out';
  return (
    <SpokenLabel text={translate(isOut ? 'playingStatus.outLong' : 'playingStatus.onBench')}>
      {isOut ? <BasketballOut /> : <Icon name="Bench" colorRef="white" width={ICON_SIZE} />}
    </SpokenLabel>
  );
};

const BasketballOnCourt = () => (
  <ThemedView style={styles.onCourt}>
    <Label style={styles.ball}>🏀</Label>
  </ThemedView>
);

/** A crossed-out jersey for players who are out. */
const BasketballOut = () => (
  <Svg width={ICON_SIZE} height={ICON_SIZE} viewBox="0 0 12 12" fill="none" stroke={colors.white}>
    <Rect width={12} height={12} rx={2} fill="#292929" stroke="none" />
    <Path strokeWidth={0.7} d="M4 2.5v2L3 5.5v4h6v-4l-1-1v-2H7.2a1.2 1.2 0 0 1-2.4 0z" />
    <Path strokeWidth={0.8} d="M2 2l8 8M10 2l-8 8" />
  </Svg>
);

const styles = StyleSheet.create({
  onCourt: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.xxxs,
    height: ICON_SIZE,
    justifyContent: 'center',
    width: ICON_SIZE,
  },
  ball: { fontSize: fonts.sizes.xxxs - 1, lineHeight: ICON_SIZE },
});
