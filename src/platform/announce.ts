import { AccessibilityInfo } from 'react-native';

/** Makes screen readers read out text that has just appeared or changed. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/**
 * Announces text that may appear while a sheet closes. With normal priority, VoiceOver would interrupt it to read the
 * page below.
 */
export const announceWithPriority = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { priority: 'high' });
