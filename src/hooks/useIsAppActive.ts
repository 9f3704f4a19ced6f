import { useSyncExternalStore } from 'react';
import { isAppActive, onAppStateChange } from '@/platform/appState';

/** Whether the app is in front of the manager; follows it as he leaves and comes back. */
export const useIsAppActive = () => useSyncExternalStore(onAppStateChange, isAppActive);
