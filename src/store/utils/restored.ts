import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { setTheme } from './utilsSlice';

export const restoreTheme = restored(AsyncStorageKeys.Theme, setTheme);
