import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';

/** The way to the settings: there must be one whatever the gallery holds. */
export const SettingsButton = () => {
  const write = useWrite();
  const push = useNavigationPush();
  return <IconButton filled neutral icon="Settings" label={write('settings.title')} onPress={() => push('Settings')} />;
};
