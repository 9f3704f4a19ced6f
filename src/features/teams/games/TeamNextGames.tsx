import { StyleSheet, View } from 'react-native';
import { DISPLAYED_GAMES } from '@/features/teams/teamPageSizes';
import { EmptySection, TeamSection } from '@/features/teams/TeamSection';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppSelector } from '@/store/store';
import { selectTeamNextGames } from '@/store/teams/selectors';
import { SPACING } from '@/theme/sizes';
import { TinyGameOverview } from './TinyGameOverview';

export const TeamNextGames = ({ teamId }: { teamId: string }) => {
  const translate = useTranslate();
  const push = useNavigationPush();
  const nextGames = useAppSelector((state) => selectTeamNextGames(state, teamId));
  const viewAll = { title: translate('buttons.viewAll'), onPress: () => push('NextGamesModal', { teamId }) };
  return (
    <TeamSection
      title={translate('teamPage.upcomingGames')}
      titleButton={nextGames.length > DISPLAYED_GAMES ? viewAll : undefined}
    >
      {nextGames.length ? (
        <View style={styles.games}>
          {nextGames.slice(0, DISPLAYED_GAMES).map((game) => (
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
