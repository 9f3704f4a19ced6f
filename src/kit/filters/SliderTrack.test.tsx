import { fireEvent, screen } from '@testing-library/react-native';
import { announce } from '@/platform/announce';
import { render } from '@/testing/render';
import { SliderTrack } from './SliderTrack';

jest.mock('@/platform/operatingSystem', () => ({ isIos: false, isAndroid: true }));
jest.mock('@/platform/announce', () => ({ announce: jest.fn() }));

test('Android phones are told what a slider is moved to', () => {
  render(<SliderTrack label="Age" min={15} max={45} low={18} onChange={() => {}} width={200} />);
  fireEvent(screen.getByLabelText('Age'), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(announce).toHaveBeenCalledWith('19');
});
