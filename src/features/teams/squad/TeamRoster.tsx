import { StyleSheet, View } from 'react-native';
import { ROSTER_TILE_SEPARATOR_HEIGHT } from '@/features/teams/teamPageSizes';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FloatingActionButton } from '@/kit/buttons/FloatingActionButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { Title } from '@/kit/text/Title';
import { useAppSelector } from '@/store/store';
import { selectTeamInfo, selectTeamRoster, selectTeamRosterData } from '@/store/teams/selectors';
import { useGetTeamRosterQuery } from '@/store/teams/teamsApi';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { RosterPlayerTile } from './RosterPlayerTile';
import { TeamRosterHeader } from './TeamRosterHeader';

const TILE_HEIGHT = 142;

const RosterLoading = () => (
  <View style={styles.loading}>
    <TextSkeleton height={20} maxWidth={120} />
    <ContainerSkeleton height={TILE_HEIGHT} width={WIDTH_WITH_PADDING} />
    <View style={styles.gap} />
    <TextSkeleton height={20} maxWidth={120} />
    <ContainerSkeleton height={TILE_HEIGHT} width={WIDTH_WITH_PADDING} />
    <ContainerSkeleton height={TILE_HEIGHT} width={WIDTH_WITH_PADDING} />
  </View>
);
const PlayerSeparator = () => <View style={styles.gap} />;

/** Tab with a team's squad, grouped by position. */
export const TeamRoster = ({ teamId }: { teamId: string }) => {
  const t = useT();
  const push = useNavigationPush();
  const hasTeamInfo = useAppSelector((state) => !!selectTeamInfo(state, teamId));
  const { isFetching, isError, refetch } = useGetTeamRosterQuery({ teamId }, { skip: !hasTeamInfo });
  const hasRoster = useAppSelector((state) => selectTeamRoster(state, teamId).length > 0);
  const titlesAndPlayers = useAppSelector((state) => selectTeamRosterData(state, teamId));
  const getEmptyState = () => {
    if (!hasRoster && (isFetching || !hasTeamInfo)) return <RosterLoading />;
    if (!hasRoster && isError) return <RequestErrorMessage onRetry={() => void refetch()} />;
    return <SmallEmptyState icon="football" text={t('emptyStates.noPlayerKnown')} />;
  };
  return (
    <>
      <LongList
        data={titlesAndPlayers}
        keyExtractor={(item) => (typeof item === 'string' ? item : item.player.PlayerId)}
        getItemType={(item) => typeof item}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <Title role="heading" size="small" style={styles.heading}>
              {item}
            </Title>
          ) : (
            <RosterPlayerTile playerData={item} teamId={teamId} />
          )
        }
        ItemSeparatorComponent={PlayerSeparator}
        ListHeaderComponent={<TeamRosterHeader teamId={teamId} />}
        ListEmptyComponent={getEmptyState()}
        contentContainerStyle={styles.content}
      />
      <FloatingActionButton neutral title={t('teamPage.fieldView')} onPress={() => push('UsualLineup', { teamId })} />
    </>
  );
};

const styles = StyleSheet.create({
  content: {
    paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: SPACING.l,
  },
  heading: { marginTop: SPACING.l },
  gap: { height: ROSTER_TILE_SEPARATOR_HEIGHT },
  loading: { gap: ROSTER_TILE_SEPARATOR_HEIGHT, marginTop: SPACING.l },
});
