import type { ColorRef } from '@/theme/themeColors';

interface TabColors {
  background: ColorRef;
  pressed: ColorRef;
  label: ColorRef;
  activeLabel: ColorRef;
}

/** On the page's own ground, or on the header's colour. */
export const tabColors = (onSecondary: boolean): TabColors =>
  onSecondary
    ? { background: 'secondaryFixed', pressed: 'neutral100A15', label: 'neutral100A70', activeLabel: 'white' }
    : {
        background: 'surface',
        pressed: 'containersSurfacePressPrimaryTint',
        label: 'onSurfaceVariant',
        activeLabel: 'onSurface',
      };
