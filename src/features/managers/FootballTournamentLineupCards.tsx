import { StyleSheet, View } from 'react-native';
import { FootballLineupCards } from '@/components/lineups/full/FootballLineupCards';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballLineup } from '@/records/results';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/scales';
import { sortLineupPlayers } from '@/utils/sortLineupPlayers';

/** The lineup of a manager in a tournament, with the game of each player's team. */
export const FootballTournamentLineupCards = ({ lineup: { lineup, players } }: { lineup: FootballLineup }) => {
  const games = useAppSelector((state) => state.managers.managersTournamentResults?.games) ?? {};
  const cards = [...(players?.rare_players ?? []), ...(players?.common_players ?? [])].map((card) => ({
    ...card,
    game: (games[card.player.NationalTeam ?? ''] ?? games[card.player.TeamId ?? ''])?.game ?? card.game,
  }));
  return (
    <>
      <ThemedView backgroundColorRef="outlineVariant" style={styles.rule} />
      <View style={styles.cards}>
        <FootballLineupCards
          small
          playersResults={sortLineupPlayers(cards)}
          managerSlug={lineup.VexaloUserSlug ?? ''}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  rule: { height: 1, marginBottom: SPACING.m },
  cards: { flexDirection: 'row', justifyContent: 'space-evenly', paddingBottom: SPACING.m },
});
