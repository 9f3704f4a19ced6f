import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { PanGestureHandler } from 'react-native-gesture-handler';
import { renderScreen } from '@/testing/renderScreen';
import { ModalScrollView } from './ModalScrollView';

test('a modal can only be closed with a swipe if there is nothing to scroll', () => {
  renderScreen('LoginModal', () => <ModalScrollView />);
  const canSwipe = () => screen.UNSAFE_getAllByType(PanGestureHandler).at(-1)?.props.enabled;
  const scrollView = screen.UNSAFE_getByType(ScrollView);
  fireEvent(scrollView, 'layout', { nativeEvent: { layout: { height: 300 } } });
  fireEvent(scrollView, 'contentSizeChange', 360, 300);
  expect(canSwipe()).toBe(true);
  // The keyboard opens.
  fireEvent(scrollView, 'layout', { nativeEvent: { layout: { height: 200 } } });
  expect(canSwipe()).toBe(false);
});
