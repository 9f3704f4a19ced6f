import { StyleSheet, View } from 'react-native';
import type { Sports } from '@/constants/sports';
import { TinyGameOverview } from '@/features/teams/games/TinyGameOverview';
import { DISPLAYED_GAMES } from '@/features/teams/teamPageSizes';
import { EmptySection, TeamSection } from '@/features/teams/TeamSection';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppSelector } from '@/store/store';
import { selectTeamLastGames } from '@/store/teams/selectors';
import { SPACING } from '@/theme/sizes';

/** A team's last games, the latest one last. */
export const TeamRecentForm = ({ teamId, sport }: { teamId: string; sport: Sports }) => {
  const translate = useTranslate();
  const games = useAppSelector((state) => selectTeamLastGames(state, teamId));
  return (
    <TeamSection title={translate('teamPage.recentForm')}>
      {games.length ? (
        <View style={styles.games}>
          {games.slice(-DISPLAYED_GAMES).map((game) => (
            <TinyGameOverview key={game.game.GameId} game={game} sport={sport} />
          ))}
        </View>
      ) : (
        <EmptySection text={translate('emptyStates.noRecentGame')} />
      )}
    </TeamSection>
  );
};

const styles = StyleSheet.create({ games: { flexDirection: 'row', gap: SPACING.m } });
