import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from '@/platform/image';
import { shareView } from '@/platform/shareView';
import { setSharingLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { createStore } from '@/store/store';
import { render } from '@/testing/render';
import { ShareableLineupSummary } from './ShareableLineupSummary';

jest.mock('@/platform/shareView');

test("waits for the field's image before sharing the lineup", async () => {
  const store = createStore();
  store.dispatch(setSharingLineup(true));
  render(<ShareableLineupSummary tournament="" gameweekNumber="" rows={[]} renderCard={() => undefined} />, store);
  await act(async () => {});
  expect(shareView).not.toHaveBeenCalled();
  await act(async () => fireEvent(screen.UNSAFE_getByType(Image), 'loadEnd'));
  expect(shareView).toHaveBeenCalled();
});
