import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { GAMEWEEK_CENTER_HEADER_HEIGHT } from '@/theme/gameweekCenterSizes';

/** Styles of the header at the top of a screen, which has the brand color and is in front of all other content. */
export const headerStyles = StyleSheet.create({
  headerContainer: {
    backgroundColor: colors.brandGreen,
    height: GAMEWEEK_CENTER_HEADER_HEIGHT,
    justifyContent: 'flex-end',
    position: 'absolute',
    top: 0,
    width: '100%',
    zIndex: 1_000_000,
  },
});
