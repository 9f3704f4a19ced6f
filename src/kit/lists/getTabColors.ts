import type { ColorRef } from '@/theme/themeColors';

interface TabColors {
  background: ColorRef;
  pressed: ColorRef;
  label: ColorRef;
  activeLabel: ColorRef;
}

/** Returns the colors of a tab on a page or, with `onSecondary`, on a header in the brand color. */
export const getTabColors = (onSecondary: boolean): TabColors =>
  onSecondary
    ? { background: 'secondaryFixed', pressed: 'neutral100A15', label: 'neutral100A70', activeLabel: 'white' }
    : {
        background: 'surface',
        pressed: 'containersSurfacePressPrimaryTint',
        label: 'onSurfaceVariant',
        activeLabel: 'onSurface',
      };
