import { StyleSheet, View } from 'react-native';
import { TINY_GAME_TILE_HEIGHT } from '@/features/teams/teamPageSizes';
import { TeamSection } from '@/features/teams/TeamSection';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { getHomeAwayOptions } from '@/i18n/teamPageOptions';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { updatePastGamesFilters } from '@/store/teams/operations';
import {
  selectPastGamesFilters,
  selectSelectedLeagueNameForPreviousGames,
  selectSelectedOpponentForPastGames,
  selectTeamInfo,
  selectTeamOpponents,
} from '@/store/teams/selectors';
import { useGetTeamOpponentsQuery } from '@/store/teams/teamsApi';
import { SPACING, WIDTH_WITH_PADDING } from '@/theme/sizes';
import { TeamNextGames } from './TeamNextGames';

const HomeAwayFilter = ({ teamId }: { teamId: string }) => {
  const dispatch = useAppDispatch();
  return (
    <SegmentedButton
      data={getHomeAwayOptions()}
      selector={(state) => selectPastGamesFilters(state, teamId).homeAway}
      onPressItem={(homeAway) => dispatch(updatePastGamesFilters(teamId, { homeAway }))}
    />
  );
};

/** Shows a team's upcoming games and the filters for its past games. */
export const TeamGamesHeader = ({ teamId }: { teamId: string }) => {
  const translate = useTranslate();
  const t = useT();
  const push = useNavigationPush();
  const leagueName = useAppSelector((state) => selectSelectedLeagueNameForPreviousGames(state, teamId));
  const hasTeamInfo = useAppSelector((state) => !!selectTeamInfo(state, teamId));
  const hasOpponents = useAppSelector((state) => selectTeamOpponents(state, teamId).length > 0);
  const { isError } = useGetTeamOpponentsQuery({ teamId }, { skip: !hasTeamInfo });
  const isFilteredByOpponent = useAppSelector((state) => selectSelectedOpponentForPastGames(state, teamId) !== 'all');
  return (
    <View style={styles.header}>
      {hasTeamInfo ? (
        <TeamNextGames teamId={teamId} />
      ) : (
        <ContainerSkeleton height={TINY_GAME_TILE_HEIGHT} width={WIDTH_WITH_PADDING} />
      )}
      <TeamSection title={translate('teamPage.previousGames')}>
        <View style={styles.row}>
          <View style={styles.league}>
            <PullDownButton
              fullWidth
              neutralOpaqueBackground
              label={leagueName}
              onPress={() => push('TeamGamesLeague', { teamId })}
            />
          </View>
          <IconButton
            filled
            neutralOpaqueBackground
            icon="Search"
            label={t('filters.selectOppTeam')}
            disabled={!hasOpponents && !isError} // enabled after a failed request, because the bottom sheet retries it
            notificationCount={isFilteredByOpponent ? 1 : 0}
            onPress={() => push('TeamGamesOpponent', { teamId })}
          />
        </View>
        <HomeAwayFilter teamId={teamId} />
      </TeamSection>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: SPACING.xl, paddingBottom: SPACING.m, paddingTop: SPACING.l },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  league: { flex: 1 },
});
