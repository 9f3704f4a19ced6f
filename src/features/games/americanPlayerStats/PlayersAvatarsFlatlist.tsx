import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { UnknownPlayer } from '@/components/cards/UnknownPlayer';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useThemeColor } from '@/hooks/useThemeColor';
import { getPositionName } from '@/i18n/positionNames';
import { FlatList } from '@/kit/lists/FlatList';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import type { ListedPlayer } from '@/records/games';
import { singleLineCropped } from '@/theme/fonts';
import { OPACITY_VALUES } from '@/theme/opacityValues';
import { getHitSlop, layout, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

const ITEM_WIDTH = layout.width / 2;
/** Extends a name's hit area upwards over the picture, because names are only one line high. */
const NAME_HIT_SLOP = getHitSlop(23, ['left', 'right', 'bottom']);
/** Empty space that lets the first and the last player scroll to the center. */
const Spacer = () => <View style={styles.spacer} />;

interface PlayersAvatarsFlatlistProps {
  initialIndex: number;
  players: readonly { id: string; player: ListedPlayer }[];
  /** Called with the index of the centered player. */
  setIndex: (index: number) => void;
}

/** Horizontal list of players. The centered player is selected. */
export const PlayersAvatarsFlatlist = ({ initialIndex, players, setIndex }: PlayersAvatarsFlatlistProps) => (
  <View>
    <FlatList
      horizontal
      data={players}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <PlayerStatsAvatars player={item.player} />}
      ListHeaderComponent={Spacer}
      ListFooterComponent={Spacer}
      // Ignores the header's width, so that the list initially shows the selected player in the center.
      getItemLayout={(_, index) => ({ index, length: ITEM_WIDTH, offset: ITEM_WIDTH * index })}
      initialScrollIndex={initialIndex}
      initialNumToRender={5}
      snapToOffsets={players.map((_, index) => index * ITEM_WIDTH)}
      decelerationRate="fast"
      bounces={false}
      directionalLockEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        const index = Math.round(nativeEvent.contentOffset.x / ITEM_WIDTH);
        setIndex(Math.min(Math.max(0, index), players.length - 1));
      }}
    />
    <SideFade />
  </View>
);

/** Fades the players next to the centered one. */
const SideFade = () => {
  const fadeColor = useThemeColor('surface', {}, OPACITY_VALUES['[65]']);
  const transparentColor = useThemeColor('surface', {}, OPACITY_VALUES['[0]']);
  return (
    <LinearGradient
      colors={[fadeColor, transparentColor, transparentColor, fadeColor]}
      locations={[0.05, 0.3, 0.7, 0.95]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.fade}
    />
  );
};

/** A player's picture, name, position and age. */
const PlayerStatsAvatars = ({ player }: { player: ListedPlayer }) => {
  const push = useNavigationPush();
  return (
    <View style={styles.player}>
      <LargePlayerAvatar avatar={player.Avatar} />
      <ThemedTouchableOpacity
        role="link"
        backgroundColorRef="transparent"
        hitSlop={NAME_HIT_SLOP}
        onPress={() => push('SelectedPlayer', { id: player.PlayerId })}
      >
        <Title size="small" {...singleLineCropped}>
          {player.DisplayName}
        </Title>
      </ThemedTouchableOpacity>
      <Label size="large" colorRef="onSurfaceVariant">
        {[upperFirst(getPositionName(player.Position)), player.Age].filter(Boolean).join(' - ')}
      </Label>
    </View>
  );
};

const LargePlayerAvatar = ({ avatar }: { avatar?: string }) =>
  avatar ? (
    <Image source={avatar} contentFit="contain" contentPosition="bottom" style={styles.picture} />
  ) : (
    <UnknownPlayerLarge />
  );

const UnknownPlayerLarge = () => (
  <ThemedView backgroundColorRef="surfaceContainerHigh" style={[styles.picture, styles.unknown]}>
    <UnknownPlayer width={63} />
  </ThemedView>
);

const styles = StyleSheet.create({
  spacer: { width: ITEM_WIDTH / 2 },
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  player: { alignItems: 'center', gap: SPACING.xxs, paddingHorizontal: SPACING.xs, width: ITEM_WIDTH },
  picture: { height: 80, width: 63 },
  unknown: { justifyContent: 'flex-end', overflow: 'hidden' },
});
