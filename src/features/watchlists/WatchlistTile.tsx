import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { CardAccessibilityTarget } from '@/components/cards/CardAccessibilityTarget';
import { WatchlistPrivacy } from '@/constants/watchlists';
import { useFormatDistanceToNowStrict } from '@/hooks/useFormatDistanceToNowStrict';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { IconButton } from '@/kit/buttons/IconButton';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton } from '@/kit/buttons/ToggleIconButton';
import { ClubImage } from '@/kit/images/ClubImage';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { togglePinWatchlist } from '@/store/watchlists/operations';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { selectCanCreateNewPlayersWatchlist } from '@/store/watchlists/tabSelectors';
import { singleLineCropped } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { WatchlistDetailsTags } from './WatchlistDetailsTags';
import { WatchlistLikes } from './WatchlistLikes';
import { WATCHLISTS_CARD_HEIGHT } from './watchlistSizes';

/** A watchlist that the user owns or follows. */
export const WatchlistTile = ({ watchlistId }: { watchlistId: string }) => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const t = useT();
  const formatDistanceToNow = useFormatDistanceToNowStrict();
  useIsFocused(); // re-renders when the user returns, so that a text such as "20 seconds ago" is up to date
  const push = useNavigationPush();
  const canReactivate = useAppSelector(selectCanCreateNewPlayersWatchlist);
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  if (!watchlist) return null;
  const { name, isOwned, isPinned, privacy, sport, nbItems = 0, nbFollowers } = watchlist;
  const { pictureUrl, ownerDisplayName, updated, enabled } = watchlist;
  const openOptions = () => push('WatchlistOptionsModal', { watchlistId });
  const openWatchlist = () => push('WatchlistPage', { watchlistId });
  const shouldShowFollowers = privacy !== WatchlistPrivacy.Private && nbFollowers !== undefined;
  const lastUpdate = `${t('watchlists.updated')} ${formatDistanceToNow(updated)}`;
  const labelParts = [
    name,
    t(`watchlists.privacy.${privacy}`),
    t(`sportsShort.${sport}`),
    `${nbItems} ${translate('player.player', { count: nbItems })}`,
    shouldShowFollowers && translate('app.followers', { count: nbFollowers }),
    ownerDisplayName,
    lastUpdate,
  ];
  const card = (
    <ThemedView style={[styles.card, !enabled && styles.disabled]}>
      <View style={[styles.line, styles.name]}>
        <CardAccessibilityTarget
          role="link"
          label={labelParts.filter(Boolean).join(', ')}
          onPress={enabled ? openWatchlist : undefined}
          style={styles.start}
        >
          <Title size="small" style={styles.shrinking} numberOfLines={3} adjustsFontSizeToFit>
            {name}
          </Title>
        </CardAccessibilityTarget>
        <View style={styles.marks}>
          <ToggleIconButton
            dim
            small
            closed={['right']}
            of={name}
            icon={ToggleButtonIcons.PushPin}
            active={isPinned}
            onPress={() => void dispatch(togglePinWatchlist({ isPinned, watchlistId }))}
          />
          {shouldShowFollowers && (
            <View aria-hidden>
              <WatchlistLikes numberOfFollowers={nbFollowers} />
            </View>
          )}
          {isOwned && (
            <IconButton
              dim
              small
              closed={['left']}
              icon="MoreHoriz"
              of={name}
              disabled={!enabled}
              onPress={openOptions}
            />
          )}
        </View>
      </View>
      <View aria-hidden>
        <WatchlistDetailsTags watchlist={watchlist} />
      </View>
      <Divider />
      <View aria-hidden style={styles.line}>
        <View style={[styles.start, styles.owner]}>
          <ClubImage uri={pictureUrl} size={18} />
          <Body size="small" style={styles.start} {...singleLineCropped}>
            {ownerDisplayName}
          </Body>
        </View>
        <Body size="small" colorRef="onSurfaceVariant">
          {lastUpdate}
        </Body>
      </View>
    </ThemedView>
  );
  return (
    <View style={styles.place}>
      <ThemedPressableAnimatedOpacity accessible={false} disabled={!enabled} onPress={openWatchlist}>
        {card}
      </ThemedPressableAnimatedOpacity>
      {isOwned && !enabled && canReactivate && (
        <View style={styles.reactivate}>
          <FilledButton primary title={t('watchlists.watchlistOptions.reactivate')} onPress={openOptions} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.small,
    gap: SPACING.xxs,
    height: WATCHLISTS_CARD_HEIGHT,
    justifyContent: 'space-between',
    padding: SPACING.m,
  },
  place: { marginHorizontal: MAIN_CONTAINER_PADDING },
  disabled: { opacity: 0.5 },
  reactivate: { alignSelf: 'center', position: 'absolute', top: WATCHLISTS_CARD_HEIGHT / 2 - SPACING.l, width: '50%' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: 20, justifyContent: 'space-between' },
  // Overrides the fixed height of `line`, so that a long name can fill the remaining height of the card.
  name: { alignItems: 'stretch', flexShrink: 1, height: 'auto', minHeight: 20 },
  start: { flex: 1 },
  shrinking: { flexShrink: 1, minHeight: 0 },
  marks: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs, height: 20 },
  owner: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
});
