import { LocalThemes } from '@/constants/filters';
import { toOption } from './toOption';

export const getThemes = () =>
  [LocalThemes.Device, LocalThemes.Light, LocalThemes.Dark].map((value) => toOption(value, `settings.theme.${value}`));
