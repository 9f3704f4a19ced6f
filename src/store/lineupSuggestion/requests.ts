import { GamesImportance } from '@/constants/lineupBuilder';
import { SuggestedPlayers } from '@/constants/lineupSuggestion';
import type { SuggestionSettingsRecord } from '@/records/lineupSuggestion';
import { selectBaseballPickedCardsIds, selectBasketballPickedCardsIds } from '@/store/lineupBuilder/americanCandidates';
import {
  selectGameweekOfLineup,
  selectLineupBuilderSelectedCompetitionId,
  selectSelectedAmericanLineup,
} from '@/store/lineupBuilder/selectedLineup';
import type { RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';

// What basketball and baseball suggestions are asked with

const queryOf = (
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
    gw: String(selectGameweekOfLineup(state)?.GwNumber ?? 1),
    includePickedPlayers: String(suggestedPlayers.includes(SuggestedPlayers.Picked)),
    injuredPlayers: String(suggestedPlayers.includes(SuggestedPlayers.Injured)),
    manager: selectVexaloSlug(state) ?? '',
    ...(preferredProjection && { preferredProj: preferredProjection }),
    questionablePlayers: String(suggestedPlayers.includes(SuggestedPlayers.Questionable)),
  }).toString();

const repeated = (name: string, values: readonly string[]) =>
  values.map((value) => `&${name}=${value.split(',').map(encodeURIComponent).join(',')}`).join('');

export const selectBasketballQuery = (state: RootState) => {
  const { settings, discardedPlayersIds, lockedCardsIds } = state.lineupSuggestion;
  const isPickedAllowed = settings.suggestedPlayers.includes(SuggestedPlayers.Picked);
  return [
    queryOf(state, settings),
    repeated('excludedPlayers', discardedPlayersIds),
    repeated('baseCards', Object.values(lockedCardsIds)),
    repeated('pickedCards', isPickedAllowed ? [] : selectBasketballPickedCardsIds(state)),
  ].join('');
};

/** The cards of the lineup stay, each with its position. */
export const selectBaseballQuery = (state: RootState) => {
  const cards = selectSelectedAmericanLineup(state)?.cards ?? [];
  const placed = cards.flatMap((entry) => (entry ? `${entry.card.TokenId},${entry.lineup_position}` : []));
  return [
    queryOf(state, {}),
    repeated('baseCards', placed),
    repeated('pickedCards', selectBaseballPickedCardsIds(state)),
  ].join('');
};
