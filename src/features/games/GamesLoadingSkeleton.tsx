import { StyleSheet, View } from 'react-native';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { GAMES_TITLE_HEIGHT, GAMEWEEK_SEPARATOR_SPACE } from '@/theme/gamesListSizes';
import { AVATAR_DIAMETER } from '@/theme/playerSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const CARDS = [0, 1, 2, 3];
const PLAYER_KEYS = [0, 1, 2, 3, 4];

/** Skeleton for a list of games, shown while the list is empty and games are loading. */
export const GamesLoadingSkeleton = ({ withTitle = false }: { withTitle?: boolean }) => (
  <View style={styles.column}>
    {withTitle && (
      <View style={styles.title}>
        <TextSkeleton height={SPACING.l} maxWidth={120} />
        <TextSkeleton height={SPACING.l} maxWidth={60} />
      </View>
    )}
    {CARDS.map((card) => (
      <GamesSkeleton key={card} />
    ))}
  </View>
);

const GamesSkeleton = () => (
  <ThemedView style={styles.card}>
    <View style={styles.result}>
      <SkeletonBox shape={styles.text} />
      <View style={styles.teams}>
        <SkeletonBox shape={styles.text} />
        <SkeletonBox shape={styles.logo} />
        <SkeletonBox shape={styles.score} />
        <SkeletonBox shape={styles.logo} />
        <SkeletonBox shape={styles.text} />
      </View>
    </View>
    <Divider />
    <View style={styles.players}>
      {PLAYER_KEYS.map((player) => (
        <View key={player} style={styles.player}>
          <SkeletonBox shape={styles.avatar} />
          <SkeletonBox shape={styles.playerScore} />
        </View>
      ))}
    </View>
  </ThemedView>
);

const textShape = { borderRadius: BORDER_RADIUS.small, height: SPACING.l, width: 2 * SPACING.xxxl };

const styles = StyleSheet.create({
  column: { gap: GAMEWEEK_SEPARATOR_SPACE, paddingBottom: 100, width: '100%' },
  title: {
    alignItems: 'center',
    flexDirection: 'row',
    height: GAMES_TITLE_HEIGHT,
    justifyContent: 'space-between',
  },
  card: { borderRadius: BORDER_RADIUS.medium, height: 170 },
  result: { alignItems: 'center', gap: SPACING.s, height: 78, justifyContent: 'center' },
  teams: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  text: textShape,
  score: { ...textShape, width: SPACING.xxxl },
  logo: { borderRadius: BORDER_RADIUS.fullCircle, height: SPACING.xl, width: SPACING.xl },
  players: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  player: { alignItems: 'center', gap: SPACING.xxs },
  avatar: { borderRadius: BORDER_RADIUS.fullCircle, height: AVATAR_DIAMETER, width: AVATAR_DIAMETER },
  playerScore: { borderRadius: BORDER_RADIUS.fullCircle, height: SPACING.xl, width: 2 * SPACING.xl },
});
