import { StyleSheet, View } from 'react-native';
import { getPrivacyTagProps } from '@/components/watchlists/PrivacyTag';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { selectGroupedGameweekTournamentsWithAll } from '@/store/gameweeks/tournamentSelectors';
import { selectManagersSelectedTournament, selectManagersSelectedWatchlist } from '@/store/results/managersSelectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';

/** Buttons for selecting the watchlist and the tournament. `hasMenu` adds a menu to edit or delete the watchlist. */
export const WatchlistAndTournamentPickers = ({ hasMenu = false }: { hasMenu?: boolean }) => {
  const t = useT();
  const push = useNavigationPush();
  const watchlist = useAppSelector(selectManagersSelectedWatchlist);
  const selectedTournamentId = useAppSelector(selectManagersSelectedTournament);
  const tournamentOption = useAppSelector(selectGroupedGameweekTournamentsWithAll).find(
    ({ value }) => value === selectedTournamentId,
  );
  return (
    <View style={styles.pickers}>
      <View style={styles.line}>
        <PullDownButton
          fullWidth
          neutralOpaqueBackground
          label={watchlist?.name ?? t('gwCenter.managers.selectWatchlist')}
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
        label={tournamentOption?.name ?? t('gwCenter.filters.allTournaments')}
        logoUrl={tournamentOption?.logoUrl}
        onPress={() => push('ManagersTournament')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  pickers: { gap: SPACING.s },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
});
