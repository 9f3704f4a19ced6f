import { act } from '@testing-library/react-native';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { useLandingPagePrompts } from './useLandingPagePrompts';

const mockPush = jest.fn();
jest.mock('@/hooks/useNavigationPush', () => ({ useNavigationPush: () => mockPush }));
jest.mock('@/platform/storeVersion', () => ({ fetchNewStoreVersion: async () => '2.0' }));

const Page = () => {
  useLandingPagePrompts();
  return null;
};

test('announces a new version only once, although the page is mounted again after a visit to another sport', async () => {
  const store = createStore();
  for (let visit = 1; visit <= 2; visit += 1) {
    const { unmount } = renderScreen('GameweekCenter', Page, { store });
    await act(async () => {});
    unmount();
  }
  expect(mockPush.mock.calls).toEqual([['UpdateAvailableModal', { appVersion: '2.0' }]]);
});
