import { useSyncExternalStore } from 'react';
import { isAppActive, onAppStateChange } from '@/platform/appState';

/** Whether the app is in the foreground. Re-renders when that changes. */
export const useIsAppActive = () => useSyncExternalStore(onAppStateChange, isAppActive);
