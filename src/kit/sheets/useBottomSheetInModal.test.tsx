import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { navigationRef } from '@/platform/navigation';
import { renderScreen } from '@/testing/renderScreen';
import { useBottomSheetInModal } from './useBottomSheetInModal';

let close = () => {};
const Sheet = () => {
  const goBack = useGoBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({ onClose: () => goBack('LanguagePicker') });
  useEffect(() => {
    close = closeBottomSheet;
  }, [closeBottomSheet]);
  return <BottomSheet>{null}</BottomSheet>;
};

test('a sheet that closes while another route comes up over it is gone when that one goes', () => {
  renderScreen('LanguagePicker', Sheet);
  const routes = () => navigationRef.getRootState()?.routes;
  act(() => navigationRef.dispatch(StackActions.push('BottomTabNavigator')));
  act(close);
  expect(routes()).toHaveLength(3);
  act(() => navigationRef.goBack());
  expect(routes()).toHaveLength(1);
});
