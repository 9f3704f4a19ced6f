import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { ThemedView } from '@/components/themed/ThemedView';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectLoginErrorMessage, selectLoginUrl } from '@/store/user/authSelectors';
import { loginWithVexalo, updateLoginUrl } from '@/store/user/signIn';
import { upperFirst } from '@/utils/upperFirst';

export const LoginScreen = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const isPageKnown = !!useAppSelector(selectLoginUrl);
  const error = useAppSelector(selectLoginErrorMessage);
  useEffect(() => {
    if (!isPageKnown) void dispatch(updateLoginUrl());
  }, [dispatch, isPageKnown]);
  return (
    <ThemedView backgroundColorRef="surface" style={styles.page}>
      <Text role="heading" size="large">
        {translate('login.shortTitle')}
      </Text>
      <Button label={upperFirst(translate('login.withVexalo'))} onPress={() => void dispatch(loginWithVexalo())} />
      {!!error && <Text colorRef="error">{error}</Text>}
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { alignItems: 'center', flex: 1, gap: 16, justifyContent: 'center' } });
