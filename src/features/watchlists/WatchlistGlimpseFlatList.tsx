import { StyleSheet, View } from 'react-native';
import { ScoutPlayersSectionTitle } from '@/components/scouting/ScoutPlayersSectionTitle';
import { ScoutPlayersTabs } from '@/constants/scouting';
import { useWrite } from '@/hooks/useWrite';
import { TextButton } from '@/kit/buttons/TextButton';
import { Answer } from '@/kit/lists/Answer';
import { requestOf } from '@/store/answer';
import { updateScoutOverview } from '@/store/scouting/operations';
import { setScoutPlayersActiveTab } from '@/store/scouting/scoutPlayersSlice';
import { selectScoutOverviewAnswers, selectWatchlistsGlimpseIds } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { WatchlistSmallCard } from './WatchlistSmallCard';

/** A few of the manager's watchlists on the scout overview, and the way to all of them. Nothing without any. */
export const WatchlistGlimpseFlatList = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const ids = useAppSelector(selectWatchlistsGlimpseIds);
  const answer = useAppSelector(selectScoutOverviewAnswers).watchlists;
  if (!ids.length) {
    if (answer !== 'failed') return null;
    return (
      <View style={styles.section}>
        <ScoutPlayersSectionTitle title={write('scout.watchlists')} />
        <Answer to={requestOf(answer, () => dispatch(updateScoutOverview()))} />
      </View>
    );
  }
  return (
    <View style={styles.section}>
      <ScoutPlayersSectionTitle title={write('scout.watchlists')} />
      {ids.map((id) => (
        <WatchlistSmallCard key={id} watchlistId={id} />
      ))}
      <TextButton
        primary
        title={write('scout.seeMore')}
        onPress={() => dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.watchlists))}
      />
    </View>
  );
};

const styles = StyleSheet.create({ section: { width: '100%' } });
