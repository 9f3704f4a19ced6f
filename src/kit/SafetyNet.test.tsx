import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { render } from '@/testing/render';
import { SafetyNet } from './SafetyNet';

test('a screen that throws can be tried again', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let broken = true;
  const Screen = () => {
    if (broken) throw new Error('No such record');
    return <Text>Scores</Text>;
  };
  render(
    <SafetyNet>
      <Screen />
    </SafetyNet>,
  );
  expect(screen.queryByText('Scores')).toBeNull();
  broken = false;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  screen.getByText('Scores');
});
