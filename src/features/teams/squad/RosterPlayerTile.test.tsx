import { screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { RosterPlayerTile } from './RosterPlayerTile';

test('shows the display name if the player has no match name', () => {
  const player = { PlayerId: 'p00012', DisplayName: 'Zandoval', MatchName: '' };
  renderScreen('TeamPage', () => <RosterPlayerTile playerData={{ player }} teamId="" />);
  expect(screen.getByText('Zandoval')).toBeVisible();
});
