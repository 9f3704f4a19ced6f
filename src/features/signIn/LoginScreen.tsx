import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { Quillbit } from '@/kit/icons/Quillbit';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppSelector } from '@/store/store';
import { selectIsUnlinkedAccount, selectIsVerifyingAccount, selectIsWrongAccount } from '@/store/user/authSelectors';
import { layout, MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { Themes } from '@/theme/themes';
import { SignIn } from './SignIn';
import { SlidingCards } from './SlidingCards';
import { WaitingScreen } from './WaitingScreen';

export const LoginScreen = () => {
  const push = useNavigationPush();
  const isDark = useSafeTheme() === Themes.dark;
  const isVerifying = useAppSelector(selectIsVerifyingAccount);
  const isUnlinked = useAppSelector(selectIsUnlinkedAccount);
  const isWrong = useAppSelector(selectIsWrongAccount);
  useEffect(() => {
    if (isUnlinked) push('AccountExpiredModal');
    if (isWrong) push('LoginFailedModal');
  }, [isUnlinked, isWrong, push]);

  if (isVerifying) return <WaitingScreen />;
  return (
    <ThemedView backgroundColorRef="surfaceContainerHighest" style={styles.page}>
      <CustomStatusbar hidden />
      <SlidingCards />
      <View style={styles.logo}>
        <Quillbit color={isDark ? 'white' : undefined} />
      </View>
      <SignIn />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  logo: { left: MAIN_CONTAINER_PADDING, position: 'absolute', top: layout.topInset + SPACING.l },
});
