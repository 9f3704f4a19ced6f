import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { IconButton } from './buttons/IconButton';

/** The options of a route whose page has a header in the brand's colour. The route adds its title. */
export const commonHeaderOptions: StackNavigationOptions = {
  // In browsers a page would go while a finger scrolls a row or moves a slider.
  gestureEnabled: !isBrowser,
  gestureDirection: 'horizontal',
  headerShown: true,
  headerStyle: { backgroundColor: colors.brandGreen, borderBottomWidth: 0, elevation: 0, shadowOpacity: 0 },
  headerTitleAlign: 'left',
  headerTitleAllowFontScaling: false,
  headerTitleStyle: {
    color: colors.white,
    fontFamily: fonts.families.poppinsSemiBold,
    fontSize: fonts.fitSizes.xl,
    marginRight: SPACING.l,
  },
  // An iPhone would leave room for words beside the arrow, and cut a centred title.
  headerBackButtonDisplayMode: 'minimal',
  headerLeft: ({ onPress }) => (
    <View style={styles.back}>
      <IconButton white icon="ChevronLeft" onPress={onPress} />
    </View>
  ),
};

const styles = StyleSheet.create({ back: { marginLeft: SPACING.xs, marginRight: -SPACING.m } });
