import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { webappUrl } from '@/api/apiConfig';
import { TERMS_OF_USE_ENDPOINT } from '@/api/endpoints';
import { UnknownPlayerAvatar } from '@/components/players/UnknownPlayerAvatar';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { Icon } from '@/kit/icons/Icon';
import { RoundImage } from '@/kit/images/RoundImage';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { KeyboardAvoidingContainer } from '@/kit/lists/KeyboardAvoidingContainer';
import { LockedWhileSaving } from '@/kit/sheets/LockedWhileSaving';
import { Body } from '@/kit/text/Body';
import { ErrorText } from '@/kit/text/ErrorText';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { ThemedView } from '@/kit/themed/ThemedView';
import { goToExternalLink } from '@/platform/externalLinks';
import { useAppDispatch, useAppSelector } from '@/store/store';
import {
  selectAccountValidationError,
  selectEmailAddress,
  selectTermsAcceptedTemporary,
} from '@/store/user/authSelectors';
import { setEmailAddress, setTermsAcceptedTemporary } from '@/store/user/authSlice';
import { selectUserEmailAddress, selectUserNickname, selectUserPictureUrl } from '@/store/user/selectors';
import { validateRegistration } from '@/store/user/signIn';
import { singleLineCropped } from '@/theme/fonts';
import { layout, MAIN_CONTAINER_PADDING, HIT_SLOP_PLUS_TEN, SPACING } from '@/theme/sizes';
import { Themes } from '@/theme/themes';

const AVATAR_SIZE = 80;

const Manager = () => {
  const pictureUrl = useAppSelector(selectUserPictureUrl);
  return (
    <View style={styles.manager}>
      <View style={styles.picture}>
        {pictureUrl ? <RoundImage uri={pictureUrl} /> : <UnknownPlayerAvatar size={AVATAR_SIZE} />}
      </View>
      <Title size="small" {...singleLineCropped}>
        {useAppSelector(selectUserNickname)}
      </Title>
    </View>
  );
};

const Email = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const userEmail = useAppSelector(selectUserEmailAddress);
  // Prefills the field only once, so that the user can clear it.
  const isPrefilled = useRef(false);
  useEffect(() => {
    if (!userEmail || isPrefilled.current) return;
    isPrefilled.current = true;
    dispatch(setEmailAddress(userEmail));
  }, [dispatch, userEmail]);
  const label = translate('login.email');
  return (
    <View style={styles.field}>
      <Label size="large">{label}</Label>
      <CustomTextInput
        label={label}
        input={useAppSelector(selectEmailAddress)}
        setInput={(text) => dispatch(setEmailAddress(text))}
        keyboardType="email-address"
        textContentType="emailAddress"
      />
      <Body colorRef="onSurfaceVariant">{translate('login.emailExplanation')}</Body>
    </View>
  );
};

const TermsCheckbox = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const areTermsAccepted = useAppSelector(selectTermsAcceptedTemporary);
  return (
    <View style={styles.terms}>
      <SimpleThemedPressable
        role="checkbox"
        aria-checked={areTermsAccepted}
        aria-label={`${translate('login.acceptTerms1')} ${translate('login.acceptTerms2')}`}
        backgroundColorRef="transparent"
        pressedBackgroundColorRef="transparent"
        hitSlop={HIT_SLOP_PLUS_TEN}
        onPress={() => dispatch(setTermsAcceptedTemporary(!areTermsAccepted))}
        viewStyle={styles.box}
      >
        <Icon
          name={areTermsAccepted ? 'CheckBox' : 'CheckBoxOutlineBlank'}
          colorRef={areTermsAccepted ? 'primary' : 'onSurface'}
        />
      </SimpleThemedPressable>
      <View style={styles.words}>
        <Body>{`${translate('login.acceptTerms1')} `}</Body>
        <Body
          role="link"
          colorRef="primary"
          onPress={() => void goToExternalLink(webappUrl() + TERMS_OF_USE_ENDPOINT)}
          style={styles.link}
        >
          {translate('login.acceptTerms2')}
        </Body>
      </View>
    </View>
  );
};

/**
 * Registration form for users who have signed in but haven't accepted the terms yet. They can't open any other screen.
 */
export const AccountCreation = () => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const areTermsAccepted = useAppSelector(selectTermsAcceptedTemporary);
  const hasRegistrationFailed = useAppSelector(selectAccountValidationError);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const submitRegistration = async () => {
    setIsSubmitting(true);
    await dispatch(validateRegistration());
    setIsSubmitting(false);
  };
  return (
    <ThemedView backgroundColorRef="surface" style={styles.page}>
      <CustomStatusbar style={useSafeTheme() === Themes.dark ? 'light' : 'dark'} />
      <KeyboardAvoidingContainer>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <Title role="heading" style={styles.title}>
            {translate('login.welcome')}
          </Title>
          <Manager />
          <LockedWhileSaving isSaving={isSubmitting}>
            <Email />
          </LockedWhileSaving>
          <TermsCheckbox />
        </ScrollView>
        <View style={styles.footer}>
          {hasRegistrationFailed && <ErrorText text={translate('login.validationError')} />}
          <Body size="small" colorRef="onSurfaceVariant">
            {translate('login.needToAccept')}
          </Body>
          <FilledButton
            primary
            disabled={!areTermsAccepted}
            title={t('buttons.continue')}
            isLoading={isSubmitting}
            onPress={() => void submitRegistration()}
          />
        </View>
      </KeyboardAvoidingContainer>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: layout.bottomInset, paddingTop: layout.topInset },
  form: { gap: SPACING.xl, padding: MAIN_CONTAINER_PADDING },
  title: { textAlign: 'center' },
  manager: { alignItems: 'center', gap: SPACING.s },
  picture: { height: AVATAR_SIZE, width: AVATAR_SIZE },
  field: { gap: SPACING.s },
  box: { marginRight: SPACING.s },
  terms: { alignItems: 'center', flexDirection: 'row' },
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  link: { textDecorationLine: 'underline' },
  footer: { alignItems: 'center', gap: SPACING.s, padding: MAIN_CONTAINER_PADDING },
});
