import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { render } from '@/testing/render';
import { testApi } from '@/testing/testApi';
import { AccountCreation } from './AccountCreation';

testApi();

test('doesn’t let the user change the email address while it is being saved', async () => {
  render(<AccountCreation />);
  const getEmailInput = () => screen.queryByLabelText(/^Email address/);
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(getEmailInput()).toBeNull();
  await waitFor(() => expect(getEmailInput()).not.toBeNull());
});
