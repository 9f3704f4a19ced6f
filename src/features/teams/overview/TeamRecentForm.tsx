import { StyleSheet, View } from 'react-native';
import type { Sports } from '@/constants/sports';
import { TinyGameOverview } from '@/features/teams/games/TinyGameOverview';
import { DISPLAYED_GAMES } from '@/features/teams/teamPageSizes';
import { EmptySection, TeamSection } from '@/features/teams/TeamSection';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppSelector } from '@/store/store';
import { selectTeamLastGames } from '@/store/teams/selectors';
import { SPACING } from '@/theme/sizes';

/** Shows a team's last games in chronological order. */
export const TeamRecentForm = ({ teamId, sport }: { teamId: string; sport: Sports }) => {
  const translate = useTranslate();
  const lastGames = useAppSelector((state) => selectTeamLastGames(state, teamId));
  return (
    <TeamSection title={translate('teamPage.recentForm')}>
      {lastGames.length ? (
        <View style={styles.games}>
          {lastGames.slice(-DISPLAYED_GAMES).map((game) => (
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
