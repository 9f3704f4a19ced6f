import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say a text that has appeared without being asked for. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
