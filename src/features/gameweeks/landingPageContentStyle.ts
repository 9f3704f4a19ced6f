import { GLOBAL_VERTICAL_SEPARATOR_SPACE, MAIN_CONTAINER_PADDING } from '@/theme/sizes';

/** Layout shared by the landing page's content and its skeleton. */
export const landingPageContentStyle = {
  gap: GLOBAL_VERTICAL_SEPARATOR_SPACE,
  paddingHorizontal: MAIN_CONTAINER_PADDING,
  paddingVertical: GLOBAL_VERTICAL_SEPARATOR_SPACE,
};
