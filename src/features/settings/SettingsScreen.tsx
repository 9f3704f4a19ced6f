import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { IconButton } from '@/kit/buttons/IconButton';
import { isVerticalDrag } from '@/kit/lists/drags';
import { MainContainer } from '@/kit/lists/MainContainer';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppDispatch } from '@/store/store';
import { getUserManagerDetails } from '@/store/user/account';
import { initializeUser, userLoggedOut } from '@/store/user/operations';
import { singleLine } from '@/theme/fonts';
import { ICON_BUTTON_LENGTH, layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { ContactLink, DeleteAccountLink, PrivacyPolicyLink } from './AccountLinks';
import { AppData } from './AppData';
import { CurrencySelector } from './CurrencySelector';
import { GlobalScarcitySelector, LanguagePreference, ThemePickerLink } from './DisplayPreferences';
import { GlobalNotificationsSettings } from './GlobalNotificationsSettings';
import { SettingUserCard } from './SettingUserCard';

const SettingsHeader = () => {
  const t = useT();
  const goBack = useGoBack();
  return (
    <View style={styles.header}>
      <IconButton white icon="Close" onPress={() => goBack()} />
      <Title role="heading" colorRef="white" style={styles.title} {...singleLine}>
        {t('settings.title')}
      </Title>
    </View>
  );
};

const LogoutLink = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  // Shows a loading indicator on the button, because logging out waits for the server.
  const [isLoggingOut, setIsLoggingOut] = useState(false);
  const logOut = () => {
    setIsLoggingOut(true);
    void dispatch(userLoggedOut({ skipRequest: false }));
  };
  return (
    <ThemedView backgroundColorRef="surface" borderColorRef="outlineVariant" style={styles.footer}>
      <FilledButton secondary title={t('settings.logOut')} isLoading={isLoggingOut} onPress={logOut} />
    </ThemedView>
  );
};

/** Settings of the app and the user's account. */
export const SettingsScreen = () => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  useEffect(() => {
    void dispatch(getUserManagerDetails());
    void dispatch(initializeUser());
  }, [dispatch]);
  return (
    <MainContainer>
      <SettingsHeader />
      <StandardPageInnerContainer>
        <ScrollView
          bounces={false}
          onMoveShouldSetResponderCapture={isVerticalDrag}
          contentContainerStyle={styles.cards}
        >
          <SettingUserCard />
          <ScreenSectionTitle label={t('settings.displayPreferences')} />
          <LanguagePreference />
          <ThemePickerLink />
          <GlobalScarcitySelector />
          <CurrencySelector />
          <GlobalNotificationsSettings />
          <ScreenSectionTitle label={translate('settings.contact.title')} />
          <ContactLink />
          <ScreenSectionTitle label={translate('settings.delete.title')} />
          <DeleteAccountLink />
          <PrivacyPolicyLink />
          <AppData />
        </ScrollView>
        <LogoutLink />
      </StandardPageInnerContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.xs,
    height: ICON_BUTTON_LENGTH,
    paddingHorizontal: SPACING.xs,
  },
  title: { flex: 1 },
  cards: { gap: SPACING.s, padding: MAIN_CONTAINER_PADDING },
  footer: { borderTopWidth: 1, padding: MAIN_CONTAINER_PADDING, paddingBottom: SPACING.l + layout.bottomInset },
});
