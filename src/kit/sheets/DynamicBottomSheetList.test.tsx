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
const Main = ({ openList }: MainComponentProps) => (
  <>
    <SubModalButton title="Club" onPress={() => openList({ listIndex: 0 })} />
    <SubModalButton title="Rivals" onPress={() => openList({ listIndex: 1 })} />
  </>
);
const onPressItem = jest.fn();
const list = { items, withSearch: true, searchPlaceholder: 'Search a club', onPressItem };
const Filters = () => (
  <DynamicBottomSheetList
    mainTitle="Filters"
    MainComponent={Main}
    lists={[
      { ...list, id: 'club', title: 'Club list' },
      { ...list, id: 'rivals', title: 'Rival list', multiChoice: true },
    ]}
    onClose={() => {}}
  />
);

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const title = () => screen.queryByRole('heading')?.props.children;
const search = async (text: string) => {
  await press('Search');
  fireEvent.changeText(await screen.findByLabelText('Search a club'), text);
};

test('a single choice ends the search and leads back, many choices stay', async () => {
  renderScreen('PlayerFinderFiltersModal', Filters);
  await press('Club');
  await search('sao');
  expect(screen.queryByText('Lyon')).toBeNull();
  fireEvent.press(await screen.findByText('São Paulo'));
  expect(title()).toBe('Filters');

  await press('Rivals');
  expect(title()).toBe('Rival list');
  fireEvent.press(await screen.findByText('Lyon'));
  expect(title()).toBe('Rival list');
  expect(onPressItem.mock.calls.map(([value]) => value)).toEqual(['sao', 'ol']);

  await search('nowhere');
  expect(screen.queryByText('No results found')).not.toBeNull();
});

test('a list takes the place of the keyboard', async () => {
  renderScreen('PlayerFinderFiltersModal', Filters);
  const row = await screen.findByRole('button', { name: 'Club' });
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  fireEvent.press(row);
  expect(dismiss).toHaveBeenCalled();
});

test('a sheet opens on its main page, however the last one went', async () => {
  const store = createStore();
  store.dispatch(setDynamicBottomSheetIndexDisplayed(1));
  store.dispatch(setDynamicBottomSheetSearchInput('sao'));
  renderScreen('PlayerFinderFiltersModal', Filters, { store });
  expect(title()).toBe('Filters');
  await press('Club');
  await screen.findByText('Lyon');
});

test('Android’s own "back" leads from a list to the main page', async () => {
  const answers = jest.spyOn(BackHandler, 'addEventListener');
  renderScreen('PlayerFinderFiltersModal', Filters);
  await press('Club');
  act(() => void answers.mock.lastCall?.[1]({} as never));
  expect(title()).toBe('Filters');
});
