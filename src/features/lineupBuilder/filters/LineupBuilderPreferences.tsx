import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useCloseWhen } from '@/hooks/useCloseWhen';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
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
  type ToggleablePreference,
} from '@/store/lineupBuilder/actions';
import { selectLineupBuilderCompetitionForLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectAvailablePreferenceNames } from '@/store/lineupBuilder/selectionCounts';
import { selectLineupBuilderPlayersPreferences, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, FILTERS_ROW_GAP } from '@/theme/sizes';
import { LegendButton } from './LegendButton';

const PREFERENCE_TITLE_KEYS: Record<ToggleablePreference, TextKey> = {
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

const PreferenceToggles = ({ preferences }: { preferences: ToggleablePreference[] }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const availablePreferences = useAppSelector(selectAvailablePreferenceNames);
  return preferences.map((preference) => (
    <BottomSheetToggle
      key={preference}
      title={t(PREFERENCE_TITLE_KEYS[preference])}
      valueSelector={(state) => selectLineupBuilderPlayersPreferences(state)[preference]}
      onToggle={() => dispatch(toggleLineupBuilderPreference(preference))}
      disabled={!availablePreferences.includes(preference)}
    />
  ));
};

const FootballPreferences = () => {
  const t = useT();
  const isCapped = useAppSelector(selectAvailablePreferenceNames).includes('affordablePlayerOnly');
  return (
    <>
      <ListSectionTitle label={t('lineupBuilder.preferences.scoreValues')} />
      <PreferenceToggles
        preferences={['homeAwayAdjusted', 'powerAdjusted', 'competitionAdjusted', 'currentTeamOnly']}
      />
      <ListSectionTitle label={t('lineupBuilder.preferences.tableView')} />
      <PreferenceToggles
        preferences={[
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

/**
 * Bottom sheet with preferences for how available cards are rated and displayed. Changes are applied and saved
 * immediately.
 */
export const LineupBuilderPreferences = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const sport = useAppSelector(selectLineupBuilderSport);
  const availablePreferences = useAppSelector(selectAvailablePreferenceNames);
  const hasCompetition = !!useAppSelector(selectLineupBuilderCompetitionForLineup);
  const close = () => goBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    onClose: close,
  });
  // The preferences depend on the lineup's competition, so the bottom sheet closes if the lineup is gone.
  useCloseWhen(!hasCompetition);
  if (!hasCompetition) return null;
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
          {sport === Sports.VexaloFootball ? (
            <FootballPreferences />
          ) : (
            <PreferenceToggles preferences={availablePreferences} />
          )}
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ switches: { gap: FILTERS_ROW_GAP, padding: MAIN_CONTAINER_PADDING } });
