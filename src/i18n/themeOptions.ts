import { LocalThemes } from '@/constants/filters';
import { optionOf } from './optionOf';

export const getThemes = () =>
  [LocalThemes.Device, LocalThemes.Light, LocalThemes.Dark].map((value) => optionOf(value, `settings.theme.${value}`));
