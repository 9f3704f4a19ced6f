import { ImpactFeedbackStyle, impactAsync, selectionAsync } from 'expo-haptics';

// What the finger feels. A phone that cannot shake stays still.

export const feelSelection = () => void selectionAsync().catch(() => undefined);
export const feelImpact = () => void impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined);
