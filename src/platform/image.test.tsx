import { act, render, screen } from '@testing-library/react-native';
import { Image as PlainImage } from 'expo-image';
import { Image } from './image';

test('an iPhone asks again for a picture that has failed, ever more rarely, until its page is closed', () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(PlainImage.prototype, 'reloadAsync').mockResolvedValue();
  render(<Image source="https://pictures.example/card.png" />);
  const fail = () => screen.UNSAFE_getByType(PlainImage).props.onError?.({ error: 'offline' });
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  fail();
  pass(10);
  expect(ask).toHaveBeenCalledTimes(1);
  fail();
  pass(10);
  expect(ask).toHaveBeenCalledTimes(1);
  pass(10);
  expect(ask).toHaveBeenCalledTimes(2);
  fail();
  screen.unmount();
  pass(60);
  expect(ask).toHaveBeenCalledTimes(2);
});
