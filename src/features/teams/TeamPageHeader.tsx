import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/kit/buttons/BackButton';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { headerStyles } from '@/kit/text/headerStyles';
import { Title } from '@/kit/text/Title';
import { useAppSelector } from '@/store/store';
import { selectTeamById } from '@/store/teams/selectors';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { TEAM_PAGE_HEADER_HEIGHT } from './teamPageSizes';

/**
 * Shows the team's name, or a skeleton until the team is loaded. If the team is already in the store, the name appears
 * immediately.
 */
export const TeamPageHeader = ({ teamId, isLoading }: { teamId: string; isLoading: boolean }) => {
  const team = useAppSelector((state) => selectTeamById(state, teamId));
  return (
    <View style={[headerStyles.headerContainer, styles.header]}>
      <BackButton />
      {team ? (
        <Title role="heading" colorRef="onSecondaryFixed" {...singleLineCropped} style={styles.name}>
          {team.ClubName || team.DisplayName || team.TeamName}
        </Title>
      ) : (
        isLoading && <TextSkeleton onInverse height={22} minWidth={120} maxWidth={180} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: TEAM_PAGE_HEADER_HEIGHT,
    justifyContent: 'flex-start',
    paddingHorizontal: SPACING.xs,
  },
  name: { flex: 1 },
});
