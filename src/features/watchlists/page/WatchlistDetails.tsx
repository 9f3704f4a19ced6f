import { StyleSheet, View } from 'react-native';
import { longLocalizedDate } from '@/constants/time';
import { WatchlistPrivacy } from '@/constants/watchlists';
import { useFormatDistanceToNow } from '@/hooks/useFormatDistanceToNow';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { WatchlistRecord } from '@/records/watchlists';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** A watchlist's name, owner, dates and size. */
export const WatchlistDetails = ({ watchlist }: { watchlist: WatchlistRecord }) => {
  const translate = useTranslate();
  const t = useT();
  const getLocalizedDate = useGetLocalizedDate();
  const formatDistanceToNow = useFormatDistanceToNow();
  const { name, ownerDisplayName, created, updated, nbItems = 0, nbFollowers, sport, privacy } = watchlist;
  const shouldShowFollowers = privacy !== WatchlistPrivacy.Private && nbFollowers !== undefined;
  const sizeAndSport = `${nbItems} ${translate('player.player', { count: nbItems })} · ${translate(`sports.${sport}`)}`;
  return (
    <View style={styles.column}>
      <Label size="large" numberOfLines={2} style={styles.text}>
        {name}
      </Label>
      <Body colorRef="onSurfaceVariant" style={styles.text}>
        {`${t('watchlists.createdBy')} `}
        <Body size="large">{ownerDisplayName}</Body>
        {` - ${getLocalizedDate(created, longLocalizedDate)}`}
      </Body>
      <Body colorRef="onSurfaceVariant" style={styles.text}>
        {`${t('watchlists.lastUpdate')} : ${formatDistanceToNow(updated)}`}
      </Body>
      <View style={styles.line}>
        <Body colorRef="onSurfaceVariant">{shouldShowFollowers ? `${sizeAndSport} ·` : sizeAndSport}</Body>
        {shouldShowFollowers && (
          <>
            <Icon name="Favorite" colorRef="onSurface" width={SMALL_ICON_WIDTH} />
            <Body colorRef="onSurfaceVariant">{nbFollowers}</Body>
          </>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.xs, paddingHorizontal: MAIN_CONTAINER_PADDING },
  text: { textAlign: 'center' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
