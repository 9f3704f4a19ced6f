import { POST_SUGGEST_FOOTBALL_LINEUP } from '@/api/endpoints';
import { LONG_LOADING_TIME_MS, SuggestedLineup, SuggestedPlayers } from '@/constants/lineupSuggestion';
import { Sports } from '@/constants/sports';
import type { SuggestedFootballPlayerRecord } from '@/records/lineupSuggestion';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import { changeLineupBuilderSport } from '@/store/lineupBuilder/actions';
import { filterPlayers } from '@/store/lineupBuilder/candidateOperations';
import { fetchAllLineupsForDraft, fetchDrafts, fetchFootballLiteDrafts } from '@/store/lineupBuilder/draftOperations';
import { selectAllLineupBuilderDrafts, selectCurrentFootballDraftUniqueId } from '@/store/lineupBuilder/draftSelectors';
import { resetSelectedLineup, setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { emptyLineupCreated } from '@/store/lineupBuilder/operationTypes';
import { selectLineupBuilderSelectedLineup, selectLineupCost } from '@/store/lineupBuilder/selectedLineup';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeResponse } from '@/testing/changeResponse';
import { buildGameweek, LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import { setSelectedSuggestedLineup } from './lineupSuggestionSlice';
import {
  continueWithSuggestedLineup,
  discardLineupSuggestionFootballPlayer,
  discardLineupSuggestionPlayer,
  closeLineupSuggestion,
  openLineupSuggestion,
  revertPreviousLineup,
  takeBackDiscardedPlayer,
  toggleLock,
  updateSuggestedPlayers,
  updateSuggestionsSettingsAndRefetch,
} from './operations';
import {
  selectCanRevertLineups,
  selectDiscardedPlayers,
  selectDiscardedPlayersIds,
  selectLatestLineup,
  selectLineupSuggestionIsError,
  selectLineupSuggestionIsLoading,
  selectLineupSuggestionLongLoadingTime,
  selectLockedPlayersLength,
  selectNextSuggestionCardIdForPosition,
  selectSuggestedCaptainCardId,
  selectSuggestedCardIsCaptainOrMvp,
  selectSuggestedLineupRemainingBudget,
  selectSuggestionSettings,
} from './selectors';

const api = testApi();

const { VexaloFootball, VexaloBasketball, VexaloBaseball } = Sports;
const buildGameweeks = (sport: Sports, firstGameweekNumber: number) => [
  buildGameweek(firstGameweekNumber, '2026-12-07T12:00:00Z', '2026-12-14T12:00:00Z', { sport }),
  buildGameweek(firstGameweekNumber + 1, '2026-12-14T12:00:00Z', '2026-12-21T12:00:00Z', { sport }),
];
const GAMEWEEKS_BY_SPORT = {
  [VexaloFootball]: [LIVE_GAMEWEEK, NEXT_GAMEWEEK],
  [VexaloBasketball]: buildGameweeks(VexaloBasketball, 120),
  [VexaloBaseball]: buildGameweeks(VexaloBaseball, 240),
};

/**
 * Opens the suggestion for Marie's lineup in a competition. In basketball and baseball, a new lineup is created if she
 * has none.
 */
const openSuggestion = async (sport: keyof typeof GAMEWEEKS_BY_SPORT, competitionIdPart: string) => {
  const store = createStore();
  const { dispatch, getState } = store;
  dispatch(setUser({ vexaloSlug: 'marie-orvelin', vexaloId: 'manager-0007' }));
  dispatch(getAllGameweeksForSport.fulfilled(GAMEWEEKS_BY_SPORT[sport], { arg: sport, requestId: '' }));
  if (sport === VexaloFootball) {
    await dispatch(fetchFootballLiteDrafts());
    await dispatch(
      fetchAllLineupsForDraft({ draftUniqueId: selectCurrentFootballDraftUniqueId(getState()), forceAll: true }),
    );
  } else {
    await dispatch(changeLineupBuilderSport(sport));
    await dispatch(fetchDrafts());
  }
  const lineup = Object.values(getState().lineups.entities).find((entity) =>
    ('competitionId' in entity ? entity.competitionId : entity.competition.competition_id).includes(competitionIdPart),
  );
  const [draft] = selectAllLineupBuilderDrafts(getState());
  const division = draft?.Competitions?.find(({ division_id }) => division_id.includes(competitionIdPart));
  if (lineup) dispatch(setLineupBuilderSelectedLineup({ lineup }));
  else if (draft && division)
    dispatch(emptyLineupCreated({ competition: division, draftId: draft.draft_id, draftUniqueId: draft.id }));
  if (sport !== VexaloFootball) await dispatch(filterPlayers({ competitionId: competitionIdPart }));
  dispatch(openLineupSuggestion());
  await waitForSuggestion(store);
  return store;
};
type Store = ReturnType<typeof createStore>;
const waitForSuggestion = ({ getState }: Store) => waitUntil(() => !selectLineupSuggestionIsLoading(getState()));
const cardsOf = ({ getState }: Store) =>
  Object.values(selectLatestLineup(getState())).map((entry) => entry?.card.TokenId);

test('football: keeps locked cards, and replaces a discarded player without a new request if possible', async () => {
  const store = await openSuggestion(VexaloFootball, 'global-cap');
  const { dispatch, getState } = store;
  const own = selectLineupBuilderSelectedLineup(getState())!.cards.map((entry) => entry?.card.TokenId);
  expect(selectLockedPlayersLength(getState())).toBe(5);
  expect(new Set(cardsOf(store))).toEqual(new Set(own));

  for (const [position, entry] of Object.entries(selectLatestLineup(getState()))) {
    dispatch(toggleLock(entry!.card.TokenId, position));
    await waitForSuggestion(store);
  }
  expect(new Set(cardsOf(store))).toEqual(new Set(own));
  const requestCount = api.requests('POST_SUGGEST_FOOTBALL_LINEUP').length;
  const forward = selectLatestLineup(getState()).Forward as SuggestedFootballPlayerRecord;
  dispatch(discardLineupSuggestionFootballPlayer(forward));
  expect(api.requests('POST_SUGGEST_FOOTBALL_LINEUP')).toHaveLength(requestCount);
  expect(cardsOf(store)).not.toContain(forward.card.TokenId);
  expect(selectSuggestedLineupRemainingBudget(getState())).toBeGreaterThanOrEqual(0);
  expect(selectDiscardedPlayers(getState()).map(({ card }) => card.TokenId)).toEqual([forward.card.TokenId]);

  dispatch(takeBackDiscardedPlayer(selectDiscardedPlayersIds(getState())[0]!));
  await waitForSuggestion(store);
  expect([selectDiscardedPlayers(getState()).length, selectCanRevertLineups(getState())]).toEqual([0, false]);

  dispatch(continueWithSuggestedLineup());
  const { cards } = selectLineupBuilderSelectedLineup(getState())!;
  const captainCardIds = cards.flatMap((entry) => (entry?.captain ? entry.card.TokenId : []));
  expect(captainCardIds).toEqual([selectSuggestedCaptainCardId(getState())]);
  expect(selectLineupCost(getState())).toBe(240 - selectSuggestedLineupRemainingBudget(getState()));
});

test('football: offers other cards if the competition has no cap', async () => {
  const store = await openSuggestion(VexaloFootball, 'global-all_star-division-5--2');
  expect(cardsOf(store).filter(Boolean)).toHaveLength(5);
  const positions = ['Forward', 'Extra', 'Midfielder', 'Defender', 'Goalkeeper'] as const;
  const others = positions.map((position) => selectNextSuggestionCardIdForPosition(store.getState(), position));
  expect(others.filter(Boolean).length).toBeGreaterThan(0);
  for (const id of others) expect(cardsOf(store)).not.toContain(id);
});

test('football: keeps the user’s cards when browsing candidates, even if the response omits one', async () => {
  let own = '';
  changeResponse(POST_SUGGEST_FOOTBALL_LINEUP, ({ cards }) => {
    own = Object.keys(cards)[0]!; // the user's cards come first
    delete cards[own];
  });
  expect(cardsOf(await openSuggestion(VexaloFootball, 'global-all_star-division-5--2'))).toContain(own);
});

test('basketball: restores the previous lineup with its settings and discarded players', async () => {
  const store = await openSuggestion(VexaloBasketball, 'champion_limited');
  const { dispatch, getState } = store;
  for (const cardId of cardsOf(store)) dispatch(toggleLock(cardId!));
  const [firstCard] = Object.values(selectLatestLineup(getState()));
  const previousCards = cardsOf(store);
  const settings = selectSuggestionSettings(getState());

  // Only the response to the last of several quick changes is used. Discarding a player twice excludes them once.
  dispatch(discardLineupSuggestionPlayer(firstCard!.player.PlayerId));
  dispatch(discardLineupSuggestionPlayer(firstCard!.player.PlayerId));
  dispatch(updateSuggestedPlayers(SuggestedPlayers.Picked));
  dispatch(updateSuggestionsSettingsAndRefetch({ gamesImportance: '3' }));
  await waitForSuggestion(store);
  expect(cardsOf(store)).not.toContain(firstCard!.card.TokenId);
  expect(getState().lineupSuggestion.discardedPlayersIds).toEqual([firstCard!.player.PlayerId]);
  expect(api.requests('GET_OPTIMAL_LINEUP_ENDPOINT').at(-1)!.path).toContain('excludedPlayers=');
  expect(selectSuggestionSettings(getState()).suggestedPlayers).toEqual(['questionable', 'picked']);

  dispatch(setSelectedSuggestedLineup(SuggestedLineup.Previous));
  dispatch(revertPreviousLineup());
  expect(cardsOf(store)).toEqual(previousCards);
  expect([selectSuggestionSettings(getState()), selectDiscardedPlayersIds(getState())]).toEqual([settings, []]);
});

test('basketball: excludes the cards of the draft’s other lineups from a suggestion, even if no candidates are loaded', async () => {
  const { dispatch, getState } = await openSuggestion(VexaloBasketball, 'champion_limited');
  const { id, draftUniqueId } = selectLineupBuilderSelectedLineup(getState())!;
  dispatch(resetSelectedLineup());
  dispatch(openLineupSuggestion());
  const others = Object.values(getState().lineups.entities).filter(
    (lineup) => lineup.draftUniqueId === draftUniqueId && lineup.id !== id,
  );
  const takenCardIds = others.flatMap(({ cards }) => cards.flatMap((entry) => entry?.card.TokenId ?? []));
  expect(takenCardIds.length).toBeGreaterThan(0);
  await waitUntil(() => api.requests('GET_OPTIMAL_LINEUP_ENDPOINT').length === 2);
  const { path } = api.requests('GET_OPTIMAL_LINEUP_ENDPOINT').at(-1)!;
  expect(new URLSearchParams(path.split('?')[1]).getAll('pickedCards')).toEqual(takenCardIds);
});

test('basketball: keeps a card that the user locks while the next lineup is loading', async () => {
  const store = await openSuggestion(VexaloBasketball, 'contender_limited');
  const { dispatch, getState } = store;
  const [firstCard, secondCard] = Object.values(selectLatestLineup(getState()));
  dispatch(discardLineupSuggestionPlayer(firstCard!.player.PlayerId));
  dispatch(toggleLock(secondCard!.card.TokenId));
  await waitForSuggestion(store);
  expect(api.requests('GET_OPTIMAL_LINEUP_ENDPOINT').at(-1)!.path).toContain(`baseCards=${secondCard!.card.TokenId}`);
});

test('basketball: marks the MVP of the displayed lineup, even if it is the previous one', async () => {
  const store = await openSuggestion(VexaloBasketball, 'contender_limited');
  const { dispatch, getState } = store;
  const previousCards = Object.values(selectLatestLineup(getState()));
  const getMvps = () =>
    previousCards.filter((entry) => selectSuggestedCardIsCaptainOrMvp(getState(), entry!.card.TokenId));
  const [mvp, ...others] = getMvps();
  expect(others).toEqual([]);

  dispatch(discardLineupSuggestionPlayer(mvp!.player.PlayerId));
  await waitForSuggestion(store);
  expect(getMvps()).not.toContain(mvp);
  dispatch(setSelectedSuggestedLineup(SuggestedLineup.Previous));
  expect(getMvps()).toEqual([mvp]);
});

test('baseball: fills the free positions of the lineup', async () => {
  const store = await openSuggestion(VexaloBaseball, 'slugger_limited');
  store.dispatch(continueWithSuggestedLineup());
  const { cards } = selectLineupBuilderSelectedLineup(store.getState())!;
  expect(new Set(cards.map((entry) => entry?.lineup_position)).size).toBe(7);
});

test('keeps the suggested lineup after an error, and ignores a response that arrives after the suggestion is closed', async () => {
  const store = await openSuggestion(VexaloBasketball, 'champion_limited');
  const { dispatch, getState } = store;
  const shownCardIds = cardsOf(store);
  api.fault('GET_OPTIMAL_LINEUP_ENDPOINT', 'emptyRecord');
  dispatch(discardLineupSuggestionPlayer('nobody'));
  await waitForSuggestion(store);
  expect([selectLineupSuggestionIsError(getState()), cardsOf(store)]).toEqual([true, shownCardIds]);

  api.delay('GET_OPTIMAL_LINEUP_ENDPOINT', LONG_LOADING_TIME_MS + 500);
  dispatch(discardLineupSuggestionPlayer('somebody'));
  await waitUntil(() => selectLineupSuggestionLongLoadingTime(getState()));
  const stateBeforeClosing = getState().lineupSuggestion;
  dispatch(closeLineupSuggestion());
  const stateAfterClosing = getState().lineupSuggestion;
  await new Promise((resolve) => setTimeout(resolve, 800));
  expect(getState().lineupSuggestion).toBe(stateAfterClosing);
  expect(stateBeforeClosing.isLoading).toBe(true);
  expect(getState().suggestedPlayers.ids).toEqual([]);
});
