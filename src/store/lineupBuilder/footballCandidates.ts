import { createSelector } from '@reduxjs/toolkit';
import { LineupBuilderSecondaryTabs, LineupBuilderSortOrders } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import type {
  DetailedScores,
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
  selectLineupBuilderPlayersFailed,
  selectLineupBuilderSearchByNameInput,
  selectLineupBuilderSelectedSecondaryTab,
  selectLineupBuilderSortOrder,
} from './selectors';

export interface FootballCandidate extends FootballCandidateRecord {
  /** The draft's lineup that already contains the card. */
  lineup?: FootballLineupBuilderLineupRecord;
}

/** The candidates from the last response, with the lineups that already contain them. */
export const selectCandidatesToDisplay = createSelector(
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

interface ListOptions {
  scores: DetailedScores | null;
  odds: Record<string, GameFullOddsRecord>;
  position: LineupBuilderPlayerPositions;
  lineup?: FootballLineupBuilderLineupRecord;
  sortOrder: LineupBuilderSortOrders;
  secondaryTab: LineupBuilderSecondaryTabs;
  preferences: LineupBuilderPreferencesRecord;
  competition?: LineupBuilderCompetitionRecord;
  search: string;
}

const Orders = LineupBuilderSortOrders;
const { L5, L15 } = LineupBuilderSecondaryTabs;
/** The best rank is the lowest number, so sorting by rank runs in the opposite direction. */
const isDescending = (order: LineupBuilderSortOrders) =>
  order === Orders.Score_ASC || (order !== Orders.Score_DESC && /desc$/i.test(order));

/** Returns the function that provides a candidate's sort value. */
const createSortKey = ({ scores, odds, sortOrder, secondaryTab, preferences, competition }: ListOptions) => {
  const includesPower = preferences.powerAdjusted && !!competition?.rules?.withCardPower;
  const createScoreKey =
    (getScore: (candidate: FootballCandidateRecord) => number | undefined) => (candidate: FootballCandidateRecord) => {
      const score = getScore(candidate);
      return score === undefined || !includesPower ? score : score * Number(candidate.card.Power ?? 1);
    };
  const createFormKey = (stat: keyof PlayerFormRecord) =>
    createScoreKey((candidate) => getPlayerVx5Score(scores, secondaryTab, candidate)[stat]);
  /** Uses the candidate's own average if there are no detailed scores. */
  const createAverageKey = (tab: typeof L5 | typeof L15, fallback: 'last_5' | 'last_15') =>
    createScoreKey((candidate) => {
      const { average } = getPlayerVx5Score(scores, tab, candidate);
      return average === -1 ? candidate[fallback] : average;
    });

  switch (sortOrder) {
    case Orders.Name_ASC:
    case Orders.Name_DESC:
      return ({ player }: FootballCandidateRecord) => getPlayerLastName(player);
    case Orders.L5_ASC:
    case Orders.L5_DESC:
      return createAverageKey(L5, 'last_5');
    case Orders.L15_ASC:
    case Orders.L15_DESC:
      return createAverageKey(L15, 'last_15');
    case Orders.Form_Last_ASC:
    case Orders.Form_Last_DESC:
      return createFormKey('average');
    case Orders.Ds_Avg_ASC:
    case Orders.Ds_Avg_DESC:
      return createFormKey('decisiveScoreAverage');
    case Orders.Av_Avg_ASC:
    case Orders.Av_avg_DESC:
      return createFormKey('allAroundAverage');
    case Orders.Median_ASC:
    case Orders.Median_DESC:
      return createFormKey('median');
    case Orders.Matchup_ASC:
    case Orders.Matchup_DESC:
      return ({ matchup_score }: FootballCandidateRecord) => matchup_score;
    case Orders.Opp_Score_ASC:
    case Orders.Opp_Score_DESC:
      return ({ opp_score_adjusted }: FootballCandidateRecord) => opp_score_adjusted;
    case Orders.Odd_ASC:
    case Orders.Odd_DESC:
      return (candidate: FootballCandidateRecord) =>
        getPlayerVx5Odd(
          odds[candidate.next_game.GameId],
          candidate.positions_adjusted?.[0]?.Position,
          isCandidateAtHome(candidate),
        );
    case Orders.Cost_ASC:
    case Orders.Cost_DESC:
      return ({ s15Avg }: FootballCandidateRecord) => s15Avg;
    case Orders.Proj_ASC:
    case Orders.Proj_DESC:
      return ({ projected_lineup }: FootballCandidateRecord) => projected_lineup.pct;
    default:
      return ({ pick_score_rank }: FootballCandidateRecord) => pick_score_rank;
  }
};

/** Returns a filtered and sorted copy. */
export const sortFootballPlayers = <Candidate extends FootballCandidate>(
  candidates: readonly Candidate[],
  options: ListOptions,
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
  // The server also filters out cards in other lineups, but it doesn't know those of a lineup that is still being
  // saved.
  const isAvailable = ({ lineup: cardLineup }: Candidate) =>
    preferences.showPickedPlayers || !cardLineup || cardLineup.id === lineup?.id;
  const matchingCandidates = filterByName(candidates, search).filter(
    (candidate) =>
      isAvailable(candidate) && !excludedCardIds.has(candidate.card.TokenId) && !(candidate.cost > remainingBudget),
  );

  return sortBy(matchingCandidates, createSortKey(options), isDescending(sortOrder));
};

export const selectSortedCards = createSelector(
  [
    selectCandidatesToDisplay,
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
/** `undefined` after a failure, because the stored cards are from a request with older filters. */
export const selectTotalCards = (state: RootState) =>
  selectLineupBuilderPlayersFailed(state) ? undefined : selectSortedCards(state).length;
/** The cards that the list currently shows. More are added when the user scrolls down. */
export const selectCards = createSelector([selectSortedCards, selectLineupBuilderPlayersDisplayed], (cards, count) =>
  cards.slice(0, count),
);
