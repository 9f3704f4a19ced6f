import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { longLocalizedDate } from '@/constants/time';
import { useFormatDistanceToNowStrict } from '@/hooks/useFormatDistanceToNowStrict';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton } from '@/kit/buttons/ToggleIconButton';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { useAppSelector, useAppDispatch } from '@/store/store';
import { toggleFollowWatchlist } from '@/store/watchlists/operations';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { communityColumnStyles } from './communityColumnStyles';
import { WATCHLISTS_COMMUNITY_CARD_HEIGHT } from './watchlistSizes';

/** Row of the community watchlists table. */
export const CommunityWatchlistRow = ({ watchlistId }: { watchlistId: string }) => {
  const translate = useTranslate();
  const t = useT();
  const getLocalizedDate = useGetLocalizedDate();
  const formatDistanceToNow = useFormatDistanceToNowStrict();
  useIsFocused(); // re-renders when the user returns, so that a text such as "20 seconds ago" is up to date
  const push = useNavigationPush();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  if (!watchlist) return null;
  const { name, ownerDisplayName = '', created, updated, nbItems, nbFollowers } = watchlist;
  const creationDate = getLocalizedDate(created, longLocalizedDate);
  return (
    <View style={styles.row}>
      <ThemedPressableAnimatedOpacity
        role="link"
        onPress={() => push('WatchlistPage', { watchlistId })}
        viewStyle={[communityColumnStyles.first, styles.about]}
      >
        <Label size="large" {...singleLineCropped}>
          {name}
        </Label>
        <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
          {`${t('watchlists.createdBy')} ${ownerDisplayName}`}
        </Body>
        <Label size="small" {...singleLineCropped}>
          {`${creationDate} - ${translate('watchlists.updated')} ${formatDistanceToNow(updated)}`}
        </Label>
      </ThemedPressableAnimatedOpacity>
      <Body style={communityColumnStyles.other}>{nbItems}</Body>
      <Body style={communityColumnStyles.other} {...singleLine}>
        {nbFollowers}
      </Body>
      <View style={communityColumnStyles.other}>
        <FollowWatchlist watchlistId={watchlistId} />
      </View>
    </View>
  );
};

/** Follow button. Disabled for the user's own watchlists. */
const FollowWatchlist = ({ watchlistId }: { watchlistId: string }) => {
  const dispatch = useAppDispatch();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  return (
    <ToggleIconButton
      neutral
      of={watchlist?.name}
      icon={ToggleButtonIcons.Favorite}
      active={watchlist?.isFollowed}
      disabled={watchlist?.isOwned}
      onPress={() => void dispatch(toggleFollowWatchlist(watchlistId))}
    />
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: WATCHLISTS_COMMUNITY_CARD_HEIGHT,
    paddingVertical: SPACING.s,
  },
  about: { height: '100%', justifyContent: 'space-between', paddingLeft: SPACING.s },
});
