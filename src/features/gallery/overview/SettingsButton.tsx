import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';

/** Opens the settings. The gallery shows this button even while it is loading or after it failed to load. */
export const SettingsButton = () => {
  const t = useT();
  const push = useNavigationPush();
  return <IconButton filled neutral icon="Settings" label={t('settings.title')} onPress={() => push('Settings')} />;
};
