import { act } from '@testing-library/react-native';
import { GameStatus } from '@/constants/games';
import { LineupBuilderProjectionReliability, LineupBuilderTabs } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { LineupSummaryCardBasketball } from '@/features/lineupBuilder/cards/LineupSummaryCardBasketball';
import { LineupSelectionItem } from '@/features/lineupBuilder/selection/LineupSelectionItem';
import { MainStats } from '@/features/lineupBuilder/selection/MainStats';
import { SecondaryStats } from '@/features/lineupBuilder/selection/SecondaryStats';
import type {
  BaseballCandidateRecord,
  BasketballCandidateRecord,
  CompetitionRulesRecord,
  FootballCandidateRecord,
} from '@/records/lineupBuilder';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import {
  setFootballPositionSelected,
  setSelectedTab,
  updateLineupBuilderPreferences,
} from '@/store/lineupBuilder/lineupBuilderSlice';
import { normalizeAmericanCandidates } from '@/store/lineupBuilder/normalizeCandidates';
import {
  fetchFootballLiteDrafts,
  fetchLineupsForPicker,
  fetchTeamsStats,
  filterPlayers,
  lineupBuilderSelectedGameweekChanged,
  newEmptyLineupCreated,
} from '@/store/lineupBuilder/operationTypes';
import { createStore } from '@/store/store';
import { buildGameweek } from '@/testing/gameweeks';
import { render, getTexts } from '@/testing/render';
import { getDraftUniqueId } from '@/utils/lineupBuilderIds';
import { FootballClassicStats } from './FootballClassicStats';
import { FootballSecondaryClassicStats } from './FootballSecondaryClassicStats';

const gameweek = buildGameweek(560, '2026-12-11T12:00Z', '2026-12-14T21:30Z');
const draftId = 'default';

/** Returns a store with an empty lineup for a competition with the given rules. */
const createStoreWithEmptyLineup = (rules: CompetitionRulesRecord) => {
  const store = createStore();
  const competition = { id: 'cap', rules };
  const draftUniqueId = getDraftUniqueId(draftId, gameweek.id, Sports.VexaloFootball);
  const data = { unavailableCompetitions: [competition] };
  const meta = { arg: { draftUniqueId }, requestId: '' };
  store.dispatch(fullGameweeksReceived([gameweek]));
  store.dispatch(lineupBuilderSelectedGameweekChanged(gameweek));
  const drafts = { data: { drafts: [{ draft_id: draftId }] }, gameweekId: gameweek.id };
  store.dispatch(fetchFootballLiteDrafts.fulfilled(drafts, { arg: undefined, requestId: '' }));
  store.dispatch(fetchLineupsForPicker.fulfilled({ data }, meta));
  const newLineup = { competition, competitionId: competition.id, draftId, draftUniqueId, gameweekLongId: gameweek.Id };
  store.dispatch(newEmptyLineupCreated(newLineup));
  return store;
};

const candidate: FootballCandidateRecord = {
  card: { TokenId: '0x1', Scarcity: UppercaseScarcities.Limited, Position: 'Midfielder', Power: '1.1' },
  player: { PlayerId: 'p1' },
  player_team: { TeamId: 'lyon' },
  opposing_team: { TeamId: 'paris' },
  next_game: {
    GameId: 'g1',
    GameTime: '2026-12-12T20:00Z',
    Status: GameStatus.scheduled,
    HomeTeamId: 'lyon',
    CompSlug: 'ligue-1',
  },
  lineup_position: 'Extra',
  cost: 54,
  last_5: 41.6,
  last_15: -1,
  s5Apps: 3,
  s15Apps: 0,
  pick_score_group: 'B',
  pickScoreGroupByPosition: { Extra: 'A' },
  projected_lineup: {
    guesses: 12,
    reliabilityLevel: LineupBuilderProjectionReliability.high,
    pickPctAdjusted: 0.8,
    missPctAdjusted: 0.2,
    outPctAdjusted: 0,
  },
};

test("shows a candidate's cost, available averages, and pick score for the selected position", () => {
  const store = createStoreWithEmptyLineup({ isCapped: true, withCardPower: true });
  const { rerender } = render(<FootballClassicStats item={candidate} />, store);
  expect(getTexts()).toEqual(['54', '42', '60%', '-', '-', 'A']);

  const scores = { all: { all: { all: { l15: { average: 50, gamesPlayed: 15 } } } } };
  const footballPlayers = { breakdown: [candidate], vx5_scores_detailed: { p1: { Midfielder: scores } } };
  const meta = { arg: { competitionId: 'cap' }, requestId: '' };
  act(() => {
    store.dispatch(filterPlayers.fulfilled({ footballPlayers }, meta));
    store.dispatch(updateLineupBuilderPreferences({ powerAdjusted: true }));
  });
  rerender(<FootballClassicStats getPickScoreFromCard item={candidate} />);
  expect(getTexts()).toEqual(['54', '46', '60%', '55', '100%', 'B']);
});

test('shows the odds that are relevant for the selected position', () => {
  const store = createStoreWithEmptyLineup({});
  const goalOdds = { home: 1.25, away: 4 };
  const gamesStats = {
    odds: { g1: { home: 2, draw: 4, away: 4 } },
    full_odds: { g1: { away_goals500: goalOdds } },
    standings: { 'parisligue-1': { rank: 3 } },
  };
  const response = { gameweekId: gameweek.id, gamesStats, timestamp: '' };
  const meta = { arg: { gameweek }, requestId: '' };
  const { rerender } = render(<FootballSecondaryClassicStats item={candidate} />, store);
  act(() => void store.dispatch(fetchTeamsStats.rejected('', meta)));
  expect(getTexts()).toEqual(['80%', 'vs.', '?']);

  act(() => void store.dispatch(fetchTeamsStats.fulfilled(response, meta)));
  expect(getTexts()).toEqual(['80%', 'vs.', '3rd · 25% CS']);

  act(() => void store.dispatch(setFootballPositionSelected(LineupBuilderPlayerPositions.Extra)));
  expect(getTexts().at(-1)).toBe('3rd · 50% Win');
  rerender(<FootballSecondaryClassicStats noGameOdds item={candidate} />);
  expect(getTexts().at(-1)).toBe('3rd');
  rerender(
    <FootballSecondaryClassicStats item={{ ...candidate, next_game: { ...candidate.next_game, GameId: '' } }} />,
  );
  expect(getTexts()).toEqual(['No game']);
});

test('shows no season for a card without one', () => {
  const { card, player } = candidate;
  const [normalizedCandidate] = normalizeAmericanCandidates([{ card, player } as BasketballCandidateRecord]);
  render(<LineupSelectionItem item={normalizedCandidate!} />);
  expect(getTexts()).not.toContain('NaN');
});

test('shows no opponent stats for a player without a game', () => {
  const store = createStore();
  store.dispatch(setSelectedTab(LineupBuilderTabs.Advanced));
  const candidateWithoutGame: FootballCandidateRecord = {
    ...candidate,
    s15Avg: 42,
    next_game: { GameId: '' },
    opp_score_adjusted: -1,
    matchup_score: 0,
  };
  render(<MainStats item={candidateWithoutGame} />, store);
  expect(getTexts()).toEqual(['80%', '-', '-', '-']);
});

test("shows a baseball candidate's projected scores if the teams are missing", () => {
  const { card, player } = candidate;
  const projections = [{ game: { GameId: 'g1' }, projection: { score: 12, minutes: 0 } }];
  const response = { card, player, average: { AverageNoDnp: 10 }, projections } as unknown as BaseballCandidateRecord;
  render(<SecondaryStats item={normalizeAmericanCandidates([response])[0]!} />);
  expect(getTexts()).toEqual(['12']);
});

test('renders a basketball card with incomplete data', () => {
  const { card, player } = candidate;
  const response = { card, player, bestGame: { game: { GameId: 'g1' } } } as unknown as BasketballCandidateRecord;
  const sizes = { lineupCardHeight: 200, lineupCardWidth: 120, playerPictureWidth: 80 };
  render(
    <LineupSummaryCardBasketball
      {...sizes}
      selectShowCardBack={() => false}
      player={normalizeAmericanCandidates([response])[0]!}
      isMVP={false}
    />,
  );
  expect(getTexts()).toEqual(['+10%', 'No game', '-', '-', '-']);
});
