import { LocalThemes } from '@/constants/filters';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { isOneOf } from '@/utils/isLike';
import { setTheme } from './utilsSlice';

export const restoreTheme = restored(AsyncStorageKeys.Theme, setTheme, isOneOf(LocalThemes));
