import { screen } from '@testing-library/react-native';
import { getBaseballGame } from '@/store/liveGames/operationTypes';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { BaseballPlayerOnField } from './BaseballPlayerOnField';

test.each([
  ['nobody close to him, feels presses around him', false, 20],
  ['neighbours, leaves them theirs', true, undefined],
])('a player with %s', (_, showPosition, room) => {
  const store = createStore();
  const hitters = [{ player: { PlayerId: 'p', DisplayName: 'Marc Lorvusk' }, GameId: 'g' }];
  const answer = { game: { game: { GameId: 'g' } }, home: { positions: { hitters } } };
  store.dispatch(getBaseballGame.fulfilled(answer as never, { arg: 'g', requestId: '' } as never));
  const Player = () => <BaseballPlayerOnField playerId="pg" playersIds={['pg']} showPosition={showPosition} />;
  renderScreen('Showroom', Player, { store });
  expect(screen.getByRole('button').props.hitSlop?.right).toBe(room);
});
