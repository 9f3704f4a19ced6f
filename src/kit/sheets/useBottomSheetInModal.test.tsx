import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { navigationRef } from '@/platform/navigation';
import { renderScreen } from '@/testing/renderScreen';
import { useBottomSheetInModal } from './useBottomSheetInModal';

let closeSheet = () => {};
const Sheet = () => {
  const goBack = useGoBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({ onClose: () => goBack('LanguagePicker') });
  useEffect(() => {
    closeSheet = closeBottomSheet;
  }, [closeBottomSheet]);
  return <BottomSheet>{null}</BottomSheet>;
};

test('removes the route of a sheet that was closed while covered, as soon as the route above it closes', () => {
  renderScreen('LanguagePicker', Sheet);
  const getRoutes = () => navigationRef.getRootState()?.routes;
  act(() => navigationRef.dispatch(StackActions.push('BottomTabNavigator')));
  act(closeSheet);
  expect(getRoutes()).toHaveLength(3);
  act(() => navigationRef.goBack());
  expect(getRoutes()).toHaveLength(1);
});
