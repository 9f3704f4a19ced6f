import { act, screen } from '@testing-library/react-native';
import { searchPlayerWithAutocomplete } from '@/store/scouting/finderOperations';
import { setSearchInputValue } from '@/store/scouting/playerFinderSlice';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { AutocompleteResults } from './AutocompleteResults';

testApi();

test('a finger on a player opens none who takes his place', async () => {
  const store = createStore();
  renderScreen('ScoutPlayers', AutocompleteResults, { store });
  const search = async (text: string) => {
    store.dispatch(setSearchInputValue(text));
    await store.dispatch(searchPlayerWithAutocomplete());
  };
  await act(() => search('zandoval'));
  const row = screen.getByRole('button');
  await act(() => search('antoine'));
  expect(screen.getAllByRole('button')).not.toContain(row);
});
