import { screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { RosterPlayerTile } from './RosterPlayerTile';

test('a player who is known by a single name has it on his tile', () => {
  const player = { PlayerId: 'p00012', DisplayName: 'Zandoval', MatchName: '' };
  renderScreen('TeamPage', () => <RosterPlayerTile playerData={{ player }} teamId="" />);
  expect(screen.getByText('Zandoval')).toBeVisible();
});
