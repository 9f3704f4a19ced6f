import { SuggestedSettings } from '@/constants/lineupSuggestion';
import { useWrite } from '@/hooks/useWrite';
import {
  getGamesImportanceOptions,
  getPreferredProjectionOptions,
  getSuggestedPlayersOptions,
} from '@/i18n/lineupBuilderOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { updateSuggestedPlayers, updateSuggestionsSettingsAndRefetch } from '@/store/lineupSuggestion/operations';
import {
  selectGamesImportance,
  selectPreferredProjection,
  selectSuggestedPlayersFilter,
  selectSuggestionSettings,
} from '@/store/lineupSuggestion/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING, FILTERS_HEADER_HEIGHT, FILTERS_ROW_GAP, XL_FILTER_ITEM_HEIGHT } from '@/theme/sizes';

const SNAP_POINTS = [FILTERS_HEADER_HEIGHT + 3 * XL_FILTER_ITEM_HEIGHT + 2 * FILTERS_ROW_GAP + 2 * SPACING.l];

const SuggestionSettingsMainComponent = ({ openList }: MainComponentProps) => {
  const write = useWrite();
  const { preferredProjection, gamesImportance, suggestedPlayers } = useAppSelector(selectSuggestionSettings);
  const players = suggestedPlayers.map((option) =>
    write(`lineupBuilder.suggestion.settings.suggestedPlayersShort.${option}`),
  );
  return (
    <ScrollViewInDynamicList>
      <SubModalButton
        title={write('lineupBuilder.suggestion.preferredProjection')}
        subtitle={write(`lineupBuilder.suggestion.settings.preferredProjection.${preferredProjection}`)}
        onPress={() => openList({ listIndex: 0 })}
      />
      <SubModalButton
        title={write('lineupBuilder.suggestion.numberOfGames')}
        subtitle={write(`lineupBuilder.suggestion.settings.gamesImportance.${gamesImportance}`)}
        onPress={() => openList({ listIndex: 1 })}
      />
      <SubModalButton
        title={write('lineupBuilder.suggestion.suggestedPlayers')}
        subtitle={players.join(', ') || write('lineupBuilder.suggestion.settings.suggestedPlayers.all')}
        onPress={() => openList({ listIndex: 2 })}
      />
    </ScrollViewInDynamicList>
  );
};

/** How basketball lineups are suggested. Each choice asks for a new one at once. */
export const SuggestionSettings = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const listOf = (id: SuggestedSettings) => ({
    id,
    title: write(`lineupBuilder.suggestion.settings.titles.${id}`),
  });
  return (
    <DynamicBottomSheetList
      mainTitle={write('lineupBuilder.suggestion.settingsTitle')}
      snapPoints={SNAP_POINTS}
      MainComponent={SuggestionSettingsMainComponent}
      lists={[
        {
          ...listOf(SuggestedSettings.PreferredProjection),
          items: getPreferredProjectionOptions(),
          selectorFunction: selectPreferredProjection,
          onPressItem: (preferredProjection) => dispatch(updateSuggestionsSettingsAndRefetch({ preferredProjection })),
        },
        {
          ...listOf(SuggestedSettings.GamesImportance),
          items: getGamesImportanceOptions(),
          selectorFunction: selectGamesImportance,
          onPressItem: (gamesImportance) => dispatch(updateSuggestionsSettingsAndRefetch({ gamesImportance })),
        },
        {
          ...listOf(SuggestedSettings.SuggestedPlayers),
          multiChoice: true,
          items: getSuggestedPlayersOptions(),
          selectorFunction: selectSuggestedPlayersFilter,
          onPressItem: (option) => dispatch(updateSuggestedPlayers(option)),
        },
      ]}
    />
  );
};
