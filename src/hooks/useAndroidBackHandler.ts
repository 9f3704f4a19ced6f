import { useFocusEffect } from '@react-navigation/native';
import { onAndroidBackPress } from '@/platform/androidBack';

/**
 * Calls `goBack` for Android's back action while the screen is focused. If `goBack` is `undefined`, the screen closes
 * as usual.
 */
export const useAndroidBackHandler = (goBack: (() => void) | undefined) =>
  useFocusEffect(() => goBack && onAndroidBackPress(goBack));
