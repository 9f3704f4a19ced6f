import { useFocusEffect } from '@react-navigation/native';
import { onAndroidBack } from '@/platform/androidBack';

/** Handles Android's back action while the screen is focused. Without `goBack`, the screen closes as usual. */
export const useAndroidBack = (goBack: (() => void) | undefined) =>
  useFocusEffect(() => goBack && onAndroidBack(goBack));
