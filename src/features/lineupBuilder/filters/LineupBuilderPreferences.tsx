import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { useLeave } from '@/hooks/useLeave';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { IconButton } from '@/kit/buttons/IconButton';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import {
  resetLineupBuilderPreferencesEverywhere,
  toggleLineupBuilderPreference,
  type LineupBuilderSwitch,
} from '@/store/lineupBuilder/actions';
import { selectLineupBuilderCompetitionForLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectOfferedPreferences } from '@/store/lineupBuilder/selectionCounts';
import { selectLineupBuilderPlayersPreferences, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, FILTERS_ROW_GAP } from '@/theme/sizes';
import { LegendButton } from './LegendButton';

const TITLES: Record<LineupBuilderSwitch, TextKey> = {
  homeAwayAdjusted: 'lineupBuilder.preferences.homeAwayAdjusted',
  powerAdjusted: 'lineupBuilder.preferences.powerAdjusted',
  competitionAdjusted: 'lineupBuilder.preferences.competitionAdjusted',
  currentTeamOnly: 'lineupBuilder.preferences.currentTeamOnly',
  showPickedPlayers: 'lineupBuilder.preferences.showPickedPlayer',
  showOngoingOfferPlayers: 'lineupBuilder.preferences.showOngoingOfferPlayers',
  hidePlayerPicture: 'lineupBuilder.preferences.hidePlayerPicture',
  affordablePlayerOnly: 'lineupBuilder.preferences.affordableOnly',
  highlightSeasonCards: 'lineupBuilder.preferences.highlightSeasonCards',
  alwaysShowCost: 'lineupBuilder.preferences.alwaysShowCost',
  hideDuplicates: 'lineupBuilder.preferences.hideDuplicates',
};

const Switches = ({ of }: { of: LineupBuilderSwitch[] }) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const offered = useAppSelector(selectOfferedPreferences);
  return of.map((preference) => (
    <BottomSheetToggle
      key={preference}
      title={write(TITLES[preference])}
      valueSelector={(state) => selectLineupBuilderPlayersPreferences(state)[preference]}
      onToggle={() => dispatch(toggleLineupBuilderPreference(preference))}
      disabled={!offered.includes(preference)}
    />
  ));
};

const FootballPreferences = () => {
  const write = useWrite();
  const isCapped = useAppSelector(selectOfferedPreferences).includes('affordablePlayerOnly');
  return (
    <>
      <ListSectionTitle label={write('lineupBuilder.preferences.scoreValues')} />
      <Switches of={['homeAwayAdjusted', 'powerAdjusted', 'competitionAdjusted', 'currentTeamOnly']} />
      <ListSectionTitle label={write('lineupBuilder.preferences.tableView')} />
      <Switches
        of={[
          'showPickedPlayers',
          'showOngoingOfferPlayers',
          'hidePlayerPicture',
          ...(isCapped ? (['affordablePlayerOnly'] as const) : []),
          'highlightSeasonCards',
          'alwaysShowCost',
        ]}
      />
    </>
  );
};

/** How the cards to pick from are rated and shown. Each switch counts at once, and stays for the next time. */
export const LineupBuilderPreferences = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const sport = useAppSelector(selectLineupBuilderSport);
  const offered = useAppSelector(selectOfferedPreferences);
  const isKnown = !!useAppSelector(selectLineupBuilderCompetitionForLineup);
  const leave = () => goBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    backgroundColorRef: 'surfaceContainerHigh',
    onClose: leave,
  });
  useLeave(!isKnown); // without a lineup there is nothing to set
  if (!isKnown) return null;
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          title={translate('lineupBuilder.preferences.title')}
          closeBottomSheet={closeBottomSheet}
          rightIconsNumber={2}
          rightIcons={
            <>
              <IconButton neutral icon="Reset" onPress={() => dispatch(resetLineupBuilderPreferencesEverywhere())} />
              {sport !== Sports.VexaloBaseball && <LegendButton />}
            </>
          }
        />
      }
    >
      <SheetScrollView>
        <View style={styles.switches}>
          {sport === Sports.VexaloFootball ? <FootballPreferences /> : <Switches of={offered} />}
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ switches: { gap: FILTERS_ROW_GAP, padding: MAIN_CONTAINER_PADDING } });
