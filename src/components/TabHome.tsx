import { StyleSheet } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { IconButton } from '@/kit/buttons/IconButton';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { upperFirst } from '@/utils/upperFirst';

const TITLES: Record<string, TextKey> = {
  UserGallery: 'bottomBar.gallery',
};

/** The home of a tab that holds no more than its title yet. */
export const TabHome = ({ route }: { route: { name: string } }) => {
  const translate = useTranslate();
  const push = useNavigationPush();
  const title = TITLES[route.name];
  return (
    <ThemedView backgroundColorRef="surface" style={styles.page}>
      <Title role="heading">{title && upperFirst(translate(title))}</Title>
      {route.name === 'UserGallery' && (
        <IconButton
          neutral
          icon="Settings"
          label={upperFirst(translate('settings.title'))}
          onPress={() => push('Settings')}
        />
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { alignItems: 'center', flex: 1, justifyContent: 'center' } });
