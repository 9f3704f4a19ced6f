import { StyleSheet, View } from 'react-native';
import { WatchlistPrivacy } from '@/constants/watchlists';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { Title } from '@/kit/text/Title';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppSelector } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { singleLineCropped } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { WatchlistDetailsTags } from './WatchlistDetailsTags';
import { WatchlistLikes } from './WatchlistLikes';
import { WATCHLISTS_SMALL_CARD_HEIGHT } from './watchlistSizes';

/** A watchlist on the scout overview. */
export const WatchlistSmallCard = ({ watchlistId }: { watchlistId: string }) => {
  const push = useNavigationPush();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  if (!watchlist) return null;
  return (
    <ThemedPressableAnimatedOpacity
      role="link"
      disabled={!watchlist.enabled}
      onPress={() => push('WatchlistPage', { watchlistId })}
      viewStyle={styles.place}
    >
      <ThemedView style={styles.card}>
        <View style={styles.firstLine}>
          <Title size="small" style={styles.name} {...singleLineCropped}>
            {watchlist.name}
          </Title>
          {watchlist.privacy !== WatchlistPrivacy.Private && watchlist.nbFollowers !== undefined && (
            <WatchlistLikes numberOfFollowers={watchlist.nbFollowers} />
          )}
        </View>
        <WatchlistDetailsTags watchlist={watchlist} />
      </ThemedView>
    </ThemedPressableAnimatedOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.small,
    height: WATCHLISTS_SMALL_CARD_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.s,
  },
  place: { marginBottom: SPACING.s, marginHorizontal: MAIN_CONTAINER_PADDING, width: WIDTH_WITH_PADDING },
  firstLine: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  name: { flex: 1 },
});
