import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { CardsRewardsFiltersBottomSheet } from './CardsRewardsFiltersBottomSheet';

const api = testApi();

test('loads the watchlists when a failed request is retried', async () => {
  api.fault('POST_SEARCH_USER_WATCHLISTS_ENDPOINT', '500');
  renderScreen('CardsRewardsFilters', CardsRewardsFiltersBottomSheet);
  fireEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText('Midweek rotation')).toBeTruthy();
});
