import { act, render, screen } from '@testing-library/react-native';
import { Image as PlainImage } from 'expo-image';
import { Freeze } from './Freeze';
import { Image } from './image';

afterEach(() => jest.restoreAllMocks());

test('an iPhone asks again for a picture that has failed, ever more rarely but each minute, until its page is closed', () => {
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
  for (let minute = 0; minute < 5; minute++) {
    fail();
    pass(60);
  }
  expect(ask).toHaveBeenCalledTimes(7);
  fail();
  screen.unmount();
  pass(60);
  expect(ask).toHaveBeenCalledTimes(7);
});

test('a picture whose turn comes while another page covers it is asked for as soon as it is seen again', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(PlainImage.prototype, 'reloadAsync').mockResolvedValue();
  const page = (isCovered: boolean) => (
    <Freeze freeze={isCovered}>
      <Image source="https://pictures.example/card.png" />
    </Freeze>
  );
  render(page(false));
  screen.UNSAFE_getByType(PlainImage).props.onError?.({ error: 'offline' });
  await act(async () => screen.rerender(page(true)));
  await act(async () => jest.advanceTimersByTime(10_000));
  expect(ask).not.toHaveBeenCalled();
  await act(async () => screen.rerender(page(false)));
  expect(ask).toHaveBeenCalledTimes(1);
});
