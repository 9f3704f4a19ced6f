import { useKeepAwake as useWakeLock } from 'expo-keep-awake';

/** Keeps the screen on while the component is mounted. Does nothing if the device doesn't support it. */
export const useKeepAwake = () => useWakeLock(undefined, { suppressDeactivateWarnings: true });
