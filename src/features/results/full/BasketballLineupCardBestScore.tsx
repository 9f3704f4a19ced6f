import { StyleSheet, View } from 'react-native';
import { GameStatus, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { displayNumberOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getTotalScoreColorsRefsWithContrastDarker } from '@/theme/statColors';
import { getBasketballBestGameIndex } from '@/utils/bestGame';
import { GamesPlayed } from './GamesPlayed';

export interface BasketballLineupCardBestScoreProps {
  games?: readonly { score?: number; minutes?: number; game?: { Status?: GameStatus } | null }[] | null;
  /** The card's score multiplier. */
  power: number;
}

/**
 * Score of a player's best game, shown over the lower edge of the card. Until that game starts, the number of games
 * played is shown instead.
 */
export const BasketballLineupCardBestScore = ({ games, power }: BasketballLineupCardBestScoreProps) => {
  const localizeNumber = useLocalizeNumber();
  const bestGame = games?.[getBasketballBestGameIndex(games)];
  const score = (bestGame?.score ?? 0) * power;
  const status = bestGame ? bestGame.game?.Status : GameStatus.closed;
  if (games && status && NOT_STARTED_GAME_STATUSES.includes(status)) {
    return (
      <View style={styles.games}>
        <GamesPlayed games={games} sport={Sports.VexaloBasketball} />
      </View>
    );
  }
  const [colorRef, backgroundColorRef] = getTotalScoreColorsRefsWithContrastDarker(score, Sports.VexaloBasketball);
  return (
    <ThemedView backgroundColorRef={backgroundColorRef} style={styles.score}>
      <Label colorRef={colorRef}>{displayNumberOrDash(localizeNumber(score, 0))}</Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  games: { marginTop: -28 },
  score: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 20,
    justifyContent: 'center',
    marginTop: -26,
    minWidth: 42,
    paddingHorizontal: SPACING.s,
  },
});
