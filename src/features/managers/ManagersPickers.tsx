import { StyleSheet, View } from 'react-native';
import { getPrivacyTagProps } from '@/components/watchlists/PrivacyTag';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { selectGroupedGameweekTournamentsWithAll } from '@/store/gameweeks/tournamentSelectors';
import { selectManagersSelectedTournament, selectManagersSelectedWatchlist } from '@/store/results/managersSelectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';

/** Whose results the list shows, and in what. `hasMenu` lets one change the watchlist. */
export const ManagersPickers = ({ hasMenu = false }: { hasMenu?: boolean }) => {
  const write = useWrite();
  const push = useNavigationPush();
  const watchlist = useAppSelector(selectManagersSelectedWatchlist);
  const tournament = useAppSelector(selectManagersSelectedTournament);
  const option = useAppSelector(selectGroupedGameweekTournamentsWithAll).find(({ value }) => value === tournament);
  return (
    <View style={styles.pickers}>
      <View style={styles.line}>
        <PullDownButton
          fullWidth
          neutralOpaqueBackground
          label={watchlist?.name ?? write('gwCenter.managers.selectWatchlist')}
          tagProps={watchlist && getPrivacyTagProps(watchlist.privacy)}
          onPress={() => push('ManagersWatchlistSelector')}
        />
        {hasMenu && watchlist && (
          <IconButton
            filled
            neutral
            icon="MoreHoriz"
            onPress={() => push('WatchListMenuModal', { id: watchlist.id, title: watchlist.name })}
          />
        )}
      </View>
      <PullDownButton
        fullWidth
        neutralOpaqueBackground
        label={option?.name ?? write('gwCenter.filters.allTournaments')}
        logoUrl={option?.logoUrl}
        onPress={() => push('ManagersTournament')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  pickers: { gap: SPACING.s },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
});
