import { StyleSheet, View } from 'react-native';
import { ScoutPlayersSectionTitle } from '@/components/scouting/ScoutPlayersSectionTitle';
import { ScoutPlayersTabs } from '@/constants/scouting';
import { useT } from '@/hooks/useT';
import { TextButton } from '@/kit/buttons/TextButton';
import { RequestResult } from '@/kit/lists/RequestResult';
import { toRequestState } from '@/store/requestStatus';
import { updateScoutOverview } from '@/store/scouting/operations';
import { setScoutPlayersActiveTab } from '@/store/scouting/scoutPlayersSlice';
import { selectScoutOverviewStatuses, selectWatchlistsGlimpseIds } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { WatchlistSmallCard } from './WatchlistSmallCard';

/**
 * Shows some of the user's watchlists on the scout overview, with a button that opens the full list. Hidden if the user
 * has none.
 */
export const WatchlistGlimpseFlatList = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const watchlistIds = useAppSelector(selectWatchlistsGlimpseIds);
  const requestStatus = useAppSelector(selectScoutOverviewStatuses).watchlists;
  if (!watchlistIds.length) {
    if (requestStatus !== 'failed') return null;
    return (
      <View style={styles.section}>
        <ScoutPlayersSectionTitle title={t('scout.watchlists')} />
        <RequestResult request={toRequestState(requestStatus, () => dispatch(updateScoutOverview()))} />
      </View>
    );
  }
  return (
    <View style={styles.section}>
      <ScoutPlayersSectionTitle title={t('scout.watchlists')} />
      {watchlistIds.map((id) => (
        <WatchlistSmallCard key={id} watchlistId={id} />
      ))}
      <TextButton
        primary
        title={t('scout.seeMore')}
        onPress={() => dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.watchlists))}
      />
    </View>
  );
};

const styles = StyleSheet.create({ section: { width: '100%' } });
