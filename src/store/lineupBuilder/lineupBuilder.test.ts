import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { BasketballCandidatesAnswer, LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import { createStore } from '@/store/store';
import { changeAnswer } from '@/testing/changeAnswer';
import { buildGameweek, LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { holdNextAnswer } from '@/testing/holdNextAnswer';
import {
  beginBasketballLineup,
  beginFootballLineup,
  CALENDARS,
  cardsOf,
  DEFAULT_DRAFT,
  openLineupBuilder,
} from '@/testing/lineupBuilder';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import { runDebounced } from '@/utils/debounced';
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
  selectLineupBuilderHasFailed,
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
import { emptyPosition, setLineupCards } from './lineupsSlice';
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
  selectPlayersAreForAnotherPosition,
} from './selectors';

const api = testApi();

test('where the extra player may come from narrows no other position', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  beginFootballLineup(store);
  const { Extra, Forward, Goalkeeper } = LineupBuilderPlayerPositions;
  const positionsFor = async (position: LineupBuilderPlayerPositions) => {
    dispatch(setPositionSelected(position));
    await dispatch(filterPlayers({ competitionId: selectCurrentFootballLineup(getState())!.competitionId }));
    const positions = new Set(selectSortedCards(getState()).map(({ card }) => card.Position));
    return [[...positions], selectFiltersNumber(getState())];
  };
  dispatch(setLineupBuilderFilters({ ...selectLineupBuilderPlayersFilters(getState()), positions: [Forward] }));
  expect(await positionsFor(Extra)).toEqual([[Forward], 1]);
  expect(await positionsFor(Goalkeeper)).toEqual([[Goalkeeper], 0]);
});

test.each<[competition: string, isSent: boolean, count: number]>([
  ['Global Cap 240 Limited', true, 2],
  ['Global Cap 240 Rare', true, 1],
  ['Global All Star Rare', false, 0],
])('preferences count, and are sent, where they can be switched: %s', async (competition, isSent, count) => {
  const store = await openLineupBuilder();
  const { competitionId } = beginFootballLineup(store, competition).lineup();
  store.dispatch(updateLineupBuilderPreferences({ affordablePlayerOnly: true, highlightSeasonCards: true }));
  await store.dispatch(filterPlayers({ competitionId }));
  expect(api.requests('POST_FILTERS_PLAYERS').at(-1)?.body).toMatchObject({ affordable_player_only: isSent });
  expect(selectPreferencesNumber(store.getState())).toBe(count);
});

test('all are affordable once the other cards are taken out of a saved lineup', async () => {
  const { dispatch, getState } = await openLineupBuilder();
  const lineups = selectAllLineups(getState()).filter(isFootballLineup);
  const lineup = lineups.find(({ competitionId }) => competitionId.includes('-cap-'))!;
  dispatch(setLineupBuilderSelectedLineup({ lineup }));
  dispatch(setPositionSelected(LineupBuilderPlayerPositions.Extra));
  const countOffered = async (affordablePlayerOnly: boolean) => {
    dispatch(updateLineupBuilderPreferences({ affordablePlayerOnly }));
    await dispatch(filterPlayers(lineup));
    return selectSortedCards(getState()).length;
  };
  expect(await countOffered(true)).toBeLessThan(await countOffered(false));
  lineup.cards.slice(0, 4).forEach((entry) => dispatch(emptyPosition(lineup.id, entry!.card.TokenId)));
  expect(await countOffered(true)).toBe(await countOffered(false));
});

test('a scarcity that was chosen for one division narrows no other', () => {
  const { dispatch, getState } = createStore();
  dispatch(setLineupBuilderFilters({ ...selectLineupBuilderPlayersFilters(getState()), basketballScarcity: 'RARE' }));
  dispatch(resetSelectedLineup());
  expect(selectLineupBuilderPlayersFilters(getState()).basketballScarcity).toBe('all');
});

test('a filter that is changed on the way out asks nothing for the lineup that is opened next', async () => {
  const store = await openLineupBuilder();
  beginFootballLineup(store);
  store.dispatch(updateLineupBuilderFilters({ showNgPlayers: true }));
  const { competitionId } = beginFootballLineup(store, 'Global Cap 240 Unique').lineup();
  await store.dispatch(filterPlayers({ competitionId }));
  runDebounced();
  expect(selectLineupBuilderPlayersLoading(store.getState())).toBe(false);
});

test('a card of a lineup that is not saved yet is not offered to the next one', async () => {
  const store = await openLineupBuilder();
  const picked = await beginFootballLineup(store, 'Global Cap 240 Rare').pick();
  const { competitionId } = beginFootballLineup(store, 'Global All Star Rare').lineup();
  store.dispatch(setPositionSelected(LineupBuilderPlayerPositions.Goalkeeper));
  await store.dispatch(filterPlayers({ competitionId }));
  const offered = () => selectSortedCards(store.getState()).map(({ card }) => card.TokenId);
  expect(offered()).not.toContain(picked);
  store.dispatch(updateLineupBuilderPreferences({ showPickedPlayers: true }));
  expect(offered()).toContain(picked);
});

test('a card is free as soon as the server says so, also while the answer to its lineup’s deletion is on its way', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const lineups = selectAllLineups(getState()).filter(isFootballLineup);
  const lineup = lineups.find(({ competitionFullName }) => competitionFullName === 'Global All Star Rare')!;
  const tokenId = getPlayerForPosition(lineup, LineupBuilderPlayerPositions.Midfielder)!.card.TokenId;
  const answer = holdNextAnswer();
  const deletion = dispatch(deleteFootballLineup({ lineup }));
  await answer.given;
  const { competitionId } = beginFootballLineup(store).lineup();
  dispatch(setPositionSelected(LineupBuilderPlayerPositions.Midfielder));
  await dispatch(filterPlayers({ competitionId }));
  expect(selectSortedCards(getState()).map(({ card }) => card.TokenId)).toContain(tokenId);
  answer.arrive();
  await deletion;
});

test('a saved lineup that was emptied opens again at the drafts, as one with other cards does', async () => {
  const { dispatch, getState } = await openLineupBuilder();
  const lineupId = selectAllLineups(getState())[0]!.id;
  dispatch(setLineupCards({ lineupId, cards: [] }));
  expect(selectUnsavedLineup(getState())?.id).toBe(lineupId);
});

test('the next gameweek is open at first; the arrows stop where the calendar does', async () => {
  const { dispatch, getState } = await openLineupBuilder();
  const number = () => selectLineupBuilderSelectedGameweekNumber(getState());
  expect(number()).toBe(NEXT_GAMEWEEK.GwNumber);
  dispatch(selectGameweekByOffset(1));
  expect(number()).toBe(NEXT_GAMEWEEK.GwNumber);
  dispatch(selectGameweekByOffset(-1));
  dispatch(selectGameweekByOffset(-1));
  expect(number()).toBe(LIVE_GAMEWEEK.GwNumber);
});

test('cards are known to be for another position once one is chosen without asking for its cards', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  await beginFootballLineup(store).pick();
  expect(selectPlayersAreForAnotherPosition(getState())).toBe(false);
  dispatch(setPositionSelected(LineupBuilderPlayerPositions.Extra));
  expect(selectPlayersAreForAnotherPosition(getState())).toBe(true);
  dispatch(resetSelectedLineup());
  expect(selectPlayersAreForAnotherPosition(getState())).toBe(false);
});

test('two saves of a new lineup make one lineup, and what is picked meanwhile stays', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  const { lineup, pick } = beginFootballLineup(store);
  const goalkeeper = await pick();
  const saves = [saveFootballLineup, saveFootballLineup].map((save) => dispatch(save({ lineup: lineup() })));
  const defender = await pick();
  await Promise.all(saves);
  expect(cardsOf(lineup())).toEqual([goalkeeper, defender]);
  expect(getState().lineupBuilder.positionSelected).toBe(LineupBuilderPlayerPositions.Midfielder);

  // An answer that was on its way knows nothing of the defender.
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  expect(cardsOf(lineup())).toEqual([goalkeeper, defender]);
  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);

  api.fault('POST_CREATE_LINEUP', '500');
  await dispatch(saveFootballLineup({ lineup: lineup() }));
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  expect(cardsOf(lineup())).toEqual([goalkeeper, defender]);
});

test('a lineup that is refused beside another one of its competition blames no other device', async () => {
  const store = await openLineupBuilder();
  const { lineup, pick } = beginFootballLineup(store, 'Global All Star Limited');
  await pick();
  api.fault('POST_CREATE_LINEUP', '500');
  const end = await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(end.payload).toBe('errors.saveFailed');
});

test.each([
  ['Global Cap 240 Rare', undefined],
  ['Champion Europe Limited', 3],
])('of two phones that save a lineup in the same place, the second learns why it may not: %s', async (name, team) => {
  const phones = [await openLineupBuilder(), await openLineupBuilder()];
  const ends = [];
  for (const phone of phones) {
    const { lineup, pick } = beginFootballLineup(phone, name, team);
    await pick();
    ends.push(await phone.dispatch(saveFootballLineup({ lineup: lineup() })));
  }
  expect(ends[0]?.meta.requestStatus).toBe('fulfilled');
  expect(ends[1]?.payload).toBe('app.placeTaken');
});

test('a lineup is begun while another one for the same competition is being saved: what is refused stands apart', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  // There is room for one more.
  const first = beginFootballLineup(store, 'Global All Star Limited');
  const goalkeeper = await first.pick();
  const firstSave = dispatch(saveFootballLineup({ lineup: first.lineup() }));
  const second = beginFootballLineup(store, 'Global All Star Limited');
  expect(second.lineup().cards).toEqual([]);
  await second.pick();
  const defender = await second.pick();
  await Promise.all([firstSave, dispatch(saveFootballLineup({ lineup: second.lineup() }))]);
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));

  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);
  const saved = Object.values(getState().lineups.entities).filter(isFootballLineup).map(cardsOf);
  expect(saved).toContainEqual([goalkeeper]);
  expect(cardsOf(selectUnsavedLineup(getState())!)).toContain(defender);
  dispatch(leaveLineup());
  expect(selectUnsavedLineup(getState())).toBeUndefined();
});

test('at a deadline the drafts of the next gameweek take the place of those before', async () => {
  const { dispatch, getState } = await openLineupBuilder();
  const later = buildGameweek(562, '2026-12-18T12:00:00Z', '2026-12-21T12:00:00Z', { Id: 'football-gw0562' });
  const calendar = [...CALENDARS[Sports.VexaloFootball], later];
  dispatch(getAllGameweeksForSport.fulfilled(calendar, { arg: Sports.VexaloFootball, requestId: '' }));
  expect(selectCurrentFootballDraft(getState())?.gameweekId).toBe(NEXT_GAMEWEEK.id);
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + 1);
  expect(selectLineupBuilderSelectedGameweekNumber(getState())).toBe(562);
  expect(selectCurrentFootballDraft(getState())).toBeUndefined();
  await dispatch(fetchFootballLiteDrafts());
  expect(selectCurrentFootballDraft(getState())?.gameweekId).toBe(later.id);
});

test('back from a new lineup, it is gone, unless it was saved or is being saved', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  const { id } = lineup();
  dispatch(leaveLineup());
  await until(() => !selectLineupBuilderFootballLineupById(getState(), id));

  const again = beginFootballLineup(store);
  await again.pick();
  const count = selectFootballDraftLineupsCount(getState());
  const save = dispatch(saveFootballLineup({ lineup: again.lineup() }));
  dispatch(leaveLineup());
  await save;
  await until(() => selectFootballDraftLineupsCount(getState()) === count + 1);
  dispatch(leaveLineup());
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);
});

test('a filter waits for the next one, a preference asks at once; a reset outlasts the app', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const isAsking = () => selectLineupBuilderPlayersLoading(getState());
  const answered = () => until(() => !isAsking());
  const { pick } = beginFootballLineup(store);
  await pick();
  await answered();
  const offered = selectSortedCards(getState()).length;

  dispatch(updateLineupBuilderFilters({ availabilityStatus: 'Injury' }));
  dispatch(toggleLineupBuilderPreference('hideDuplicates'));
  expect(isAsking()).toBe(false);
  await until(() => selectSortedCards(getState()).length < offered);

  dispatch(toggleLineupBuilderPreference('powerAdjusted'));
  expect(isAsking()).toBe(true);
  await answered();
  dispatch(resetLineupBuilderPreferencesEverywhere());
  expect(isAsking()).toBe(true);
  await answered();
  // Football has no switch for duplicates.
  const left = { hideDuplicates: true, powerAdjusted: false };
  expect(selectLineupBuilderPlayersPreferences(getState())).toMatchObject(left);
  expect(await getLineupBuilderPreferencesFromAsyncStorage()).toMatchObject(left);
});

test('a full lineup asks for its captain, whatever empty entries it holds', async () => {
  const { dispatch, getState } = await openLineupBuilder();
  const full = Object.values(getState().lineups.entities)
    .filter(isFootballLineup)
    .find(({ invalid }) => !invalid)!;
  dispatch(setLineupBuilderSelectedLineup({ lineup: full }));
  const asks = (cards: typeof full.cards) => {
    dispatch(setLineupCards({ lineupId: full.id, cards }));
    return selectPickCaptain(getState());
  };
  const withoutCaptain = withCaptain(full.cards);
  expect([asks(full.cards), asks([null, ...withoutCaptain]), asks([null, ...withoutCaptain.slice(1)])]).toEqual([
    false,
    true,
    false,
  ]);
});

test('a draft that is made is the selected one; deleted, it gives way to another', async () => {
  const { dispatch, getState } = await openLineupBuilder();
  await dispatch(createDraft({ draftName: 'Plan C' }));
  const made = selectCurrentFootballDraft(getState())!;
  expect(made.draft_name).toBe('Plan C');
  expect(selectDraftsForSelection(getState()).map(({ name }) => name)).toEqual([
    'Default draft',
    'Plan B',
    'Plan C',
    'Add draft',
  ]);
  await dispatch(deleteDraft({ draftUniqueId: made.id }));
  expect(selectCurrentFootballDraft(getState())?.draft_id).toBe('default');
  await dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT }));
  expect(selectFootballDraftLineupsCount(getState())).toBe(0);
});

test('a gameweek that takes no more drafts keeps none from another one', async () => {
  const { dispatch, getState } = await openLineupBuilder();
  for (const draftName of ['C', 'D', 'E', 'F']) await dispatch(createDraft({ draftName }));
  await until(() => !selectCanCreateDraft(getState()));
  const deletion = dispatch(deleteDraft({ draftUniqueId: selectCurrentFootballDraft(getState())!.id }));
  dispatch(selectGameweekByOffset(-1));
  expect(selectCanCreateDraft(getState())).toBe(true);
  await deletion;
  dispatch(selectGameweekByOffset(1));
  await until(() => selectCanCreateDraft(getState()));
});

test('another phone can make the last basketball draft that there is room for, and delete it', async () => {
  const { dispatch, getState } = await openLineupBuilder(Sports.VexaloBasketball);
  const other = await openLineupBuilder(Sports.VexaloBasketball);
  for (const draftName of ['C', 'D', 'E', 'F']) await other.dispatch(createDraft({ draftName }));
  const refused = await dispatch(createDraft({ draftName: 'G' }));
  expect(refused.meta.requestStatus).toBe('rejected');
  await until(() => !selectCanCreateDraft(getState()));
  const last = other.getState().lineupBuilderDrafts.ids.at(-1)!;
  await other.dispatch(deleteDraft({ draftUniqueId: last }));
  dispatch(refreshDrafts());
  await until(() => selectCanCreateDraft(getState()));
});

test.each([Sports.VexaloFootball, Sports.VexaloBasketball] as const)(
  'the last draft of %s that another phone has deleted goes',
  async (sport) => {
    const { dispatch, getState } = await openLineupBuilder(sport);
    expect(selectNumberOfDraftsForGameWeek(getState())).toBe(2);
    if (sport === Sports.VexaloFootball) changeAnswer('lub/drafts/all', (answer) => void (answer.drafts = null));
    else api.fault('GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS', 'null');
    dispatch(reloadDrafts());
    await until(() => !selectNumberOfDraftsForGameWeek(getState()));
    expect(selectLineupBuilderHasFailed(getState())).toBe(false);
  },
);

test('football drafts stay that an answer says nothing of', async () => {
  const { dispatch, getState } = await openLineupBuilder();
  const held = selectNumberOfDraftsForGameWeek(getState());
  api.fault('GET_LINEUP_BUILDER_DRAFTS_ENDPOINT', 'emptyRecord');
  await dispatch(fetchFootballLiteDrafts());
  expect(selectNumberOfDraftsForGameWeek(getState())).toBe(held);
});

test('a football draft of which no league is told has no lineups', async () => {
  const { dispatch, getState } = await openLineupBuilder();
  changeAnswer('groupBy=league', (answer) => delete answer.leagues);
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  expect(selectLineupBuilderHasFailed(getState())).toBe(false);
});

test('the competitions of a football draft stay that an answer says nothing of', async () => {
  const { dispatch, getState } = await openLineupBuilder();
  const held = selectCurrentFootballDraft(getState())?.allCompetitions;
  changeAnswer('groupBy=availability', (answer) => {
    delete answer.availableCompetitions;
    delete answer.unavailableCompetitions;
  });
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  expect(selectCurrentFootballDraft(getState())?.allCompetitions).toBe(held);
});

test('back from a new basketball lineup its division is free again, unless the lineup is being saved', async () => {
  const store = await openLineupBuilder(Sports.VexaloBasketball);
  const { dispatch, getState } = store;
  const draft = Object.values(getState().lineupBuilderDrafts.entities).find(({ draft_name }) => draft_name)!;
  const offered = () => selectAvailableCompetitionsInDraftAsOptions(getState(), draft.id).length;
  const free = offered();
  await beginBasketballLineup(store, draft.id);
  expect(offered()).toBe(free - 1);
  dispatch(leaveLineup());
  expect(offered()).toBe(free);

  const lineup = await beginBasketballLineup(store, draft.id);
  const save = dispatch(saveLineup({ lineup }));
  dispatch(leaveLineup());
  await save;
  await dispatch(fetchDrafts());
  expect(selectLineupsForDraft(getState(), draft.id).map(({ id }) => id)).toContain(lineup.id);
});

/** Begins a basketball lineup whose cap leaves the card that costs most out of account. */
const beginCapped = async (costs: number[]) => {
  const store = await openLineupBuilder(Sports.VexaloBasketball);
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
])('with cards of %j a cap of 110 and a free MVP allow %j', async (costs, allowed) => {
  const { dispatch, getState } = await beginCapped(costs);
  dispatch(toggleLineupBuilderPreference('affordablePlayerOnly'));
  dispatch(setPositionSelected(4));
  const results = [10, 45, 50].map((cost) => ({
    card: { TokenId: `of ${cost}` },
    player: { PlayerId: `${cost}` },
    average: { AverageNoDnp: cost },
    nbGames: 1,
  }));
  const basketballPlayers = { results } as unknown as BasketballCandidatesAnswer;
  const question = { competitionId: '' };
  dispatch(filterPlayers.pending('', question));
  dispatch(filterPlayers.fulfilled({ basketballPlayers }, '', question));
  const shown = selectLineupBuilderBasketballCards(getState()).map(({ average }) => Number(average.AverageNoDnp));
  expect(shown.sort((a, b) => a - b)).toEqual(allowed);
});

test('of two cards of one player only the one that is taken out goes', async () => {
  const { dispatch, lineup } = await beginCapped([20, 30]);
  dispatch(emptyPosition(lineup().id, '0'));
  expect(cardsOf(lineup())).toEqual([undefined, '1']);
});

test('a card that is saved in a basketball lineup leaves the other one that held it, and that one lacks it', async () => {
  const { dispatch, getState } = await openLineupBuilder(Sports.VexaloBasketball);
  const [draft] = Object.values(getState().lineupBuilderDrafts.entities);
  const [first, second] = selectLineupsForDraft(getState(), draft!.id);
  const [taken, ...others] = cardsOf(first!);
  const held = () => selectLineupsForDraft(getState(), draft!.id).flatMap(cardsOf);
  await dispatch(saveLineup({ lineup: { ...second!, cards: [first!.cards[0]!, ...second!.cards.slice(1)] } }));
  expect(held().filter((id) => id === taken)).toHaveLength(1);
  expect(selectLineupsForDraft(getState(), draft!.id)[0]?.is_complete).toBe(false);
  await dispatch(fetchDraft({ draftUniqueId: draft!.id }));
  expect(held().filter((id) => id === taken)).toHaveLength(1);
  expect(held()).toEqual(expect.arrayContaining(others));
});

test.each([
  ['with its missing cards is no longer told to lack them', 'INCOMPLETE', 5, undefined],
  ['with some of its missing cards still lacks the others', 'INCOMPLETE', 4, 'INCOMPLETE'],
  ['whole keeps its other faults until the server has looked again', 'CAPTAIN_LIMITS', 5, 'CAPTAIN_LIMITS'],
])('a lineup that is saved %s', async (_, fault, count, left) => {
  const { dispatch, getState } = await openLineupBuilder();
  const lineups = () => Object.values(getState().lineups.entities).filter(isFootballLineup);
  const lineup = lineups().find(({ lineupInvalidReasons: [reason] = [] }) => reason === fault)!;
  const { cards } = lineups().find(({ invalid }) => !invalid)!;
  await dispatch(saveFootballLineup({ lineup: { ...lineup, cards: cards.slice(0, count) } }));
  expect(lineups().find(({ id }) => id === lineup.id)?.lineupInvalidReasons?.[0]).toBe(left);
});

test.each([Sports.VexaloBasketball, Sports.VexaloBaseball] as const)(
  'whether a lineup of %s is whole is plain before the server has looked at a change',
  async (sport) => {
    const { dispatch, getState } = await openLineupBuilder(sport);
    const [draft] = Object.values(getState().lineupBuilderDrafts.entities);
    const first = () => selectLineupsForDraft(getState(), draft!.id)[0]!;
    const { cards } = first();
    await dispatch(saveLineup({ lineup: { ...first(), cards: [null, ...cards.slice(1)] } }));
    expect(first().is_complete).toBe(false);
    await dispatch(saveLineup({ lineup: { ...first(), cards } }));
    expect(first().is_complete).toBe(true);
  },
);

test('a basketball lineup leaves its draft at once, and is back in its place when the server refuses', async () => {
  const { dispatch, getState } = await openLineupBuilder(Sports.VexaloBasketball);
  const [draft] = Object.values(getState().lineupBuilderDrafts.entities);
  const ids = () => selectLineupsForDraft(getState(), draft!.id).map(({ id }) => id);
  const before = ids();
  const lineup = selectLineupsForDraft(getState(), draft!.id)[1]!;
  const offered = () => selectAvailableCompetitionsInDraftAsOptions(getState(), draft!.id).length;
  const free = offered();

  api.fault('POST_CREATE_BASKETBALL_LINEUP', '500');
  const refusal = dispatch(deleteLineup({ lineup }));
  expect(ids()).toEqual(before.filter((id) => id !== lineup.id));
  await refusal;
  expect(ids()).toEqual(before);

  await dispatch(deleteLineup({ lineup }));
  expect([ids().length, offered()]).toEqual([before.length - 1, free + 1]);
  await dispatch(duplicateDraft({ draft: getState().lineupBuilderDrafts.entities[draft!.id]! }));
  const copy = Object.values(getState().lineupBuilderDrafts.entities).at(-1)!;
  expect(selectLineupsForDraft(getState(), copy.id)).toHaveLength(before.length - 1);
});
