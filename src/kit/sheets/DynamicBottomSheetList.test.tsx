import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler, Keyboard } from 'react-native';
import { setDynamicBottomSheetIndexDisplayed, setDynamicBottomSheetSearchInput } from '@/store/sheets/filterSheetSlice';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { DynamicBottomSheetList, type MainComponentProps } from './DynamicBottomSheetList';
import { SubModalButton } from './SubModalButton';

const items = [
  { name: 'São Paulo', value: 'sao' },
  { name: 'Lyon', value: 'ol' },
];
const MainPage = ({ openList }: MainComponentProps) => (
  <>
    <SubModalButton title="Club" onPress={() => openList({ listIndex: 0 })} />
    <SubModalButton title="Rivals" onPress={() => openList({ listIndex: 1 })} />
  </>
);
const onPressItem = jest.fn();
const listProps = { items, withSearch: true, searchPlaceholder: 'Search a club', onPressItem };
const FilterSheet = () => (
  <DynamicBottomSheetList
    mainTitle="Filters"
    MainComponent={MainPage}
    lists={[
      { ...listProps, id: 'club', title: 'Club list' },
      { ...listProps, id: 'rivals', title: 'Rival list', multiChoice: true },
    ]}
    onClose={() => {}}
  />
);

const pressButton = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const getTitle = () => screen.queryByRole('heading')?.props.children;
const search = async (text: string) => {
  await pressButton('Search');
  fireEvent.changeText(await screen.findByLabelText('Search a club'), text);
};

test('closes a list and clears its search after a single choice, but keeps a multiple choice open', async () => {
  renderScreen('PlayerFinderFiltersModal', FilterSheet);
  await pressButton('Club');
  await search('sao');
  expect(screen.queryByText('Lyon')).toBeNull();
  fireEvent.press(await screen.findByText('São Paulo'));
  expect(getTitle()).toBe('Filters');

  await pressButton('Rivals');
  expect(getTitle()).toBe('Rival list');
  fireEvent.press(await screen.findByText('Lyon'));
  expect(getTitle()).toBe('Rival list');
  expect(onPressItem.mock.calls.map(([value]) => value)).toEqual(['sao', 'ol']);

  await search('nowhere');
  expect(screen.queryByText('No results found')).not.toBeNull();
});

test('closes the keyboard when a list opens', async () => {
  renderScreen('PlayerFinderFiltersModal', FilterSheet);
  const row = await screen.findByRole('button', { name: 'Club' });
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  fireEvent.press(row);
  expect(dismiss).toHaveBeenCalled();
});

test('opens on the main page, even if the previous sheet was closed while it showed a list', async () => {
  const store = createStore();
  store.dispatch(setDynamicBottomSheetIndexDisplayed(1));
  store.dispatch(setDynamicBottomSheetSearchInput('sao'));
  renderScreen('PlayerFinderFiltersModal', FilterSheet, { store });
  expect(getTitle()).toBe('Filters');
  await pressButton('Club');
  await screen.findByText('Lyon');
});

test("returns from a list to the main page with Android's back button", async () => {
  const addListener = jest.spyOn(BackHandler, 'addEventListener');
  renderScreen('PlayerFinderFiltersModal', FilterSheet);
  await pressButton('Club');
  act(() => void addListener.mock.lastCall?.[1]({} as never));
  expect(getTitle()).toBe('Filters');
});
