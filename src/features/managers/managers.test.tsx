import { fireEvent, screen } from '@testing-library/react-native';
import { startManagersWatchlist } from '@/store/results/managersWatchlistEditorSlice';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { NewManagersWatchlist } from './NewManagersWatchlist';

const api = testApi();

test('managers are searched once the typing pauses; a press picks one and empties the field, not the list', async () => {
  const store = createStore();
  store.dispatch(startManagersWatchlist({}));
  renderScreen('NewWatchListModal', NewManagersWatchlist, { params: { isCreation: true }, store });
  const field = screen.getByRole('searchbox');
  for (const text of ['a', 'an', 'ane']) fireEvent.changeText(field, text);
  const found = await screen.findAllByRole('checkbox');
  expect(api.requests('GET_AUTOCOMPLETE_SEARCH_ENDPOINT')).toHaveLength(1);

  fireEvent.press(found[0]!);
  expect(field).toHaveProp('value', '');
  const chip = screen.getAllByRole('checkbox')[0]!;
  expect(screen.getAllByRole('checkbox')).toHaveLength(found.length + 1);
  screen.getByText('1 manager');

  fireEvent.press(chip);
  expect(screen.getAllByRole('checkbox')).toHaveLength(found.length);
  screen.getByText('0 managers');
});
