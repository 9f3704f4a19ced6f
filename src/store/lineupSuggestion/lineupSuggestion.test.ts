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
import { changeAnswer } from '@/testing/changeAnswer';
import { buildGameweek, LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import { setSelectedSuggestedLineup } from './lineupSuggestionSlice';
import {
  continueWithSuggestedLineup,
  discardLineupSuggestionFootballPlayer,
  discardLineupSuggestionPlayer,
  leaveLineupSuggestion,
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
  selectSuggestedCardIsPromoted,
  selectSuggestedLineupRemainingBudget,
  selectSuggestionSettings,
} from './selectors';

const api = testApi();

const { VexaloFootball, VexaloBasketball, VexaloBaseball } = Sports;
const american = (sport: Sports, number: number) => [
  buildGameweek(number, '2026-12-07T12:00:00Z', '2026-12-14T12:00:00Z', { sport }),
  buildGameweek(number + 1, '2026-12-14T12:00:00Z', '2026-12-21T12:00:00Z', { sport }),
];
const CALENDARS = {
  [VexaloFootball]: [LIVE_GAMEWEEK, NEXT_GAMEWEEK],
  [VexaloBasketball]: american(VexaloBasketball, 120),
  [VexaloBaseball]: american(VexaloBaseball, 240),
};

/** Opens the suggestion for a lineup of Marie's draft, or for a new one in basketball or baseball. */
const open = async (sport: keyof typeof CALENDARS, competition: string) => {
  const store = createStore();
  const { dispatch, getState } = store;
  dispatch(setUser({ vexaloSlug: 'marie-orvelin', vexaloId: 'manager-0007' }));
  dispatch(getAllGameweeksForSport.fulfilled(CALENDARS[sport], { arg: sport, requestId: '' }));
  if (sport === VexaloFootball) {
    await dispatch(fetchFootballLiteDrafts());
    await dispatch(
      fetchAllLineupsForDraft({ draftUniqueId: selectCurrentFootballDraftUniqueId(getState()), forceAll: true }),
    );
  } else {
    await dispatch(changeLineupBuilderSport(sport));
    await dispatch(fetchDrafts());
  }
  const lineup = Object.values(getState().lineups.entities).find((one) =>
    ('competitionId' in one ? one.competitionId : one.competition.competition_id).includes(competition),
  );
  const [draft] = selectAllLineupBuilderDrafts(getState());
  const division = draft?.Competitions?.find(({ division_id }) => division_id.includes(competition));
  if (lineup) dispatch(setLineupBuilderSelectedLineup({ lineup }));
  else if (draft && division)
    dispatch(emptyLineupCreated({ competition: division, draftId: draft.draft_id, draftUniqueId: draft.id }));
  if (sport !== VexaloFootball) await dispatch(filterPlayers({ competitionId: competition }));
  dispatch(openLineupSuggestion());
  await answered(store);
  return store;
};
type Store = ReturnType<typeof createStore>;
const answered = ({ getState }: Store) => until(() => !selectLineupSuggestionIsLoading(getState()));
const cardsOf = ({ getState }: Store) =>
  Object.values(selectLatestLineup(getState())).map((entry) => entry?.card.TokenId);

test('football: locks stay, a discard needs no request while a combination fits, and it can be taken back', async () => {
  const store = await open(VexaloFootball, 'global-cap');
  const { dispatch, getState } = store;
  const own = selectLineupBuilderSelectedLineup(getState())!.cards.map((entry) => entry?.card.TokenId);
  expect(selectLockedPlayersLength(getState())).toBe(5);
  expect(new Set(cardsOf(store))).toEqual(new Set(own));

  for (const [position, entry] of Object.entries(selectLatestLineup(getState()))) {
    dispatch(toggleLock(entry!.card.TokenId, position));
    await answered(store);
  }
  expect(new Set(cardsOf(store))).toEqual(new Set(own));
  const asked = api.requests('POST_SUGGEST_FOOTBALL_LINEUP').length;
  const forward = selectLatestLineup(getState()).Forward as SuggestedFootballPlayerRecord;
  dispatch(discardLineupSuggestionFootballPlayer(forward));
  expect(api.requests('POST_SUGGEST_FOOTBALL_LINEUP')).toHaveLength(asked);
  expect(cardsOf(store)).not.toContain(forward.card.TokenId);
  expect(selectSuggestedLineupRemainingBudget(getState())).toBeGreaterThanOrEqual(0);
  expect(selectDiscardedPlayers(getState()).map(({ card }) => card.TokenId)).toEqual([forward.card.TokenId]);

  dispatch(takeBackDiscardedPlayer(selectDiscardedPlayersIds(getState())[0]!));
  await answered(store);
  expect([selectDiscardedPlayers(getState()).length, selectCanRevertLineups(getState())]).toEqual([0, false]);

  dispatch(continueWithSuggestedLineup());
  const { cards } = selectLineupBuilderSelectedLineup(getState())!;
  const captains = cards.flatMap((entry) => (entry?.captain ? entry.card.TokenId : []));
  expect(captains).toEqual([selectSuggestedCaptainCardId(getState())]);
  expect(selectLineupCost(getState())).toBe(240 - selectSuggestedLineupRemainingBudget(getState()));
});

test('football without a cap is browsed position by position', async () => {
  const store = await open(VexaloFootball, 'global-all_star-division-5--2');
  expect(cardsOf(store).filter(Boolean)).toHaveLength(5);
  const positions = ['Forward', 'Extra', 'Midfielder', 'Defender', 'Goalkeeper'] as const;
  const others = positions.map((position) => selectNextSuggestionCardIdForPosition(store.getState(), position));
  expect(others.filter(Boolean).length).toBeGreaterThan(0);
  for (const id of others) expect(cardsOf(store)).not.toContain(id);
});

test('football: the manager’s cards stay in a lineup to browse, also one that the answer leaves out', async () => {
  let own = '';
  changeAnswer(POST_SUGGEST_FOOTBALL_LINEUP, ({ cards }) => {
    own = Object.keys(cards)[0]!; // his come first
    delete cards[own];
  });
  expect(cardsOf(await open(VexaloFootball, 'global-all_star-division-5--2'))).toContain(own);
});

test('basketball: a return brings back the lineup, and what the manager wanted of it', async () => {
  const store = await open(VexaloBasketball, 'champion_limited');
  const { dispatch, getState } = store;
  for (const cardId of cardsOf(store)) dispatch(toggleLock(cardId!));
  const [first] = Object.values(selectLatestLineup(getState()));
  const before = cardsOf(store);
  const settings = selectSuggestionSettings(getState());

  // Of quick changes the last one is answered. Pressed twice, he is left out once.
  dispatch(discardLineupSuggestionPlayer(first!.player.PlayerId));
  dispatch(discardLineupSuggestionPlayer(first!.player.PlayerId));
  dispatch(updateSuggestedPlayers(SuggestedPlayers.Picked));
  dispatch(updateSuggestionsSettingsAndRefetch({ gamesImportance: '3' }));
  await answered(store);
  expect(cardsOf(store)).not.toContain(first!.card.TokenId);
  expect(getState().lineupSuggestion.discardedPlayersIds).toEqual([first!.player.PlayerId]);
  expect(api.requests('GET_OPTIMAL_LINEUP_ENDPOINT').at(-1)!.path).toContain('excludedPlayers=');
  expect(selectSuggestionSettings(getState()).suggestedPlayers).toEqual(['questionable', 'picked']);

  dispatch(setSelectedSuggestedLineup(SuggestedLineup.Previous));
  dispatch(revertPreviousLineup());
  expect(cardsOf(store)).toEqual(before);
  expect([selectSuggestionSettings(getState()), selectDiscardedPlayersIds(getState())]).toEqual([settings, []]);
});

test('basketball: a suggestion leaves alone the cards of all other lineups, whichever candidates are shown', async () => {
  const { dispatch, getState } = await open(VexaloBasketball, 'champion_limited');
  const { id, draftUniqueId } = selectLineupBuilderSelectedLineup(getState())!;
  dispatch(resetSelectedLineup());
  dispatch(openLineupSuggestion());
  const others = Object.values(getState().lineups.entities).filter(
    (lineup) => lineup.draftUniqueId === draftUniqueId && lineup.id !== id,
  );
  const taken = others.flatMap(({ cards }) => cards.flatMap((entry) => entry?.card.TokenId ?? []));
  expect(taken.length).toBeGreaterThan(0);
  await until(() => api.requests('GET_OPTIMAL_LINEUP_ENDPOINT').length === 2);
  const { path } = api.requests('GET_OPTIMAL_LINEUP_ENDPOINT').at(-1)!;
  expect(new URLSearchParams(path.split('?')[1]).getAll('pickedCards')).toEqual(taken);
});

test('basketball: a card that is locked while the next lineup is awaited stays in it', async () => {
  const store = await open(VexaloBasketball, 'contender_limited');
  const { dispatch, getState } = store;
  const [first, second] = Object.values(selectLatestLineup(getState()));
  dispatch(discardLineupSuggestionPlayer(first!.player.PlayerId));
  dispatch(toggleLock(second!.card.TokenId));
  await answered(store);
  expect(api.requests('GET_OPTIMAL_LINEUP_ENDPOINT').at(-1)!.path).toContain(`baseCards=${second!.card.TokenId}`);
});

test('basketball: the MVP is that of the lineup on show, also of the one before', async () => {
  const store = await open(VexaloBasketball, 'contender_limited');
  const { dispatch, getState } = store;
  const before = Object.values(selectLatestLineup(getState()));
  const getMvps = () => before.filter((entry) => selectSuggestedCardIsPromoted(getState(), entry!.card.TokenId));
  const [mvp, ...others] = getMvps();
  expect(others).toEqual([]);

  dispatch(discardLineupSuggestionPlayer(mvp!.player.PlayerId));
  await answered(store);
  expect(getMvps()).not.toContain(mvp);
  dispatch(setSelectedSuggestedLineup(SuggestedLineup.Previous));
  expect(getMvps()).toEqual([mvp]);
});

test('baseball fills the positions that the lineup has free', async () => {
  const store = await open(VexaloBaseball, 'slugger_limited');
  store.dispatch(continueWithSuggestedLineup());
  const { cards } = selectLineupBuilderSelectedLineup(store.getState())!;
  expect(new Set(cards.map((entry) => entry?.lineup_position)).size).toBe(7);
});

test('a failure is told until the next try, and an answer for a suggestion that was left is dropped', async () => {
  const store = await open(VexaloBasketball, 'champion_limited');
  const { dispatch, getState } = store;
  const shown = cardsOf(store);
  api.fault('GET_OPTIMAL_LINEUP_ENDPOINT', 'emptyRecord');
  dispatch(discardLineupSuggestionPlayer('nobody'));
  await answered(store);
  expect([selectLineupSuggestionIsError(getState()), cardsOf(store)]).toEqual([true, shown]);

  api.delay('GET_OPTIMAL_LINEUP_ENDPOINT', LONG_LOADING_TIME_MS + 500);
  dispatch(discardLineupSuggestionPlayer('somebody'));
  await until(() => selectLineupSuggestionLongLoadingTime(getState()));
  const left = getState().lineupSuggestion;
  dispatch(leaveLineupSuggestion());
  const anew = getState().lineupSuggestion;
  await new Promise((resolve) => setTimeout(resolve, 800));
  expect(getState().lineupSuggestion).toBe(anew);
  expect(left.isLoading).toBe(true);
  expect(getState().suggestedPlayers.ids).toEqual([]);
});
