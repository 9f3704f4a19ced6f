import { LocalThemes } from '@/constants/filters';
import { upperFirst } from '@/utils/upperFirst';
import { translate } from './translate';

export const getThemes = () =>
  [LocalThemes.Device, LocalThemes.Light, LocalThemes.Dark].map((value) => ({
    name: upperFirst(translate(`settings.theme.${value}`)),
    value,
  }));
