import { ImpactFeedbackStyle, impactAsync, selectionAsync } from 'expo-haptics';

// Haptic feedback. Does nothing on devices that can't vibrate.

export const triggerSelectionHaptic = () => void selectionAsync().catch(() => undefined);
export const triggerImpactHaptic = () => void impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined);
