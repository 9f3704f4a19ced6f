import { StyleSheet, View } from 'react-native';
import { PlayerCard } from '@/components/players/PlayerCard';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Title } from '@/kit/text/Title';
import type { FullGameRecord } from '@/records/liveGames';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** The manager's own players in a game, then its best scores. */
export const PlayersSections = ({ game: { linedUpPlayersIds, topPerformersIds } }: { game: FullGameRecord }) => {
  const write = useWrite();
  return linedUpPlayersIds.length || topPerformersIds.length ? (
    <View style={styles.page}>
      <Players title="gameDetails.sections.yourPlayers" ids={linedUpPlayersIds} />
      <Players title="gameDetails.sections.topScorers" ids={topPerformersIds} />
    </View>
  ) : (
    <SmallEmptyState text={write('gallery.overview.noPlayers')} />
  );
};

const Players = ({ title, ids }: { title: TextKey; ids: readonly string[] }) => {
  const write = useWrite();
  return ids.length ? (
    <View style={styles.section}>
      <Title role="heading" size="small" style={styles.title}>
        {write(title)}
      </Title>
      {ids.map((id) => (
        <PlayerCard key={id} playerStatsByGameId={id} />
      ))}
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  page: { gap: SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  section: { gap: SPACING.s },
  title: { marginBottom: SPACING.xxs },
});
