import { act, screen } from '@testing-library/react-native';
import { searchPlayerWithAutocomplete } from '@/store/scouting/finderOperations';
import { setSearchInputValue } from '@/store/scouting/playerFinderSlice';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { AutocompleteResults } from './AutocompleteResults';

testApi();

test("doesn't reuse a result's row for another player", async () => {
  const store = createStore();
  renderScreen('ScoutPlayers', AutocompleteResults, { store });
  const searchPlayer = async (text: string) => {
    store.dispatch(setSearchInputValue(text));
    await store.dispatch(searchPlayerWithAutocomplete());
  };
  await act(() => searchPlayer('zandoval'));
  const row = screen.getByRole('button');
  await act(() => searchPlayer('antoine'));
  expect(screen.getAllByRole('button')).not.toContain(row);
});
