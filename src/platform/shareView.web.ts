import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Browsers offer no pictures to other apps. */
export const shareView = async (_view: RefObject<View | null>) => undefined;
