import { act, render, screen } from '@testing-library/react-native';
import { Image as ExpoImage } from 'expo-image';
import { Freeze } from './Freeze';
import { Image } from './image';

afterEach(() => jest.restoreAllMocks());

test('retries a failed image on iOS after increasing delays of up to a minute, until its page is closed', () => {
  jest.useFakeTimers();
  const reloadAsync = jest.spyOn(ExpoImage.prototype, 'reloadAsync').mockResolvedValue();
  render(<Image source="https://pictures.example/card.png" />);
  const triggerImageError = () => screen.UNSAFE_getByType(ExpoImage).props.onError?.({ error: 'offline' });
  const advanceSeconds = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  triggerImageError();
  advanceSeconds(10);
  expect(reloadAsync).toHaveBeenCalledTimes(1);
  triggerImageError();
  advanceSeconds(10);
  expect(reloadAsync).toHaveBeenCalledTimes(1);
  advanceSeconds(10);
  expect(reloadAsync).toHaveBeenCalledTimes(2);
  for (let minute = 0; minute < 5; minute++) {
    triggerImageError();
    advanceSeconds(60);
  }
  expect(reloadAsync).toHaveBeenCalledTimes(7);
  triggerImageError();
  screen.unmount();
  advanceSeconds(60);
  expect(reloadAsync).toHaveBeenCalledTimes(7);
});

test('retries an image as soon as its page is visible again if the retry was due while the page was covered', async () => {
  jest.useFakeTimers();
  const reloadAsync = jest.spyOn(ExpoImage.prototype, 'reloadAsync').mockResolvedValue();
  const renderPage = (isCovered: boolean) => (
    <Freeze freeze={isCovered}>
      <Image source="https://pictures.example/card.png" />
    </Freeze>
  );
  render(renderPage(false));
  screen.UNSAFE_getByType(ExpoImage).props.onError?.({ error: 'offline' });
  await act(async () => screen.rerender(renderPage(true)));
  await act(async () => jest.advanceTimersByTime(10_000));
  expect(reloadAsync).not.toHaveBeenCalled();
  await act(async () => screen.rerender(renderPage(false)));
  expect(reloadAsync).toHaveBeenCalledTimes(1);
});
