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
import {
  fetchFootballLiteDrafts,
  fetchLineupsForPicker,
  fetchTeamsStats,
  filterPlayers,
  lineupBuilderSelectedGameweekChanged,
  newEmptyLineupCreated,
} from '@/store/lineupBuilder/operationTypes';
import { wholeAmericanCandidates } from '@/store/lineupBuilder/wholeCandidates';
import { createStore } from '@/store/store';
import { buildGameweek } from '@/testing/gameweeks';
import { render, shownTexts } from '@/testing/render';
import { getDraftUniqueId } from '@/utils/lineupBuilderIds';
import { FootballClassicStats } from './FootballClassicStats';
import { FootballSecondaryClassicStats } from './FootballSecondaryClassicStats';

const gameweek = buildGameweek(560, '2026-12-11T12:00Z', '2026-12-14T21:30Z');
const draftId = 'default';

/** A manager who fills a lineup of a competition with these rules. */
const beginLineup = (rules: CompetitionRulesRecord) => {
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
  const begun = { competition, competitionId: competition.id, draftId, draftUniqueId, gameweekLongId: gameweek.Id };
  store.dispatch(newEmptyLineupCreated(begun));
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

test('a candidate shows his form as it is known, his cost where it counts and his grade for the slot', () => {
  const store = beginLineup({ isCapped: true, withCardPower: true });
  const { rerender } = render(<FootballClassicStats item={candidate} />, store);
  expect(shownTexts()).toEqual(['54', '42', '60%', '-', '-', 'A']);

  const scores = { all: { all: { all: { l15: { average: 50, gamesPlayed: 15 } } } } };
  const footballPlayers = { breakdown: [candidate], vx5_scores_detailed: { p1: { Midfielder: scores } } };
  const meta = { arg: { competitionId: 'cap' }, requestId: '' };
  act(() => {
    store.dispatch(filterPlayers.fulfilled({ footballPlayers }, meta));
    store.dispatch(updateLineupBuilderPreferences({ powerAdjusted: true }));
  });
  rerender(<FootballClassicStats getPickScoreFromCard item={candidate} />);
  expect(shownTexts()).toEqual(['54', '46', '60%', '55', '100%', 'B']);
});

test('the lower line tells the chance that matters for the slot', () => {
  const store = beginLineup({});
  const goals = { home: 1.25, away: 4 };
  const gamesStats = {
    odds: { g1: { home: 2, draw: 4, away: 4 } },
    full_odds: { g1: { away_goals500: goals } },
    standings: { 'parisligue-1': { rank: 3 } },
  };
  const answer = { gameweekId: gameweek.id, gamesStats, timestamp: '' };
  const question = { arg: { gameweek }, requestId: '' };
  const { rerender } = render(<FootballSecondaryClassicStats item={candidate} />, store);
  act(() => void store.dispatch(fetchTeamsStats.rejected('', question)));
  expect(shownTexts()).toEqual(['80%', 'vs.', '?']);

  act(() => void store.dispatch(fetchTeamsStats.fulfilled(answer, question)));
  expect(shownTexts()).toEqual(['80%', 'vs.', '3rd · 25% CS']);

  act(() => void store.dispatch(setFootballPositionSelected(LineupBuilderPlayerPositions.Extra)));
  expect(shownTexts().at(-1)).toBe('3rd · 50% Win');
  rerender(<FootballSecondaryClassicStats noGameOdds item={candidate} />);
  expect(shownTexts().at(-1)).toBe('3rd');
  rerender(
    <FootballSecondaryClassicStats item={{ ...candidate, next_game: { ...candidate.next_game, GameId: '' } }} />,
  );
  expect(shownTexts()).toEqual(['No game']);
});

test('a card whose season is not told shows none', () => {
  const { card, player } = candidate;
  const [item] = wholeAmericanCandidates([{ card, player } as BasketballCandidateRecord]);
  render(<LineupSelectionItem item={item!} />);
  expect(shownTexts()).not.toContain('NaN');
});

test('whoever has no game has no opponent to compare with', () => {
  const store = createStore();
  store.dispatch(setSelectedTab(LineupBuilderTabs.Advanced));
  const idle: FootballCandidateRecord = {
    ...candidate,
    s15Avg: 42,
    next_game: { GameId: '' },
    opp_score_adjusted: -1,
    matchup_score: 0,
  };
  render(<MainStats item={idle} />, store);
  expect(shownTexts()).toEqual(['80%', '-', '-', '-']);
});

test('a baseball candidate of whose teams nothing is told still has his expected scores', () => {
  const { card, player } = candidate;
  const projections = [{ game: { GameId: 'g1' }, projection: { score: 12, minutes: 0 } }];
  const sent = { card, player, average: { AverageNoDnp: 10 }, projections } as unknown as BaseballCandidateRecord;
  render(<SecondaryStats item={wholeAmericanCandidates([sent])[0]!} />);
  expect(shownTexts()).toEqual(['12']);
});

test('a basketball card of which little is told is drawn without it', () => {
  const { card, player } = candidate;
  const sent = { card, player, bestGame: { game: { GameId: 'g1' } } } as unknown as BasketballCandidateRecord;
  const sizes = { lineupCardHeight: 200, lineupCardWidth: 120, playerPictureWidth: 80 };
  render(
    <LineupSummaryCardBasketball
      {...sizes}
      selectShowCardBack={() => false}
      player={wholeAmericanCandidates([sent])[0]!}
      isMVP={false}
    />,
  );
  expect(shownTexts()).toEqual(['+10%', 'No game', '-', '-', '-']);
});
