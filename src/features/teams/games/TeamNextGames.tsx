import { StyleSheet, View } from 'react-native';
import { DISPLAYED_GAMES } from '@/features/teams/teamPageSizes';
import { EmptySection, TeamSection } from '@/features/teams/TeamSection';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppSelector } from '@/store/store';
import { selectTeamNextGames } from '@/store/teams/selectors';
import { SPACING } from '@/theme/sizes';
import { TinyGameOverview } from './TinyGameOverview';

/** What a team plays next. */
export const TeamNextGames = ({ teamId }: { teamId: string }) => {
  const translate = useTranslate();
  const push = useNavigationPush();
  const games = useAppSelector((state) => selectTeamNextGames(state, teamId));
  const more = { title: translate('buttons.viewAll'), onPress: () => push('NextGamesModal', { teamId }) };
  return (
    <TeamSection title={translate('teamPage.upcomingGames')} more={games.length > DISPLAYED_GAMES ? more : undefined}>
      {games.length ? (
        <View style={styles.games}>
          {games.slice(0, DISPLAYED_GAMES).map((game) => (
            <TinyGameOverview key={game.game.GameId} nextGame game={game} />
          ))}
        </View>
      ) : (
        <EmptySection text={translate('emptyStates.noUpcomingGame')} />
      )}
    </TeamSection>
  );
};

const styles = StyleSheet.create({ games: { flexDirection: 'row', gap: SPACING.m } });
