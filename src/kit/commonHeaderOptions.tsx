import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { isIos } from '@/platform/operatingSystem';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { IconButton } from './buttons/IconButton';

/** Navigation options for pages with a header in the brand color. Each page sets its own title. */
export const commonHeaderOptions: StackNavigationOptions = {
  // Only on iOS. Elsewhere, scrolling a row or moving a slider would also swipe the page away.
  gestureEnabled: isIos,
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
  // Without this, iOS reserves space for text next to the back arrow and truncates a centered title.
  headerBackButtonDisplayMode: 'minimal',
  headerLeft: ({ onPress }) => (
    <View style={styles.back}>
      <IconButton white icon="ChevronLeft" onPress={onPress} />
    </View>
  ),
};

const styles = StyleSheet.create({ back: { marginLeft: SPACING.xs, marginRight: -SPACING.m } });
