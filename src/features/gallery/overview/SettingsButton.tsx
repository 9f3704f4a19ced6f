import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { IconButton } from '@/kit/buttons/IconButton';
import { upperFirst } from '@/utils/upperFirst';

/** The way to the settings: there must be one whatever the gallery holds. */
export const SettingsButton = () => {
  const translate = useTranslate();
  const push = useNavigationPush();
  return (
    <IconButton
      filled
      neutral
      icon="Settings"
      label={upperFirst(translate('settings.title'))}
      onPress={() => push('Settings')}
    />
  );
};
