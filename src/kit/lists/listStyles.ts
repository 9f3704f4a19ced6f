import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { GLOBAL_VERTICAL_SEPARATOR_SPACE, layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** What screens with lists have in common. */
export const listStyles = StyleSheet.create({
  mainContainer: {
    alignItems: 'center',
    backgroundColor: colors.brandGreen,
    flex: 1,
    height: layout.height,
    justifyContent: 'flex-start',
    width: '100%',
  },
  /** An iPhone pulls nothing down that is touched below its content, which therefore fills the list. */
  pullable: { flexGrow: 1 },
  horizontalPadding: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  listContentContainer: { paddingVertical: GLOBAL_VERTICAL_SEPARATOR_SPACE },
  listPaddingBottom: { paddingBottom: GLOBAL_VERTICAL_SEPARATOR_SPACE },
  tabContainer: { paddingTop: SPACING.xs },
  /** Wider than high is also a phone's divided screen, which is no wider than an upright one. */
  landscapeListContainer: { width: '100%' },
});
