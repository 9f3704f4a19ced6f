import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useGetTeamInfoQuery } from '@/store/teams/teamsApi';
import { changeResponse } from '@/testing/changeResponse';
import { render } from '@/testing/render';
import { testApi } from '@/testing/testApi';
import { ErrorBoundaries, ErrorBoundary } from './ErrorBoundary';

testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

test('lets the user retry a screen that threw an error', async () => {
  let isBroken = true;
  const Screen = () => {
    if (isBroken) throw new Error('No such record');
    return <Text>Scores</Text>;
  };
  render(
    <ErrorBoundary>
      <Screen />
    </ErrorBoundary>,
  );
  expect(screen.queryByText('Scores')).toBeNull();
  isBroken = false;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('Scores');
});

test("replaces only the section that can't render a malformed response, and refetches on retry", async () => {
  const TeamName = () => {
    const { data } = useGetTeamInfoQuery({ teamId: 'arsenal-london', period: 3 });
    return <Text>{data ? `This is ${data.team.DisplayName!.toUpperCase()}` : 'Waiting'}</Text>;
  };
  changeResponse('arsenal-london', ({ team }) => delete team.DisplayName);
  render(
    <ErrorBoundaries>
      <TeamName />
      <Text>Games</Text>
    </ErrorBoundaries>,
  );
  const retryButton = await screen.findByRole('button', { name: 'Try again' });
  screen.getByText('Games');
  fireEvent.press(retryButton);
  expect(await screen.findByText('This is ARSENAL')).toBeDefined();
});
