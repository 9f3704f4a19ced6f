import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { GLOBAL_VERTICAL_SEPARATOR_SPACE, layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** Styles shared by screens and lists. */
export const listStyles = StyleSheet.create({
  mainContainer: {
    alignItems: 'center',
    backgroundColor: colors.brandGreen,
    flex: 1,
    height: layout.height,
    justifyContent: 'flex-start',
    width: '100%',
  },
  /**
   * Stretches the content to the height of the list, because iOS ignores a pull to refresh that starts in the empty
   * area below the content.
   */
  pullable: { flexGrow: 1 },
  horizontalPadding: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  listContentContainer: { paddingVertical: GLOBAL_VERTICAL_SEPARATOR_SPACE },
  listPaddingBottom: { paddingBottom: GLOBAL_VERTICAL_SEPARATOR_SPACE },
  tabContainer: { paddingTop: SPACING.xs },
  /**
   * Fills the available width. A fixed landscape width would be wrong in split-screen mode, which counts as landscape
   * although the window is no wider than in portrait.
   */
  landscapeListContainer: { width: '100%' },
});
