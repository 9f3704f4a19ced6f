import { SuggestedSettings } from '@/constants/lineupSuggestion';
import { useT } from '@/hooks/useT';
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
  const t = useT();
  const { preferredProjection, gamesImportance, suggestedPlayers } = useAppSelector(selectSuggestionSettings);
  const playerOptionTitles = suggestedPlayers.map((option) =>
    t(`lineupBuilder.suggestion.settings.suggestedPlayersShort.${option}`),
  );
  return (
    <ScrollViewInDynamicList>
      <SubModalButton
        title={t('lineupBuilder.suggestion.preferredProjection')}
        subtitle={t(`lineupBuilder.suggestion.settings.preferredProjection.${preferredProjection}`)}
        onPress={() => openList({ listIndex: 0 })}
      />
      <SubModalButton
        title={t('lineupBuilder.suggestion.numberOfGames')}
        subtitle={t(`lineupBuilder.suggestion.settings.gamesImportance.${gamesImportance}`)}
        onPress={() => openList({ listIndex: 1 })}
      />
      <SubModalButton
        title={t('lineupBuilder.suggestion.suggestedPlayers')}
        subtitle={playerOptionTitles.join(', ') || t('lineupBuilder.suggestion.settings.suggestedPlayers.all')}
        onPress={() => openList({ listIndex: 2 })}
      />
    </ScrollViewInDynamicList>
  );
};

/** Settings for basketball suggestions. Each change fetches a new suggestion immediately. */
export const SuggestionSettings = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const getIdAndTitle = (id: SuggestedSettings) => ({
    id,
    title: t(`lineupBuilder.suggestion.settings.titles.${id}`),
  });
  return (
    <DynamicBottomSheetList
      mainTitle={t('lineupBuilder.suggestion.settingsTitle')}
      snapPoints={SNAP_POINTS}
      MainComponent={SuggestionSettingsMainComponent}
      lists={[
        {
          ...getIdAndTitle(SuggestedSettings.PreferredProjection),
          items: getPreferredProjectionOptions(),
          selectorFunction: selectPreferredProjection,
          onPressItem: (preferredProjection) => dispatch(updateSuggestionsSettingsAndRefetch({ preferredProjection })),
        },
        {
          ...getIdAndTitle(SuggestedSettings.GamesImportance),
          items: getGamesImportanceOptions(),
          selectorFunction: selectGamesImportance,
          onPressItem: (gamesImportance) => dispatch(updateSuggestionsSettingsAndRefetch({ gamesImportance })),
        },
        {
          ...getIdAndTitle(SuggestedSettings.SuggestedPlayers),
          multiChoice: true,
          items: getSuggestedPlayersOptions(),
          selectorFunction: selectSuggestedPlayersFilter,
          onPressItem: (option) => dispatch(updateSuggestedPlayers(option)),
        },
      ]}
    />
  );
};
