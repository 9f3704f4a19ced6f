import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { LogoColors, QBLoading } from '@/kit/icons/QBLoading';
import { Quillbit } from '@/kit/icons/Quillbit';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { selectIsUnlinkedAccount, selectIsVerifyingAccount, selectIsWrongAccount } from '@/store/user/authSelectors';
import { selectIsConnected } from '@/store/user/selectors';
import { colors } from '@/theme/colors';
import { layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { Themes } from '@/theme/themes';
import { SignIn } from './SignIn';

export const LoginScreen = () => {
  const push = useNavigationPush();
  const isDark = useSafeTheme() === Themes.dark;
  const isVerifying = useAppSelector(selectIsVerifyingAccount);
  const isSignedIn = useAppSelector(selectIsConnected);
  const isUnlinkedAccount = useAppSelector(selectIsUnlinkedAccount);
  const isWrongAccount = useAppSelector(selectIsWrongAccount);
  useEffect(() => {
    if (isUnlinkedAccount) push('AccountExpiredModal');
    if (isWrongAccount) push('LoginFailedModal');
  }, [isUnlinkedAccount, isWrongAccount, push]);

  // Keeps showing the loading indicator after signing in, because on a device the login screen stays visible until the
  // first page is rendered.
  if (isVerifying || isSignedIn) return <WaitingScreen />;
  return (
    <ThemedView backgroundColorRef="surfaceContainerHighest" style={styles.page}>
      <CustomStatusbar hidden />
      <SlidingBackground />
      <View style={styles.logo}>
        <Quillbit color={isDark ? 'white' : colors.brandGreen} />
      </View>
      <SignIn />
    </ThemedView>
  );
};

/** Loading indicator that is shown while the user is being signed in. */
const WaitingScreen = () => (
  <ThemedView backgroundColorRef="secondaryFixed" style={styles.waitingPage}>
    <QBLoading color={LogoColors.green} />
  </ThemedView>
);

const BACKGROUND_PICTURES = {
  [Themes.dark]: require('@/assets/images/loginBackgroundDark.png'),
  [Themes.light]: require('@/assets/images/loginBackground.png'),
};
const BACKGROUND_WIDTH = (layout.height * 2022) / 800;
const getOffsetStyle = (fraction: number) => ({ transform: [{ translateX: -fraction * BACKGROUND_WIDTH }] });

/**
 * Scrolls the background picture in an endless loop. The picture looks the same at the start and end positions, so the
 * jump back isn't visible.
 */
const slideAnimation = {
  animationName: { from: getOffsetStyle(0.255), to: getOffsetStyle(0.76) },
  animationDuration: 10_000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const SlidingBackground = () => (
  <View style={styles.frame}>
    <Animated.View style={[styles.picture, useReducedMotion() ? getOffsetStyle(0.255) : slideAnimation]}>
      <Image source={BACKGROUND_PICTURES[useSafeTheme()]} contentFit="cover" style={StyleSheet.absoluteFill} />
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  logo: { left: MAIN_CONTAINER_PADDING, position: 'absolute', top: layout.topInset + SPACING.l },
  waitingPage: { flex: 1, justifyContent: 'center' },
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: { height: layout.height, width: BACKGROUND_WIDTH },
});
