import { screen } from '@testing-library/react-native';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { LandingPageGame } from '@/features/gameweeks/landing/LandingPageGame';
import { fetchGames } from '@/store/games/operationTypes';
import { createStore } from '@/store/store';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { GameweekGameCard } from './GameweekGameCard';

const featured = { gameId: 'g', gameTime: '2026-12-12T15:00:00Z', status: GameStatus.playing };
const game = { GameId: 'g', GameTime: featured.gameTime, Status: featured.status };
const sport = Sports.VexaloFootball;

test.each([
  ['landing page', () => <LandingPageGame small isFutureGW={false} game={featured} />],
  ['list of games', () => <GameweekGameCard gameId="g" />],
])("a press on the home club's name opens the game on the %s: the toggles above feel none of it", (_, Game) => {
  const store = createStore();
  const answer = { games: [{ game }], gameweek: LIVE_GAMEWEEK, playersMap: {}, sport, timestamp: '' };
  store.dispatch(fetchGames.fulfilled(answer, { arg: undefined, requestId: '' }));
  renderScreen('Showroom', Game, { store });
  const toggles = screen.getAllByRole('switch');
  expect(toggles.map(({ props }) => props.hitSlop.bottom)).toEqual(toggles.map(() => 0));
});
