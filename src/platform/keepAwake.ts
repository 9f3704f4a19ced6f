import { useKeepAwake as useWakeLock } from 'expo-keep-awake';

/** The phone's screen stays lit for as long as the component is there. Where that can't be had, nothing happens. */
export const useKeepAwake = () => useWakeLock(undefined, { suppressDeactivateWarnings: true });
