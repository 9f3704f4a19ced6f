import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say a text that has appeared without being asked for. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** The same where a sheet closes meanwhile: VoiceOver goes on to the page below it, and would break off any other text. */
export const announceToTheEnd = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { priority: 'high' });
