import { screen } from '@testing-library/react-native';
import { GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { FootballGameWithProgress } from '@/records/liveGames';
import { renderScreen } from '@/testing/renderScreen';
import { MatchSummary } from './MatchSummary';

test('tells screen readers what each player did, and for which team', () => {
  const goal = { type: GameEventTypes.PG, scorer_id: 'a', scorer_name: 'Ada', assistant_id: 'b', assistant_name: 'Bo' };
  const substitution = { player_on_id: 'c', player_on_name: 'Cleo', player_off_id: 'd', player_off_name: 'Dan' };
  const card = { type: GameEventTypes.Y2C, player_id: 'e', player_name: 'Eve' };
  const game = {
    homeTeam: { DisplayName: 'Harbour' },
    awayTeam: { DisplayName: 'Hill' },
    events: [
      { ...goal, time: 12, period: 1, isHome: true },
      { ...substitution, reason: GameEventReasons.Injury, time: 50, period: 2, isHome: false },
      { ...card, time: 80, period: 2, isHome: false },
    ],
  };
  renderScreen('Game', () => <MatchSummary game={game as unknown as FootballGameWithProgress} />);
  expect(screen.getAllByRole('link').map((link) => link.props['aria-label'] ?? link.props.accessibilityLabel)).toEqual([
    'goal, penalty won, Ada',
    'assist, Bo',
    'came on, Cleo',
    'went off injured, Dan',
    'second yellow card, Eve',
  ]);
  screen.getByLabelText("12', Harbour");
  screen.getByLabelText("80', Hill");
});
