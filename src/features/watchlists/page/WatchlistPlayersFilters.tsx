import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { IconButton } from '@/kit/buttons/IconButton';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { WatchlistRecord } from '@/records/watchlists';
import { getWatchlistPlayersFilterSheet } from '@/store/watchlists/pageFilters';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { WatchlistDetails } from './WatchlistDetails';
import { WatchlistPieCharts } from './WatchlistPieCharts';

interface WatchlistHeaderProps {
  routeId: string;
  watchlist: WatchlistRecord;
}

/** Collapsible panel with the watchlist's details and, if it has more than one player, charts. */
const ExpandableOverview = ({ routeId, watchlist }: WatchlistHeaderProps) => {
  const t = useT();
  const [isExpanded, setIsExpanded] = useState(true);
  const title = t('watchlists.information');
  return (
    <ThemedView style={styles.panel}>
      <View style={styles.title}>
        <Title role="heading" size="small">
          {title}
        </Title>
        <IconButton
          neutral
          icon={isExpanded ? 'ExpandLess' : 'ExpandMore'}
          label={title}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      </View>
      {isExpanded && (
        <ThemedView borderColorRef="outlineVariant" style={styles.content}>
          {(watchlist.nbItems ?? 0) > 1 && <WatchlistPieCharts routeId={routeId} watchlistId={watchlist.id} />}
          <WatchlistDetails watchlist={watchlist} />
        </ThemedView>
      )}
    </ThemedView>
  );
};

/** Header of the player list, with the watchlist's details and buttons to add and filter players. */
export const WatchlistPlayersFilters = ({ routeId, watchlist }: WatchlistHeaderProps) => {
  const push = useNavigationPush();
  const t = useT();
  return (
    <View style={styles.header}>
      <ExpandableOverview routeId={routeId} watchlist={watchlist} />
      <View style={styles.buttons}>
        {watchlist.isOwned && (
          <FilledButton
            primary
            autoWidth
            icon="Add"
            title={t('watchlists.watchlistPage.addPlayers')}
            onPress={() => push('AddPlayersToWatchlistModal', { routeId })}
          />
        )}
        <FilledButton
          neutral
          autoWidth
          icon="FilterAlt"
          title={t('filters.filters')}
          notificationCountSelector={getWatchlistPlayersFilterSheet(routeId).selectActiveFilters}
          onPress={() => push('PlayersInWatchlistFilters', { routeId })}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: SPACING.m, marginHorizontal: MAIN_CONTAINER_PADDING, marginVertical: SPACING.l },
  panel: { borderRadius: BORDER_RADIUS.medium, minHeight: 48, overflow: 'hidden' },
  title: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 48,
    justifyContent: 'space-between',
    paddingLeft: MAIN_CONTAINER_PADDING,
    paddingRight: SPACING.xs,
  },
  content: { borderTopWidth: 1, paddingBottom: SPACING.l, paddingTop: SPACING.m },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
