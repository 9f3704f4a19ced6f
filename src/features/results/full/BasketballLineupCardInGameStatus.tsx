import { StyleSheet } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { getInGameStatusFromStats } from '@/components/scores/inGameStatus';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Spoken } from '@/kit/text/Spoken';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectBasketballPlayerStatsByGameById } from '@/store/games/selectors';
import { selectBasketballPlayerIsOnField } from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { BORDER_RADIUS } from '@/theme/sizes';

interface BasketballLineupCardInGameStatusProps {
  /** The live game. */
  gameId: string;
  /** The player's best game, which may be another one. */
  playerStatsByGameId: string;
}

const LENGTH = 12;

/** Where a player is while a game of his runs: on court, on the bench or at home. */
export const BasketballLineupCardInGameStatus = ({
  gameId,
  playerStatsByGameId,
}: BasketballLineupCardInGameStatusProps) => {
  const record = useAppSelector((state) => selectBasketballPlayerStatsByGameById(state, playerStatsByGameId));
  const isOnCourt = useAppSelector((state) => selectBasketballPlayerIsOnField(state, gameId, record?.player.PlayerId));
  const translate = useTranslate();
  if (isOnCourt) return <BasketballOnCourt />;
  const isOut = getInGameStatusFromStats(record?.stats) === 'out';
  return (
    <Spoken text={translate(isOut ? 'playingStatus.outLong' : 'playingStatus.onBench')}>
      {isOut ? <BasketballOut /> : <Icon name="Bench" colorRef="white" width={LENGTH} />}
    </Spoken>
  );
};

const BasketballOnCourt = () => (
  <ThemedView style={styles.onCourt}>
    <Label style={styles.ball}>🏀</Label>
  </ThemedView>
);

/** A jersey that nobody wears. */
const BasketballOut = () => (
  <Svg width={LENGTH} height={LENGTH} viewBox="0 0 12 12" fill="none" stroke={colors.white}>
    <Rect width={12} height={12} rx={2} fill="#292929" stroke="none" />
    <Path strokeWidth={0.7} d="M4 2.5v2L3 5.5v4h6v-4l-1-1v-2H7.2a1.2 1.2 0 0 1-2.4 0z" />
    <Path strokeWidth={0.8} d="M2 2l8 8M10 2l-8 8" />
  </Svg>
);

const styles = StyleSheet.create({
  onCourt: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.xxxs,
    height: LENGTH,
    justifyContent: 'center',
    width: LENGTH,
  },
  ball: { fontSize: fonts.sizes.xxxs - 1, lineHeight: LENGTH },
});
