import { StyleSheet, View } from 'react-native';
import { RosterPlayersDisplayed } from '@/constants/teamPage';
import { useWrite } from '@/hooks/useWrite';
import { getAllPositionsShort } from '@/i18n/positionOptions';
import { getRosterPlayersDisplayed } from '@/i18n/teamPageOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectTeamRosterPlayersDisplayed, selectTeamRosterPosition } from '@/store/teams/selectors';
import { setRosterPlayersDisplayed, setRosterPosition } from '@/store/teams/teamPageSlice';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Which players of a squad are shown. */
export const TeamRosterHeader = ({ teamId }: { teamId: string }) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const displayed = useAppSelector((state) => selectTeamRosterPlayersDisplayed(state, teamId));
  const shownPosition = useAppSelector((state) => selectTeamRosterPosition(state, teamId));
  return (
    <View style={styles.header}>
      <SegmentedButton
        data={getRosterPlayersDisplayed()}
        selectedItem={displayed}
        onPressItem={(rosterPlayersDisplayed) =>
          dispatch(setRosterPlayersDisplayed({ teamId, rosterPlayersDisplayed }))
        }
      />
      <SegmentedButton
        data={getAllPositionsShort()}
        selectedItem={shownPosition}
        onPressItem={(position) => dispatch(setRosterPosition({ teamId, position }))}
      />
      {displayed === RosterPlayersDisplayed.Starters && (
        <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.explanation}>
          <Body size="small" colorRef="onSurfaceVariant">
            {write('teamPage.usualStartingLineup2')}
          </Body>
        </ThemedView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: SPACING.m, paddingBottom: SPACING.m },
  explanation: { borderRadius: BORDER_RADIUS.small, padding: SPACING.s, width: '100%' },
});
