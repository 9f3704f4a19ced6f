import { screen } from '@testing-library/react-native';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { LandingPageGame } from '@/features/gameweeks/landing/LandingPageGame';
import { fetchGames } from '@/store/games/operationTypes';
import { createStore } from '@/store/store';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { GameweekGameCard } from './GameweekGameCard';

const featuredGame = { gameId: 'g', gameTime: '2026-12-12T15:00:00Z', status: GameStatus.playing };
const gameRow = { GameId: 'g', GameTime: featuredGame.gameTime, Status: featuredGame.status };
const sport = Sports.VexaloFootball;

test.each([
  ['landing page', () => <LandingPageGame small isFutureGW={false} game={featuredGame} />],
  ['list of games', () => <GameweekGameCard gameId="g" />],
])("keeps the toggles' hit area from covering the home club's name on the %s", (_, Game) => {
  const store = createStore();
  const response = { games: [{ game: gameRow }], gameweek: LIVE_GAMEWEEK, playersMap: {}, sport, timestamp: '' };
  store.dispatch(fetchGames.fulfilled(response, { arg: undefined, requestId: '' }));
  renderScreen('Showroom', Game, { store });
  const toggles = screen.getAllByRole('switch');
  expect(toggles.map(({ props }) => props.hitSlop.bottom)).toEqual(toggles.map(() => 0));
});
