import { StyleSheet, View } from 'react-native';
import { PlayerCard } from '@/components/players/PlayerCard';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Title } from '@/kit/text/Title';
import type { FootballGameWithLineupsRecord } from '@/records/liveGames';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** The user's players in a game, then the top scorers. */
export const PlayersSections = ({
  game: { linedUpPlayersIds, topPerformersIds },
}: {
  game: FootballGameWithLineupsRecord;
}) => {
  const t = useT();
  return linedUpPlayersIds.length || topPerformersIds.length ? (
    <View style={styles.page}>
      <PlayerSection title="gameDetails.sections.yourPlayers" ids={linedUpPlayersIds} />
      <PlayerSection title="gameDetails.sections.topScorers" ids={topPerformersIds} />
    </View>
  ) : (
    <SmallEmptyState text={t('gallery.overview.noPlayers')} />
  );
};

const PlayerSection = ({ title, ids }: { title: TextKey; ids: readonly string[] }) => {
  const t = useT();
  return ids.length ? (
    <View style={styles.section}>
      <Title role="heading" size="small" style={styles.title}>
        {t(title)}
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
