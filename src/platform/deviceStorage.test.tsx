import { deleteItemAsync, getItemAsync } from 'expo-secure-store';

jest.mock('@react-native-async-storage/async-storage', () => ({}));
jest.mock('expo-secure-store', () => ({
  getItemAsync: jest.fn(async () => 'stored'),
  setItemAsync: jest.fn(async () => {}),
  deleteItemAsync: jest.fn(async () => {}),
}));

const { secureStorage } = jest.requireActual<typeof import('./deviceStorage')>('./deviceStorage');

test('the secure storage reads each value only once, and never returns an outdated one', async () => {
  expect(await secureStorage.read('token')).toBe('stored');
  expect(await secureStorage.read('token')).toBe('stored');
  expect(getItemAsync).toHaveBeenCalledTimes(1);
  void secureStorage.write('token', 'new');
  expect(await secureStorage.read('token')).toBe('new');

  const lateRead = secureStorage.read('slug');
  void secureStorage.remove('slug');
  expect(await lateRead).toBeNull();
  expect(await secureStorage.read('slug')).toBeNull();
  expect(deleteItemAsync).toHaveBeenCalledWith('slug');

  // On a phone that hasn't been unlocked yet, reading fails or returns nothing, which may change.
  jest.mocked(getItemAsync).mockResolvedValueOnce(null).mockRejectedValueOnce(new Error('locked'));
  expect(await secureStorage.read('locale')).toBeNull();
  await expect(secureStorage.read('locale')).rejects.toThrow('locked');
  expect(await secureStorage.read('locale')).toBe('stored');
});
