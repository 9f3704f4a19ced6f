import { GamesImportance } from '@/constants/lineupBuilder';
import { SuggestedPlayers } from '@/constants/lineupSuggestion';
import type { SuggestionSettingsRecord } from '@/records/lineupSuggestion';
import { selectBaseballPickedCardsIds, selectBasketballPickedCardsIds } from '@/store/lineupBuilder/americanCandidates';
import {
  selectGameweekOfSelectedLineup,
  selectLineupBuilderSelectedCompetitionId,
  selectSelectedAmericanLineup,
} from '@/store/lineupBuilder/selectedLineup';
import type { RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';

// Query strings for basketball and baseball suggestions

const getCommonQueryParameters = (
  state: RootState,
  {
    gamesImportance = GamesImportance.Moderately,
    preferredProjection,
    suggestedPlayers = [],
  }: Partial<SuggestionSettingsRecord>,
) =>
  new URLSearchParams({
    concept: 'false',
    division: getDivisionShortName(selectLineupBuilderSelectedCompetitionId(state)),
    gamesImportance: String(gamesImportance),
    gw: String(selectGameweekOfSelectedLineup(state)?.GwNumber ?? 1),
    includePickedPlayers: String(suggestedPlayers.includes(SuggestedPlayers.Picked)),
    injuredPlayers: String(suggestedPlayers.includes(SuggestedPlayers.Injured)),
    manager: selectVexaloSlug(state) ?? '',
    ...(preferredProjection && { preferredProj: preferredProjection }),
    questionablePlayers: String(suggestedPlayers.includes(SuggestedPlayers.Questionable)),
  }).toString();

const toRepeatedParameter = (name: string, values: readonly string[]) =>
  values.map((value) => `&${name}=${value.split(',').map(encodeURIComponent).join(',')}`).join('');

export const selectBasketballSuggestionQuery = (state: RootState) => {
  const { settings, discardedPlayersIds, lockedCardsIds } = state.lineupSuggestion;
  const canUsePickedCards = settings.suggestedPlayers.includes(SuggestedPlayers.Picked);
  return [
    getCommonQueryParameters(state, settings),
    toRepeatedParameter('excludedPlayers', discardedPlayersIds),
    toRepeatedParameter('baseCards', Object.values(lockedCardsIds)),
    toRepeatedParameter('pickedCards', canUsePickedCards ? [] : selectBasketballPickedCardsIds(state)),
  ].join('');
};

/**
 * Query string for a baseball suggestion. It includes the open lineup's cards with their positions, so that the
 * suggestion keeps them there.
 */
export const selectBaseballSuggestionQuery = (state: RootState) => {
  const cards = selectSelectedAmericanLineup(state)?.cards ?? [];
  const cardsWithPositions = cards.flatMap((entry) => (entry ? `${entry.card.TokenId},${entry.lineup_position}` : []));
  return [
    getCommonQueryParameters(state, {}),
    toRepeatedParameter('baseCards', cardsWithPositions),
    toRepeatedParameter('pickedCards', selectBaseballPickedCardsIds(state)),
  ].join('');
};
