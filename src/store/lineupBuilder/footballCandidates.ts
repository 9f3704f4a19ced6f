import { createSelector } from '@reduxjs/toolkit';
import { LineupBuilderSecondaryTabs, LineupBuilderSortOrders } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import type {
  FormByPlayer,
  FootballLineupBuilderLineupRecord,
  GameFullOddsRecord,
  LineupBuilderCompetitionRecord,
  LineupBuilderPreferencesRecord,
  FootballCandidateRecord,
  PlayerFormRecord,
} from '@/records/lineupBuilder';
import type { RootState } from '@/store/store';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { calculateLineupCost } from '@/utils/lineupCosts';
import { getPlayerVx5Odd } from '@/utils/odds';
import { getPlayerLastName } from '@/utils/playerNames';
import { sortBy } from '@/utils/sorting';
import { getPlayerVx5Score } from '@/utils/vx5Scores';
import { filterByName, getLineupsByCardId } from './candidateLists';
import { selectVx5ScoresDetailed } from './candidateScores';
import {
  selectCurrentFootballLineup,
  selectFootballLineupsForCurrentDraft,
  selectFootballSelectedCompetition,
} from './selectedLineup';
import {
  selectLineupBuilderPlayersPreferences,
  selectLineupBuilderFootballPositionSelected,
  selectLineupBuilderPlayersDisplayed,
  selectHasPlayersRequestFailed,
  selectLineupBuilderSearchByNameInput,
  selectLineupBuilderSelectedSecondaryTab,
  selectLineupBuilderSortOrder,
} from './selectors';

export interface FootballCandidate extends FootballCandidateRecord {
  /** The draft's lineup that already contains the card. */
  lineup?: FootballLineupBuilderLineupRecord;
}

/** The candidates from the last response, with the lineups that already contain them. */
export const selectCandidatesWithLineup = createSelector(
  [({ lineupBuilder }: RootState) => lineupBuilder.footballPlayers, selectFootballLineupsForCurrentDraft],
  (candidates, lineups): FootballCandidate[] => {
    const lineupsByCardId = getLineupsByCardId(lineups);
    return candidates.map((candidate) => {
      const lineup = lineupsByCardId.get(candidate.card.TokenId);
      return lineup ? { ...candidate, lineup } : candidate;
    });
  },
);
export const selectFootballCandidateByCardId = ({ lineupBuilder }: RootState, cardId: string) =>
  lineupBuilder.footballPlayers.find(({ card }) => card.TokenId === cardId);

interface CandidateListOptions {
  scores: FormByPlayer | null;
  odds: Record<string, GameFullOddsRecord>;
  position: LineupBuilderPlayerPositions;
  lineup?: FootballLineupBuilderLineupRecord;
  sortOrder: LineupBuilderSortOrders;
  secondaryTab: LineupBuilderSecondaryTabs;
  preferences: LineupBuilderPreferencesRecord;
  competition?: LineupBuilderCompetitionRecord;
  search: string;
}

const SortOrders = LineupBuilderSortOrders;
const { L5, L15 } = LineupBuilderSecondaryTabs;
/**
 * Whether a sort order runs from high to low values. Sorting by score uses the rank, whose lowest value is the best, so
 * its direction is reversed.
 */
const isDescendingOrder = (order: LineupBuilderSortOrders) =>
  order === SortOrders.Score_ASC || (order !== SortOrders.Score_DESC && /desc$/i.test(order));

/** Returns a function that returns the value to sort a candidate by. */
const createSortValueGetter = ({
  scores,
  odds,
  sortOrder,
  secondaryTab,
  preferences,
  competition,
}: CandidateListOptions) => {
  const includesPower = preferences.powerAdjusted && !!competition?.rules?.withCardPower;
  const createScoreGetter =
    (getScore: (candidate: FootballCandidateRecord) => number | undefined) => (candidate: FootballCandidateRecord) => {
      const score = getScore(candidate);
      return score === undefined || !includesPower ? score : score * Number(candidate.card.Power ?? 1);
    };
  const createFormStatGetter = (stat: keyof PlayerFormRecord) =>
    createScoreGetter((candidate) => getPlayerVx5Score(scores, secondaryTab, candidate)[stat]);
  /** Falls back to the average in the candidate's record if there are no detailed scores. */
  const createAverageGetter = (tab: typeof L5 | typeof L15, fallbackField: 'last_5' | 'last_15') =>
    createScoreGetter((candidate) => {
      const { average } = getPlayerVx5Score(scores, tab, candidate);
      return average === -1 ? candidate[fallbackField] : average;
    });

  switch (sortOrder) {
    case SortOrders.Name_ASC:
    case SortOrders.Name_DESC:
      return ({ player }: FootballCandidateRecord) => getPlayerLastName(player);
    case SortOrders.L5_ASC:
    case SortOrders.L5_DESC:
      return createAverageGetter(L5, 'last_5');
    case SortOrders.L15_ASC:
    case SortOrders.L15_DESC:
      return createAverageGetter(L15, 'last_15');
    case SortOrders.Form_Last_ASC:
    case SortOrders.Form_Last_DESC:
      return createFormStatGetter('average');
    case SortOrders.Ds_Avg_ASC:
    case SortOrders.Ds_Avg_DESC:
      return createFormStatGetter('decisiveScoreAverage');
    case SortOrders.Av_Avg_ASC:
    case SortOrders.Av_avg_DESC:
      return createFormStatGetter('allAroundAverage');
    case SortOrders.Median_ASC:
    case SortOrders.Median_DESC:
      return createFormStatGetter('median');
    case SortOrders.Matchup_ASC:
    case SortOrders.Matchup_DESC:
      return ({ matchup_score }: FootballCandidateRecord) => matchup_score;
    case SortOrders.Opp_Score_ASC:
    case SortOrders.Opp_Score_DESC:
      return ({ opp_score_adjusted }: FootballCandidateRecord) => opp_score_adjusted;
    case SortOrders.Odd_ASC:
    case SortOrders.Odd_DESC:
      return (candidate: FootballCandidateRecord) =>
        getPlayerVx5Odd(
          odds[candidate.next_game.GameId],
          candidate.positions_adjusted?.[0]?.Position,
          isCandidateAtHome(candidate),
        );
    case SortOrders.Cost_ASC:
    case SortOrders.Cost_DESC:
      return ({ s15Avg }: FootballCandidateRecord) => s15Avg;
    case SortOrders.Proj_ASC:
    case SortOrders.Proj_DESC:
      return ({ projected_lineup }: FootballCandidateRecord) => projected_lineup.pct;
    default:
      return ({ pick_score_rank }: FootballCandidateRecord) => pick_score_rank;
  }
};

/** Returns a filtered and sorted copy of the candidates. */
export const sortFootballPlayers = <Candidate extends FootballCandidate>(
  candidates: readonly Candidate[],
  options: CandidateListOptions,
) => {
  const { position, lineup, preferences, competition, search, sortOrder } = options;
  const lineupCards = lineup?.cards ?? [];
  const isExtraPosition = position === LineupBuilderPlayerPositions.Extra;
  const excludedCardIds = new Set(
    isExtraPosition && !preferences.showPickedPlayers
      ? lineupCards.flatMap((lineupCard) =>
          lineupCard && lineupCard.lineup_position !== position ? lineupCard.card.TokenId : [],
        )
      : [],
  );
  // The card in the selected position would be replaced, so its cost doesn't count.
  const remainingBudget =
    competition?.rules?.isCapped && preferences.affordablePlayerOnly
      ? (competition.rules?.cappedLimit ?? 0) -
        calculateLineupCost(lineupCards.filter((lineupCard) => lineupCard?.lineup_position !== position))
      : Infinity;
  // The server also filters out cards in other lineups, but it doesn't know about lineups that aren't saved yet.
  const isAvailable = ({ lineup: cardLineup }: Candidate) =>
    preferences.showPickedPlayers || !cardLineup || cardLineup.id === lineup?.id;
  const matchingCandidates = filterByName(candidates, search).filter(
    (candidate) =>
      isAvailable(candidate) && !excludedCardIds.has(candidate.card.TokenId) && !(candidate.cost > remainingBudget),
  );

  return sortBy(matchingCandidates, createSortValueGetter(options), isDescendingOrder(sortOrder));
};

/** The football candidates that match the filters, in the selected order. */
export const selectSortedCards = createSelector(
  [
    selectCandidatesWithLineup,
    selectVx5ScoresDetailed,
    (state: RootState) => state.gamesFullOdds.entities,
    selectLineupBuilderFootballPositionSelected,
    selectCurrentFootballLineup,
    selectLineupBuilderSortOrder,
    selectLineupBuilderSelectedSecondaryTab,
    selectLineupBuilderPlayersPreferences,
    selectFootballSelectedCompetition,
    selectLineupBuilderSearchByNameInput,
  ],
  (candidates, scores, odds, position, lineup, sortOrder, secondaryTab, preferences, competition, search) =>
    sortFootballPlayers(candidates, {
      scores,
      odds,
      position,
      lineup,
      sortOrder,
      secondaryTab,
      preferences,
      competition,
      search,
    }),
);
/**
 * Number of football cards that match the filters. `undefined` after a failed request, because the stored cards match
 * older filters.
 */
export const selectTotalCards = (state: RootState) =>
  selectHasPlayersRequestFailed(state) ? undefined : selectSortedCards(state).length;
/** The football cards that the list currently shows. More are added when the user scrolls down. */
export const selectCards = createSelector([selectSortedCards, selectLineupBuilderPlayersDisplayed], (cards, count) =>
  cards.slice(0, count),
);
