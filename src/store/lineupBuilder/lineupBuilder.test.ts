import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { BasketballCandidatesResponse, LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import { createStore } from '@/store/store';
import { changeResponse } from '@/testing/changeResponse';
import { buildGameweek, LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { holdNextResponse } from '@/testing/holdNextResponse';
import {
  createBasketballLineup,
  createFootballLineup,
  GAMEWEEKS_BY_SPORT,
  cardsOf,
  DEFAULT_DRAFT_UNIQUE_ID,
  createLineupBuilderStore,
} from '@/testing/lineupBuilder';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import { flushDebouncedCalls } from '@/utils/debounce';
import { getPlayerForPosition, isFootballLineup, withCaptain } from '@/utils/lineupCards';
import {
  resetLineupBuilderPreferencesEverywhere,
  selectGameweekByOffset,
  setPositionSelected,
  toggleLineupBuilderPreference,
  updateLineupBuilderFilters,
} from './actions';
import { selectLineupBuilderBasketballCards } from './americanCandidates';
import { filterPlayers } from './candidateOperations';
import {
  createDraft,
  deleteDraft,
  duplicateDraft,
  fetchAllLineupsForDraft,
  fetchDraft,
  fetchDrafts,
  fetchFootballLiteDrafts,
  reloadDrafts,
  removeAllLineups,
} from './draftOperations';
import {
  selectAllLineups,
  selectCurrentFootballDraft,
  selectDraftsForSelection,
  selectFootballDraftLineupsCount,
  selectHasLineupBuilderFailed,
  selectNumberOfDraftsForGameWeek,
} from './draftSelectors';
import { selectSortedCards } from './footballCandidates';
import {
  resetSelectedLineup,
  setLineupBuilderFilters,
  setLineupBuilderSelectedLineup,
  updateLineupBuilderPreferences,
} from './lineupBuilderSlice';
import { deleteFootballLineup, deleteLineup, leaveLineup, saveFootballLineup, saveLineup } from './lineupOperations';
import { removeCardFromLineup, setLineupCards } from './lineupsSlice';
import { refreshDrafts } from './openDrafts';
import { emptyLineupCreated } from './operationTypes';
import { getLineupBuilderPreferencesFromAsyncStorage } from './savedPreferences';
import {
  selectAvailableCompetitionsInDraftAsOptions,
  selectCurrentFootballLineup,
  selectLineupBuilderFootballLineupById,
  selectLineupsForDraft,
  selectSelectedAmericanLineup,
  selectPickCaptain,
  selectUnsavedLineup,
} from './selectedLineup';
import { selectFiltersNumber, selectPreferencesNumber } from './selectionCounts';
import {
  selectCanCreateDraft,
  selectLineupBuilderPlayersPreferences,
  selectLineupBuilderPlayersFilters,
  selectLineupBuilderPlayersLoading,
  selectLineupBuilderSelectedGameweekNumber,
  selectArePlayersForOtherPosition,
} from './selectors';

const api = testApi();

test('the position filter for the extra position doesn’t apply to other positions', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  createFootballLineup(store);
  const { Extra, Forward, Goalkeeper } = LineupBuilderPlayerPositions;
  const fetchPositions = async (position: LineupBuilderPlayerPositions) => {
    dispatch(setPositionSelected(position));
    await dispatch(filterPlayers({ competitionId: selectCurrentFootballLineup(getState())!.competitionId }));
    const positions = new Set(selectSortedCards(getState()).map(({ card }) => card.Position));
    return [[...positions], selectFiltersNumber(getState())];
  };
  dispatch(setLineupBuilderFilters({ ...selectLineupBuilderPlayersFilters(getState()), positions: [Forward] }));
  expect(await fetchPositions(Extra)).toEqual([[Forward], 1]);
  expect(await fetchPositions(Goalkeeper)).toEqual([[Goalkeeper], 0]);
});

test.each<[competition: string, isSent: boolean, count: number]>([
  ['Global Cap 240 Limited', true, 2],
  ['Global Cap 240 Rare', true, 1],
  ['Global All Star Rare', false, 0],
])(
  'counts and sends only preferences that can be changed in the competition: %s',
  async (competition, isSent, count) => {
    const store = await createLineupBuilderStore();
    const { competitionId } = createFootballLineup(store, competition).lineup();
    store.dispatch(updateLineupBuilderPreferences({ affordablePlayerOnly: true, highlightSeasonCards: true }));
    await store.dispatch(filterPlayers({ competitionId }));
    expect(api.requests('POST_FILTERS_PLAYERS').at(-1)?.body).toMatchObject({ affordable_player_only: isSent });
    expect(selectPreferencesNumber(store.getState())).toBe(count);
  },
);

test('every candidate is affordable after the other cards are removed from a saved lineup', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  const lineups = selectAllLineups(getState()).filter(isFootballLineup);
  const lineup = lineups.find(({ competitionId }) => competitionId.includes('-cap-'))!;
  dispatch(setLineupBuilderSelectedLineup({ lineup }));
  dispatch(setPositionSelected(LineupBuilderPlayerPositions.Extra));
  const fetchCandidateCount = async (affordablePlayerOnly: boolean) => {
    dispatch(updateLineupBuilderPreferences({ affordablePlayerOnly }));
    await dispatch(filterPlayers(lineup));
    return selectSortedCards(getState()).length;
  };
  expect(await fetchCandidateCount(true)).toBeLessThan(await fetchCandidateCount(false));
  lineup.cards.slice(0, 4).forEach((entry) => dispatch(removeCardFromLineup(lineup.id, entry!.card.TokenId)));
  expect(await fetchCandidateCount(true)).toBe(await fetchCandidateCount(false));
});

test('resets the basketball scarcity filter when the user leaves a lineup', () => {
  const { dispatch, getState } = createStore();
  dispatch(setLineupBuilderFilters({ ...selectLineupBuilderPlayersFilters(getState()), basketballScarcity: 'RARE' }));
  dispatch(resetSelectedLineup());
  expect(selectLineupBuilderPlayersFilters(getState()).basketballScarcity).toBe('all');
});

test('changing a filter just before leaving a lineup doesn’t refetch the candidates of the next lineup', async () => {
  const store = await createLineupBuilderStore();
  createFootballLineup(store);
  store.dispatch(updateLineupBuilderFilters({ showNgPlayers: true }));
  const { competitionId } = createFootballLineup(store, 'Global Cap 240 Unique').lineup();
  await store.dispatch(filterPlayers({ competitionId }));
  flushDebouncedCalls();
  expect(selectLineupBuilderPlayersLoading(store.getState())).toBe(false);
});

test('doesn’t offer a card that is in an unsaved lineup when the user creates another lineup', async () => {
  const store = await createLineupBuilderStore();
  const pickedCardId = await createFootballLineup(store, 'Global Cap 240 Rare').pick();
  const { competitionId } = createFootballLineup(store, 'Global All Star Rare').lineup();
  store.dispatch(setPositionSelected(LineupBuilderPlayerPositions.Goalkeeper));
  await store.dispatch(filterPlayers({ competitionId }));
  const offered = () => selectSortedCards(store.getState()).map(({ card }) => card.TokenId);
  expect(offered()).not.toContain(pickedCardId);
  store.dispatch(updateLineupBuilderPreferences({ showPickedPlayers: true }));
  expect(offered()).toContain(pickedCardId);
});

test('offers the card of a deleted lineup as soon as the server does, even before the response to the deletion arrives', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const lineups = selectAllLineups(getState()).filter(isFootballLineup);
  const lineup = lineups.find(({ competitionFullName }) => competitionFullName === 'Global All Star Rare')!;
  const tokenId = getPlayerForPosition(lineup, LineupBuilderPlayerPositions.Midfielder)!.card.TokenId;
  const response = holdNextResponse();
  const deletion = dispatch(deleteFootballLineup({ lineup }));
  await response.responded;
  const { competitionId } = createFootballLineup(store).lineup();
  dispatch(setPositionSelected(LineupBuilderPlayerPositions.Midfielder));
  await dispatch(filterPlayers({ competitionId }));
  expect(selectSortedCards(getState()).map(({ card }) => card.TokenId)).toContain(tokenId);
  response.arrive();
  await deletion;
});

test('counts a saved lineup as unsaved after all of its cards were removed', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  const lineupId = selectAllLineups(getState())[0]!.id;
  dispatch(setLineupCards({ lineupId, cards: [] }));
  expect(selectUnsavedLineup(getState())?.id).toBe(lineupId);
});

test('starts at the next gameweek and stops at the ends of the calendar', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  const getGameweekNumber = () => selectLineupBuilderSelectedGameweekNumber(getState());
  expect(getGameweekNumber()).toBe(NEXT_GAMEWEEK.GwNumber);
  dispatch(selectGameweekByOffset(1));
  expect(getGameweekNumber()).toBe(NEXT_GAMEWEEK.GwNumber);
  dispatch(selectGameweekByOffset(-1));
  dispatch(selectGameweekByOffset(-1));
  expect(getGameweekNumber()).toBe(LIVE_GAMEWEEK.GwNumber);
});

test('recognizes that the candidates are for another position until they are refetched', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  await createFootballLineup(store).pick();
  expect(selectArePlayersForOtherPosition(getState())).toBe(false);
  dispatch(setPositionSelected(LineupBuilderPlayerPositions.Extra));
  expect(selectArePlayersForOtherPosition(getState())).toBe(true);
  dispatch(resetSelectedLineup());
  expect(selectArePlayersForOtherPosition(getState())).toBe(false);
});

test('saving a new lineup twice creates only one and keeps cards picked in the meantime', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  const { lineup, pick } = createFootballLineup(store);
  const goalkeeper = await pick();
  const saves = [saveFootballLineup, saveFootballLineup].map((save) => dispatch(save({ lineup: lineup() })));
  const defender = await pick();
  await Promise.all(saves);
  expect(cardsOf(lineup())).toEqual([goalkeeper, defender]);
  expect(getState().lineupBuilder.positionSelected).toBe(LineupBuilderPlayerPositions.Midfielder);

  // The defender was picked during the save, so the server's lineup doesn't contain them yet.
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(cardsOf(lineup())).toEqual([goalkeeper, defender]);
  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);

  api.fault('POST_CREATE_LINEUP', '500');
  await dispatch(saveFootballLineup({ lineup: lineup() }));
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(cardsOf(lineup())).toEqual([goalkeeper, defender]);
});

test('doesn’t blame another device for a refused save if the competition already had a lineup', async () => {
  const store = await createLineupBuilderStore();
  const { lineup, pick } = createFootballLineup(store, 'Global All Star Limited');
  await pick();
  api.fault('POST_CREATE_LINEUP', '500');
  const outcome = await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(outcome.payload).toBe('errors.saveFailed');
});

test.each([
  ['Global Cap 240 Rare', undefined],
  ['Champion Europe Limited', 3],
])(
  'when two devices enter a lineup for the same competition or team, tells the second one why it was refused: %s',
  async (competitionName, teamNumber) => {
    const devices = [await createLineupBuilderStore(), await createLineupBuilderStore()];
    const outcomes = [];
    for (const device of devices) {
      const { lineup, pick } = createFootballLineup(device, competitionName, teamNumber);
      await pick();
      outcomes.push(await device.dispatch(saveFootballLineup({ lineup: lineup() })));
    }
    expect(outcomes[0]?.meta.requestStatus).toBe('fulfilled');
    expect(outcomes[1]?.payload).toBe('app.placeTaken');
  },
);

test('keeps a refused lineup separate from another one that was being saved for the same competition', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  // The competition has room for one more lineup.
  const first = createFootballLineup(store, 'Global All Star Limited');
  const goalkeeper = await first.pick();
  const firstSave = dispatch(saveFootballLineup({ lineup: first.lineup() }));
  const second = createFootballLineup(store, 'Global All Star Limited');
  expect(second.lineup().cards).toEqual([]);
  await second.pick();
  const defender = await second.pick();
  await Promise.all([firstSave, dispatch(saveFootballLineup({ lineup: second.lineup() }))]);
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));

  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);
  const savedCardIds = Object.values(getState().lineups.entities).filter(isFootballLineup).map(cardsOf);
  expect(savedCardIds).toContainEqual([goalkeeper]);
  expect(cardsOf(selectUnsavedLineup(getState())!)).toContain(defender);
  dispatch(leaveLineup());
  expect(selectUnsavedLineup(getState())).toBeUndefined();
});

test('moves on to the drafts of the next gameweek at a deadline', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  const laterGameweek = buildGameweek(562, '2026-12-18T12:00:00Z', '2026-12-21T12:00:00Z', { Id: 'football-gw0562' });
  const calendar = [...GAMEWEEKS_BY_SPORT[Sports.VexaloFootball], laterGameweek];
  dispatch(getAllGameweeksForSport.fulfilled(calendar, { arg: Sports.VexaloFootball, requestId: '' }));
  expect(selectCurrentFootballDraft(getState())?.gameweekId).toBe(NEXT_GAMEWEEK.id);
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + 1);
  expect(selectLineupBuilderSelectedGameweekNumber(getState())).toBe(562);
  expect(selectCurrentFootballDraft(getState())).toBeUndefined();
  await dispatch(fetchFootballLiteDrafts());
  expect(selectCurrentFootballDraft(getState())?.gameweekId).toBe(laterGameweek.id);
});

test('discards a new lineup when the user leaves it, unless it is saved or being saved', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  const { id } = lineup();
  dispatch(leaveLineup());
  await waitUntil(() => !selectLineupBuilderFootballLineupById(getState(), id));

  const secondLineup = createFootballLineup(store);
  await secondLineup.pick();
  const count = selectFootballDraftLineupsCount(getState());
  const save = dispatch(saveFootballLineup({ lineup: secondLineup.lineup() }));
  dispatch(leaveLineup());
  await save;
  await waitUntil(() => selectFootballDraftLineupsCount(getState()) === count + 1);
  dispatch(leaveLineup());
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);
});

test('debounces filter changes, refetches immediately after some preference changes, and stores a reset of the preferences', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const isLoading = () => selectLineupBuilderPlayersLoading(getState());
  const waitForCandidates = () => waitUntil(() => !isLoading());
  const { pick } = createFootballLineup(store);
  await pick();
  await waitForCandidates();
  const offered = selectSortedCards(getState()).length;

  dispatch(updateLineupBuilderFilters({ availabilityStatus: 'Injury' }));
  dispatch(toggleLineupBuilderPreference('hideDuplicates'));
  expect(isLoading()).toBe(false);
  await waitUntil(() => selectSortedCards(getState()).length < offered);

  dispatch(toggleLineupBuilderPreference('powerAdjusted'));
  expect(isLoading()).toBe(true);
  await waitForCandidates();
  dispatch(resetLineupBuilderPreferencesEverywhere());
  expect(isLoading()).toBe(true);
  await waitForCandidates();
  // `hideDuplicates` isn't reset, because football has no such setting.
  const expected = { hideDuplicates: true, powerAdjusted: false };
  expect(selectLineupBuilderPlayersPreferences(getState())).toMatchObject(expected);
  expect(await getLineupBuilderPreferencesFromAsyncStorage()).toMatchObject(expected);
});

test('asks for a captain once a lineup has all cards, even if the list of cards also contains `null`', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  const fullLineup = Object.values(getState().lineups.entities)
    .filter(isFootballLineup)
    .find(({ invalid }) => !invalid)!;
  dispatch(setLineupBuilderSelectedLineup({ lineup: fullLineup }));
  const needsCaptainWith = (cards: typeof fullLineup.cards) => {
    dispatch(setLineupCards({ lineupId: fullLineup.id, cards }));
    return selectPickCaptain(getState());
  };
  const withoutCaptain = withCaptain(fullLineup.cards);
  expect([
    needsCaptainWith(fullLineup.cards),
    needsCaptainWith([null, ...withoutCaptain]),
    needsCaptainWith([null, ...withoutCaptain.slice(1)]),
  ]).toEqual([false, true, false]);
});

test('selects a new draft, and another draft after the new one is deleted', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  await dispatch(createDraft({ draftName: 'Plan C' }));
  const newDraft = selectCurrentFootballDraft(getState())!;
  expect(newDraft.draft_name).toBe('Plan C');
  expect(selectDraftsForSelection(getState()).map(({ name }) => name)).toEqual([
    'Default draft',
    'Plan B',
    'Plan C',
    'Add draft',
  ]);
  await dispatch(deleteDraft({ draftUniqueId: newDraft.id }));
  expect(selectCurrentFootballDraft(getState())?.draft_id).toBe('default');
  await dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(selectFootballDraftLineupsCount(getState())).toBe(0);
});

test('knows for each gameweek whether another draft can be created', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  const creation = dispatch(createDraft({ draftName: 'C' }));
  expect(selectCanCreateDraft(getState())).toBe(false); // until this one is created
  await creation;
  expect(selectCanCreateDraft(getState())).toBe(true);
  for (const draftName of ['D', 'E', 'F']) await dispatch(createDraft({ draftName }));
  await waitUntil(() => !selectCanCreateDraft(getState()));
  const deletion = dispatch(deleteDraft({ draftUniqueId: selectCurrentFootballDraft(getState())!.id }));
  dispatch(selectGameweekByOffset(-1));
  expect(selectCanCreateDraft(getState())).toBe(true);
  await deletion;
  dispatch(selectGameweekByOffset(1));
  await waitUntil(() => selectCanCreateDraft(getState()));
});

test('updates whether a basketball draft can be created after another device has added or deleted one', async () => {
  const { dispatch, getState } = await createLineupBuilderStore(Sports.VexaloBasketball);
  const otherDevice = await createLineupBuilderStore(Sports.VexaloBasketball);
  for (const draftName of ['C', 'D', 'E', 'F']) await otherDevice.dispatch(createDraft({ draftName }));
  const outcome = await dispatch(createDraft({ draftName: 'G' }));
  expect(outcome.meta.requestStatus).toBe('rejected');
  await waitUntil(() => !selectCanCreateDraft(getState()));
  const lastDraftId = otherDevice.getState().lineupBuilderDrafts.ids.at(-1)!;
  await otherDevice.dispatch(deleteDraft({ draftUniqueId: lastDraftId }));
  dispatch(refreshDrafts());
  await waitUntil(() => selectCanCreateDraft(getState()));
});

test.each([Sports.VexaloFootball, Sports.VexaloBasketball] as const)(
  'removes all %s drafts after they were deleted on another device',
  async (sport) => {
    const { dispatch, getState } = await createLineupBuilderStore(sport);
    expect(selectNumberOfDraftsForGameWeek(getState())).toBe(2);
    if (sport === Sports.VexaloFootball) changeResponse('lub/drafts/all', (response) => void (response.drafts = null));
    else api.fault('GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS', 'null');
    dispatch(reloadDrafts());
    await waitUntil(() => !selectNumberOfDraftsForGameWeek(getState()));
    expect(selectHasLineupBuilderFailed(getState())).toBe(false);
  },
);

test('keeps the football drafts if a response has no list of drafts', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  const stored = selectNumberOfDraftsForGameWeek(getState());
  api.fault('GET_LINEUP_BUILDER_DRAFTS_ENDPOINT', 'emptyRecord');
  await dispatch(fetchFootballLiteDrafts());
  expect(selectNumberOfDraftsForGameWeek(getState())).toBe(stored);
});

test('accepts a response without leagues for a football draft', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  changeResponse('groupBy=league', (response) => delete response.leagues);
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(selectHasLineupBuilderFailed(getState())).toBe(false);
});

test('keeps the competitions of a football draft if a response lacks them', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  const stored = selectCurrentFootballDraft(getState())?.allCompetitions;
  changeResponse('groupBy=availability', (response) => {
    delete response.availableCompetitions;
    delete response.unavailableCompetitions;
  });
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(selectCurrentFootballDraft(getState())?.allCompetitions).toBe(stored);
});

test('frees the division of a new basketball lineup when the user leaves it, unless it is being saved', async () => {
  const store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const { dispatch, getState } = store;
  const draft = Object.values(getState().lineupBuilderDrafts.entities).find(({ draft_name }) => draft_name)!;
  const offered = () => selectAvailableCompetitionsInDraftAsOptions(getState(), draft.id).length;
  const availableCount = offered();
  await createBasketballLineup(store, draft.id);
  expect(offered()).toBe(availableCount - 1);
  dispatch(leaveLineup());
  expect(offered()).toBe(availableCount);

  const lineup = await createBasketballLineup(store, draft.id);
  const save = dispatch(saveLineup({ lineup }));
  dispatch(leaveLineup());
  await save;
  await dispatch(fetchDrafts());
  expect(selectLineupsForDraft(getState(), draft.id).map(({ id }) => id)).toContain(lineup.id);
});

/** Creates a basketball lineup with a cost cap that ignores the most expensive card. */
const createCappedLineup = async (costs: number[]) => {
  const store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const draft = Object.values(store.getState().lineupBuilderDrafts.entities).find(({ draft_name }) => draft_name)!;
  const competition = selectAvailableCompetitionsInDraftAsOptions(store.getState(), draft.id)
    .map(({ value }) => value!)
    .find(({ rules }) => rules?.cappedLimit === 110)!;
  store.dispatch(emptyLineupCreated({ competition, draftId: draft.draft_id, draftUniqueId: draft.id }));
  const lineup = () => selectSelectedAmericanLineup(store.getState())!;
  const cards = costs.map((cost, i) => ({ card: { TokenId: `${i}` }, player: { PlayerId: 'twin' }, cost }));
  store.dispatch(setLineupCards({ lineupId: lineup().id, cards: cards as LineupBuilderCardRecord[] }));
  return { ...store, lineup };
};

test.each([
  [
    [40, 40, 25],
    [10, 45, 50],
  ],
  [[60, 40, 40, 20], [10]],
])('with cards that cost %j, a cap of 110 and a free MVP allow candidates that cost %j', async (costs, allowed) => {
  const { dispatch, getState } = await createCappedLineup(costs);
  dispatch(toggleLineupBuilderPreference('affordablePlayerOnly'));
  dispatch(setPositionSelected(4));
  const results = [10, 45, 50].map((cost) => ({
    card: { TokenId: `of ${cost}` },
    player: { PlayerId: `${cost}` },
    average: { AverageNoDnp: cost },
    nbGames: 1,
  }));
  const basketballPlayers = { results } as unknown as BasketballCandidatesResponse;
  const argument = { competitionId: '' };
  dispatch(filterPlayers.pending('', argument));
  dispatch(filterPlayers.fulfilled({ basketballPlayers }, '', argument));
  const shownCosts = selectLineupBuilderBasketballCards(getState()).map(({ average }) => Number(average.AverageNoDnp));
  expect(shownCosts.sort((a, b) => a - b)).toEqual(allowed);
});

test('removes only one of two cards of the same player', async () => {
  const { dispatch, lineup } = await createCappedLineup([20, 30]);
  dispatch(removeCardFromLineup(lineup().id, '0'));
  expect(cardsOf(lineup())).toEqual([undefined, '1']);
});

test('saving a card in a basketball lineup removes it from its previous lineup, which becomes incomplete', async () => {
  const { dispatch, getState } = await createLineupBuilderStore(Sports.VexaloBasketball);
  const [draft] = Object.values(getState().lineupBuilderDrafts.entities);
  const [first, second] = selectLineupsForDraft(getState(), draft!.id);
  const [movedCardId, ...otherCardIds] = cardsOf(first!);
  const stored = () => selectLineupsForDraft(getState(), draft!.id).flatMap(cardsOf);
  await dispatch(saveLineup({ lineup: { ...second!, cards: [first!.cards[0]!, ...second!.cards.slice(1)] } }));
  expect(stored().filter((id) => id === movedCardId)).toHaveLength(1);
  expect(selectLineupsForDraft(getState(), draft!.id)[0]?.is_complete).toBe(false);
  await dispatch(fetchDraft({ draftUniqueId: draft!.id }));
  expect(stored().filter((id) => id === movedCardId)).toHaveLength(1);
  expect(stored()).toEqual(expect.arrayContaining(otherCardIds));
});

test.each([
  ['with all missing cards is no longer marked as incomplete', 'INCOMPLETE', 5, undefined],
  ['with some of its missing cards stays marked as incomplete', 'INCOMPLETE', 4, 'INCOMPLETE'],
  ['with all cards keeps its other errors until the server checks it again', 'CAPTAIN_LIMITS', 5, 'CAPTAIN_LIMITS'],
])('a lineup that is saved %s', async (_, invalidReason, count, expected) => {
  const { dispatch, getState } = await createLineupBuilderStore();
  const lineups = () => Object.values(getState().lineups.entities).filter(isFootballLineup);
  const lineup = lineups().find(({ lineupInvalidReasons: [reason] = [] }) => reason === invalidReason)!;
  const { cards } = lineups().find(({ invalid }) => !invalid)!;
  await dispatch(saveFootballLineup({ lineup: { ...lineup, cards: cards.slice(0, count) } }));
  expect(lineups().find(({ id }) => id === lineup.id)?.lineupInvalidReasons?.[0]).toBe(expected);
});

test.each([Sports.VexaloBasketball, Sports.VexaloBaseball] as const)(
  'updates whether a %s lineup is complete without waiting for the server’s check',
  async (sport) => {
    const { dispatch, getState } = await createLineupBuilderStore(sport);
    const [draft] = Object.values(getState().lineupBuilderDrafts.entities);
    const first = () => selectLineupsForDraft(getState(), draft!.id)[0]!;
    const { cards } = first();
    await dispatch(saveLineup({ lineup: { ...first(), cards: [null, ...cards.slice(1)] } }));
    expect(first().is_complete).toBe(false);
    await dispatch(saveLineup({ lineup: { ...first(), cards } }));
    expect(first().is_complete).toBe(true);
  },
);

test('removes a deleted basketball lineup immediately, and restores it in its place if the server refuses', async () => {
  const { dispatch, getState } = await createLineupBuilderStore(Sports.VexaloBasketball);
  const [draft] = Object.values(getState().lineupBuilderDrafts.entities);
  const getLineupIds = () => selectLineupsForDraft(getState(), draft!.id).map(({ id }) => id);
  const idsBefore = getLineupIds();
  const lineup = selectLineupsForDraft(getState(), draft!.id)[1]!;
  const offered = () => selectAvailableCompetitionsInDraftAsOptions(getState(), draft!.id).length;
  const availableCount = offered();

  api.fault('POST_CREATE_BASKETBALL_LINEUP', '500');
  const refusal = dispatch(deleteLineup({ lineup }));
  expect(getLineupIds()).toEqual(idsBefore.filter((id) => id !== lineup.id));
  await refusal;
  expect(getLineupIds()).toEqual(idsBefore);

  await dispatch(deleteLineup({ lineup }));
  expect([getLineupIds().length, offered()]).toEqual([idsBefore.length - 1, availableCount + 1]);
  await dispatch(duplicateDraft({ draft: getState().lineupBuilderDrafts.entities[draft!.id]! }));
  const draftCopy = Object.values(getState().lineupBuilderDrafts.entities).at(-1)!;
  expect(selectLineupsForDraft(getState(), draftCopy.id)).toHaveLength(idsBefore.length - 1);
});
