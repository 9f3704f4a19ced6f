import { LocalThemes } from '@/constants/filters';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { isOneOf } from '@/utils/typeChecks';
import { setTheme } from './utilsSlice';

export const restoreTheme = restoreFromStorage(AsyncStorageKeys.Theme, setTheme, isOneOf(LocalThemes));
