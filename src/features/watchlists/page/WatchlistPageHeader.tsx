import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { BackButton } from '@/kit/buttons/BackButton';
import { IconButton } from '@/kit/buttons/IconButton';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton } from '@/kit/buttons/ToggleIconButton';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import type { WatchlistRecord } from '@/records/watchlists';
import { useAppDispatch } from '@/store/store';
import { toggleFollowWatchlist } from '@/store/watchlists/operations';
import { singleLineCropped } from '@/theme/fonts';
import { HEADER_HEIGHT_WITHOUT_TOP_INSET, SPACING } from '@/theme/sizes';

/**
 * Header with the watchlist's name and privacy. Its button follows another manager's watchlist, or opens the options of
 * the user's own.
 */
export const WatchlistPageHeader = ({ watchlist }: { watchlist?: WatchlistRecord }) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const push = useNavigationPush();
  return (
    <View style={styles.header}>
      <BackButton />
      <View style={styles.texts}>
        <Title role="heading" colorRef="white" {...singleLineCropped}>
          {watchlist?.name}
        </Title>
        {watchlist && (
          <Body size="small" colorRef="white" {...singleLineCropped}>
            {t(`watchlists.privacyLong.${watchlist.privacy}`)}
          </Body>
        )}
      </View>
      {watchlist && !watchlist.isOwned && (
        <ToggleIconButton
          white
          icon={ToggleButtonIcons.Favorite}
          active={watchlist.isFollowed}
          onPress={() => void dispatch(toggleFollowWatchlist(watchlist.id))}
        />
      )}
      {watchlist?.isOwned && (
        <IconButton
          white
          icon="MoreHoriz"
          onPress={() => push('WatchlistOptionsModal', { watchlistId: watchlist.id })}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: HEADER_HEIGHT_WITHOUT_TOP_INSET,
    paddingHorizontal: SPACING.xs,
    width: '100%',
  },
  texts: { flex: 1 },
});
