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
  PlayerScoreRecord,
} from '@/records/lineupBuilder';
import type { RootState } from '@/store/store';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { calculateLineupCost } from '@/utils/lineupCosts';
import { getPlayerVx5Odd } from '@/utils/odds';
import { getPlayerLastName } from '@/utils/playerNames';
import { sortedBy } from '@/utils/sorting';
import { getPlayerVx5Score } from '@/utils/vx5Scores';
import { findByName, lineupsByCard } from './candidateLists';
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
  /** The lineup of the draft that holds the card already. */
  lineup?: FootballLineupBuilderLineupRecord;
}

/** The candidates of the last answer. */
export const selectCandidatesToDisplay = createSelector(
  [({ lineupBuilder }: RootState) => lineupBuilder.footballPlayers, selectFootballLineupsForCurrentDraft],
  (candidates, lineups): FootballCandidate[] => {
    const lineupOf = lineupsByCard(lineups);
    return candidates.map((candidate) => {
      const lineup = lineupOf.get(candidate.card.TokenId);
      return lineup ? { ...candidate, lineup } : candidate;
    });
  },
);
export const selectFootballCandidateByCardId = ({ lineupBuilder }: RootState, cardId: string) =>
  lineupBuilder.footballPlayers.find(({ card }) => card.TokenId === cardId);

interface Wanted {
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
/** The best rank is the lowest number: by it, lists run the other way. */
const isDescending = (order: LineupBuilderSortOrders) =>
  order === Orders.Score_ASC || (order !== Orders.Score_DESC && /desc$/i.test(order));

/** By what each order sorts. */
const keyFor = ({ scores, odds, sortOrder, secondaryTab, preferences, competition }: Wanted) => {
  const isPowerCounted = preferences.powerAdjusted && !!competition?.rules?.withCardPower;
  const scoreKey =
    (scoreOf: (candidate: FootballCandidateRecord) => number | undefined) => (candidate: FootballCandidateRecord) => {
      const score = scoreOf(candidate);
      return score === undefined || !isPowerCounted ? score : score * Number(candidate.card.Power ?? 1);
    };
  const formKey = (figure: keyof PlayerScoreRecord) =>
    scoreKey((candidate) => getPlayerVx5Score(scores, secondaryTab, candidate)[figure]);
  /** Without a detailed average, the one that his row shows. */
  const averageKey = (window: typeof L5 | typeof L15, shown: 'last_5' | 'last_15') =>
    scoreKey((candidate) => {
      const { average } = getPlayerVx5Score(scores, window, candidate);
      return average === -1 ? candidate[shown] : average;
    });

  switch (sortOrder) {
    case Orders.Name_ASC:
    case Orders.Name_DESC:
      return ({ player }: FootballCandidateRecord) => getPlayerLastName(player);
    case Orders.L5_ASC:
    case Orders.L5_DESC:
      return averageKey(L5, 'last_5');
    case Orders.L15_ASC:
    case Orders.L15_DESC:
      return averageKey(L15, 'last_15');
    case Orders.Form_Last_ASC:
    case Orders.Form_Last_DESC:
      return formKey('average');
    case Orders.Ds_Avg_ASC:
    case Orders.Ds_Avg_DESC:
      return formKey('decisiveScoreAverage');
    case Orders.Av_Avg_ASC:
    case Orders.Av_avg_DESC:
      return formKey('allAroundAverage');
    case Orders.Median_ASC:
    case Orders.Median_DESC:
      return formKey('median');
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

/** A filtered and sorted copy. */
export const sortFootballPlayers = <Candidate extends FootballCandidate>(
  candidates: readonly Candidate[],
  wanted: Wanted,
) => {
  const { position, lineup, preferences, competition, search, sortOrder } = wanted;
  const entries = lineup?.cards ?? [];
  const isExtra = position === LineupBuilderPlayerPositions.Extra;
  const placed = new Set(
    isExtra && !preferences.showPickedPlayers
      ? entries.flatMap((entry) => (entry && entry.lineup_position !== position ? entry.card.TokenId : []))
      : [],
  );
  // What stands at the position would be replaced.
  const left =
    competition?.rules?.isCapped && preferences.affordablePlayerOnly
      ? (competition.rules?.cappedLimit ?? 0) -
        calculateLineupCost(entries.filter((entry) => entry?.lineup_position !== position))
      : Infinity;
  // The server doesn't know yet what stands in a lineup that is being saved.
  const isFree = ({ lineup: holder }: Candidate) =>
    preferences.showPickedPlayers || !holder || holder.id === lineup?.id;
  const fitting = findByName(candidates, search).filter(
    (candidate) => isFree(candidate) && !placed.has(candidate.card.TokenId) && !(candidate.cost > left),
  );

  return sortedBy(fitting, keyFor(wanted), isDescending(sortOrder));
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
/** Nothing after a failure: what is held was found by other filters. */
export const selectTotalCards = (state: RootState) =>
  selectLineupBuilderPlayersFailed(state) ? undefined : selectSortedCards(state).length;
/** The rows of the list. */
export const selectCards = createSelector([selectSortedCards, selectLineupBuilderPlayersDisplayed], (cards, count) =>
  cards.slice(0, count),
);
