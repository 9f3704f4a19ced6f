import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList, ScrollView, Text } from 'react-native';
import { render } from '@/testing/render';
import { Carousel } from './Carousel';

const PAGES = ['Keepers', 'Defenders', 'Forwards'];
const Positions = () => {
  const [index, setIndex] = useState(0);
  return (
    <>
      {PAGES.map((name, page) => (
        <Text key={name} role="radio" aria-checked={page === index} onPress={() => setIndex(page)}>
          {name}
        </Text>
      ))}
      <Carousel data={PAGES} keyExtractor={String} renderItem={() => null} index={index} onPageShown={setIndex} />
    </>
  );
};
const press = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const chosen = () => screen.getByRole('radio', { checked: true }).props.children;

test('while the pages slide to a choice, another one counts, and a finger that holds them undoes it', () => {
  const go = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});
  render(<Positions />);
  press('Forwards');
  press('Keepers');
  expect(go).toHaveBeenLastCalledWith({ index: 0, animated: true });

  press('Forwards');
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'scrollBeginDrag');
  expect(chosen()).toBe('Keepers');
});
