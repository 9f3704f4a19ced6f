import { screen } from '@testing-library/react-native';
import { getBaseballGame } from '@/store/liveGames/operationTypes';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { BaseballPlayerOnField } from './BaseballPlayerOnField';

test.each([
  ['without a position label also reacts to taps around it', false, 20],
  ['with a position label leaves taps around it to its neighbors', true, undefined],
])('a player %s', (_, showPosition, hitSlop) => {
  const store = createStore();
  const hitters = [{ player: { PlayerId: 'p', DisplayName: 'Marc Lorvusk' }, GameId: 'g' }];
  const response = { game: { game: { GameId: 'g' } }, home: { positions: { hitters } } };
  store.dispatch(getBaseballGame.fulfilled(response as never, { arg: 'g', requestId: '' } as never));
  const Player = () => <BaseballPlayerOnField playerId="pg" playersIds={['pg']} showPosition={showPosition} />;
  renderScreen('Showroom', Player, { store });
  expect(screen.getByRole('button').props.hitSlop?.right).toBe(hitSlop);
});
