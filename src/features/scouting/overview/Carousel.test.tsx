import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList, ScrollView, Text } from 'react-native';
import { render } from '@/testing/render';
import { Carousel } from './Carousel';

const POSITION_NAMES = ['Keepers', 'Defenders', 'Forwards'];
const PositionCarousel = () => {
  const [index, setIndex] = useState(0);
  return (
    <>
      {POSITION_NAMES.map((name, pageIndex) => (
        <Text key={name} role="radio" aria-checked={pageIndex === index} onPress={() => setIndex(pageIndex)}>
          {name}
        </Text>
      ))}
      <Carousel
        data={POSITION_NAMES}
        keyExtractor={String}
        renderItem={() => null}
        index={index}
        onPageShown={setIndex}
      />
    </>
  );
};
const pressPosition = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const getSelectedPosition = () => screen.getByRole('radio', { checked: true }).props.children;

test('accepts another selection or a drag while it scrolls to a page', () => {
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});
  render(<PositionCarousel />);
  pressPosition('Forwards');
  pressPosition('Keepers');
  expect(scrollToIndex).toHaveBeenLastCalledWith({ index: 0, animated: true });

  pressPosition('Forwards');
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'scrollBeginDrag');
  expect(getSelectedPosition()).toBe('Keepers');
});
