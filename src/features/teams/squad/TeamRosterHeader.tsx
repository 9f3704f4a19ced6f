import { StyleSheet, View } from 'react-native';
import { RosterPlayersDisplayed } from '@/constants/teamPage';
import { useT } from '@/hooks/useT';
import { getAllPositionsShort } from '@/i18n/positionOptions';
import { getRosterPlayersDisplayed } from '@/i18n/teamPageOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectTeamRosterPlayersDisplayed, selectTeamRosterPosition } from '@/store/teams/selectors';
import { setRosterPlayersDisplayed, setRosterPosition } from '@/store/teams/teamPageSlice';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Filters for a team's squad. */
export const TeamRosterHeader = ({ teamId }: { teamId: string }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const displayedPlayers = useAppSelector((state) => selectTeamRosterPlayersDisplayed(state, teamId));
  const displayedPosition = useAppSelector((state) => selectTeamRosterPosition(state, teamId));
  return (
    <View style={styles.header}>
      <SegmentedButton
        data={getRosterPlayersDisplayed()}
        selectedItem={displayedPlayers}
        onPressItem={(rosterPlayersDisplayed) =>
          dispatch(setRosterPlayersDisplayed({ teamId, rosterPlayersDisplayed }))
        }
      />
      <SegmentedButton
        data={getAllPositionsShort()}
        selectedItem={displayedPosition}
        onPressItem={(position) => dispatch(setRosterPosition({ teamId, position }))}
      />
      {displayedPlayers === RosterPlayersDisplayed.Starters && (
        <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.explanation}>
          <Body size="small" colorRef="onSurfaceVariant">
            {t('teamPage.usualStartingLineup2')}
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
