import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { TextButton } from '@/kit/buttons/TextButton';
import { Body } from '@/kit/text/Body';
import { Display } from '@/kit/text/Display';
import { ErrorText } from '@/kit/text/ErrorText';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { config } from '@/platform/config';
import { goToExternalLink } from '@/platform/externalLinks';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectLoginErrorMessage, selectLoginUrl } from '@/store/user/authSelectors';
import { loginWithVexalo, resumeSignIn, updateLoginUrl } from '@/store/user/signIn';
import { singleLine } from '@/theme/fonts';
import { layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

export const SignIn = () => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const hasLoginUrl = !!useAppSelector(selectLoginUrl);
  const errorMessage = useAppSelector(selectLoginErrorMessage);
  useFocusEffect(() => {
    if (!hasLoginUrl) void dispatch(updateLoginUrl());
  });
  useEffect(() => void dispatch(resumeSignIn()), [dispatch]);
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.card}>
      <Display role="heading" {...singleLine}>
        {translate('login.shortTitle')}
      </Display>
      <Body size="large">{translate('login.subTitle')}</Body>
      <View style={styles.main}>
        <FilledButton
          primary
          icon="Vexalo"
          title={t('login.withVexalo')}
          onPress={() => void dispatch(loginWithVexalo())}
        />
        {!!errorMessage && <ErrorText text={errorMessage} />}
      </View>
      <View style={styles.newcomers}>
        <Body colorRef="onSurfaceVariant">{translate('login.noAccount')}</Body>
        <TextButton
          primary
          autoWidth
          title={translate('login.vexaloSignUp')}
          onPress={() => void goToExternalLink(config.gameSiteUrl())}
        />
      </View>
      <Divider style={styles.separator} />
      <TextButton title={translate('login.legacyLogin')} onPress={() => push('LoginModal')} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.large,
    marginBottom: layout.bottomInset + MAIN_CONTAINER_PADDING,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: SPACING.l,
    paddingBottom: SPACING.s,
  },
  main: { alignItems: 'center', gap: SPACING.s, marginTop: SPACING.xl },
  newcomers: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginTop: SPACING.s,
  },
  separator: { marginVertical: SPACING.s },
});
