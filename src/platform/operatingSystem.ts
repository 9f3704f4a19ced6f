import { Platform } from 'react-native';

export const isIos = Platform.OS === 'ios';
export const isBrowser = false;
export const isAndroid = Platform.OS === 'android';
