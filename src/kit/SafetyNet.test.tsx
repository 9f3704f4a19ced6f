import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useGetTeamInfoQuery } from '@/store/teams/teamsApi';
import { changeAnswer } from '@/testing/changeAnswer';
import { render } from '@/testing/render';
import { testApi } from '@/testing/testApi';
import { Parts, SafetyNet } from './SafetyNet';

testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

test('a screen that throws can be tried again', async () => {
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
  await screen.findByText('Scores');
});

test('an odd answer costs no more than its part, which asks anew when it is tried again', async () => {
  const Name = () => {
    const { data } = useGetTeamInfoQuery({ teamId: 'arsenal-london', period: 3 });
    return <Text>{data ? `This is ${data.team.DisplayName!.toUpperCase()}` : 'Waiting'}</Text>;
  };
  changeAnswer('arsenal-london', ({ team }) => delete team.DisplayName);
  render(
    <Parts>
      <Name />
      <Text>Games</Text>
    </Parts>,
  );
  const again = await screen.findByRole('button', { name: 'Try again' });
  screen.getByText('Games');
  fireEvent.press(again);
  expect(await screen.findByText('This is ARSENAL')).toBeDefined();
});
