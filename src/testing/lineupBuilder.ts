import { Sports } from '@/constants/sports';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import {
  addFootballPlayerToSelectedLineup,
  changeLineupBuilderSport,
  pickCandidate,
} from '@/store/lineupBuilder/actions';
import { selectLineupBuilderBasketballCards } from '@/store/lineupBuilder/americanCandidates';
import { filterPlayers } from '@/store/lineupBuilder/candidateOperations';
import { fetchAllLineupsForDraft, fetchDrafts, fetchFootballLiteDrafts } from '@/store/lineupBuilder/draftOperations';
import { selectCurrentFootballDraft } from '@/store/lineupBuilder/draftSelectors';
import { selectSortedCards } from '@/store/lineupBuilder/footballCandidates';
import { emptyLineupCreated, newEmptyLineupCreated } from '@/store/lineupBuilder/operationTypes';
import {
  selectAvailableCompetitionsInDraftAsOptions,
  selectCurrentFootballLineup,
  selectSelectedAmericanLineup,
} from '@/store/lineupBuilder/selectedLineup';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { getDraftUniqueId } from '@/utils/lineupBuilderIds';
import { buildGameweek, LIVE_GAMEWEEK, NEXT_GAMEWEEK } from './gameweeks';

const { VexaloBasketball: basketball, VexaloBaseball: baseball } = Sports;
export const GAMEWEEKS_BY_SPORT = {
  [Sports.VexaloFootball]: [LIVE_GAMEWEEK, NEXT_GAMEWEEK],
  [basketball]: [
    buildGameweek(120, '2026-12-07T12:00:00Z', '2026-12-14T12:00:00Z', { sport: basketball }),
    buildGameweek(121, '2026-12-14T12:00:00Z', '2026-12-21T12:00:00Z', { sport: basketball }),
  ],
  [baseball]: [
    buildGameweek(240, '2026-12-11T12:00:00Z', '2026-12-14T12:00:00Z', { sport: baseball }),
    buildGameweek(241, '2026-12-14T12:00:00Z', '2026-12-18T12:00:00Z', { sport: baseball }),
  ],
};
/** Id of the default football draft for the next gameweek. */
export const DEFAULT_DRAFT_UNIQUE_ID = getDraftUniqueId('default', NEXT_GAMEWEEK.id, Sports.VexaloFootball);

/** Creates a store with Marie as the user, and loads her drafts for the next gameweek. */
export const createLineupBuilderStore = async (sport: keyof typeof GAMEWEEKS_BY_SPORT = Sports.VexaloFootball) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin', vexaloId: 'manager-0007' }));
  store.dispatch(getAllGameweeksForSport.fulfilled(GAMEWEEKS_BY_SPORT[sport], { arg: sport, requestId: '' }));
  if (sport !== Sports.VexaloFootball) {
    await store.dispatch(changeLineupBuilderSport(sport));
    await store.dispatch(fetchDrafts());
    return store;
  }
  await store.dispatch(fetchFootballLiteDrafts());
  await store.dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID, forceAll: true }));
  return store;
};
type Store = Awaited<ReturnType<typeof createLineupBuilderStore>>;

/**
 * Creates a football lineup for a competition, or for one of the user's teams in it. Returns two functions: `lineup`
 * returns the current lineup, and `pick` adds the best available card to it.
 */
export const createFootballLineup = (
  { dispatch, getState }: Store,
  competitionName = 'Global Cap 240 Rare',
  lineupTeamNumber?: number,
) => {
  const draft = selectCurrentFootballDraft(getState())!;
  const competition = draft.availableCompetitions!.find(({ fullName }) => fullName === competitionName)!;
  const { draft_id: draftId, id: draftUniqueId } = draft;
  const teams = competition.multiEntryTeams?.remaining ?? [];
  const { competitionId } = teams.find((team) => team.lineupTeamNumber === lineupTeamNumber) ?? {
    competitionId: competition.id,
  };
  const gameweekLongId = NEXT_GAMEWEEK.Id;
  dispatch(
    newEmptyLineupCreated({
      competition,
      competitionId,
      draftId,
      draftUniqueId,
      gameweekLongId,
      lineupTeamNumber,
    }),
  );
  const lineup = () => selectCurrentFootballLineup(getState())!;
  const pick = async () => {
    await dispatch(filterPlayers({ competitionId: competition.id }));
    const [bestCandidate] = selectSortedCards(getState());
    dispatch(addFootballPlayerToSelectedLineup(bestCandidate!, getState().lineupBuilder.positionSelected));
    return bestCandidate!.card.TokenId;
  };
  return { lineup, pick };
};

/** Creates a basketball lineup for the first available division of a draft, and adds a card to it. */
export const createBasketballLineup = async ({ dispatch, getState }: Store, draftUniqueId: string) => {
  const competition = selectAvailableCompetitionsInDraftAsOptions(getState(), draftUniqueId)[0]!.value!;
  const draftId = getState().lineupBuilderDrafts.entities[draftUniqueId]!.draft_id;
  dispatch(emptyLineupCreated({ competition, draftId, draftUniqueId }));
  await dispatch(filterPlayers({ competitionId: competition.division_id }));
  dispatch(pickCandidate(selectLineupBuilderBasketballCards(getState())[0]!));
  return selectSelectedAmericanLineup(getState())!;
};

export const cardsOf = (lineup: { cards: ({ card: { TokenId: string } } | null)[] }) =>
  lineup.cards.map((entry) => entry?.card.TokenId);
