import { GLOBAL_VERTICAL_SEPARATOR_SPACE, MAIN_CONTAINER_PADDING } from '@/theme/sizes';

/** The landing page's title and tiles, and the skeletons that stand in for them. */
export const landingPageColumn = {
  gap: GLOBAL_VERTICAL_SEPARATOR_SPACE,
  paddingHorizontal: MAIN_CONTAINER_PADDING,
  paddingVertical: GLOBAL_VERTICAL_SEPARATOR_SPACE,
};
