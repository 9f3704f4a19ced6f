import { useFocusEffect } from '@react-navigation/native';
import { onAndroidBack } from '@/platform/androidBack';

/** Answers Android's own "back" while the screen is on top. Without a function it takes the screen away, as elsewhere. */
export const useAndroidBack = (goBack: (() => void) | undefined) =>
  useFocusEffect(() => goBack && onAndroidBack(goBack));
