import { fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { renderScreen } from '@/testing/renderScreen';
import { LineupSuggestion } from './LineupSuggestion';

test('lets the user close the modal after the suggestion has failed', async () => {
  renderScreen('LineupSuggestion', LineupSuggestion);
  await screen.findByRole('button', { name: 'Retry' });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTabNavigator');
});
