import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { ThemedView } from '@/components/themed/ThemedView';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppDispatch } from '@/store/store';
import { validateRegistration } from '@/store/user/signIn';
import { upperFirst } from '@/utils/upperFirst';

export const AccountCreation = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  return (
    <ThemedView backgroundColorRef="surface" style={styles.page}>
      <Text role="heading" size="large">
        {translate('login.welcome')}
      </Text>
      <Text>{translate('login.needToAccept')}</Text>
      <Button label={upperFirst(translate('buttons.continue'))} onPress={() => void dispatch(validateRegistration())} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { alignItems: 'center', flex: 1, gap: 16, justifyContent: 'center' } });
