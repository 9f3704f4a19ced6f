import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton, type ToggleIconButtonProps } from '@/kit/buttons/ToggleIconButton';
import { getGameNotifications } from '@/store/notifications/gameOperations';
import { checkAndPromptNotificationsPermissions } from '@/store/notifications/operations';
import { selectAreGameNotificationsEnabled } from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

export interface GameNotificationsButtonProps extends Pick<
  ToggleIconButtonProps,
  'closed' | 'small' | 'dim' | 'white'
> {
  gameId: string;
  /** The names of both teams. */
  matchName: string;
}

/** A bell that shows whether any notifications are enabled for a game, and opens their settings. */
export const GameNotificationsButton = ({ gameId, matchName, ...buttonProps }: GameNotificationsButtonProps) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const openSettings = () => {
    void dispatch(checkAndPromptNotificationsPermissions());
    void dispatch(getGameNotifications(gameId));
    push('GameNotifications', { gameId, matchName });
  };
  return (
    <ToggleIconButton
      of={matchName}
      {...buttonProps}
      icon={ToggleButtonIcons.Notifications}
      active={useAppSelector((state) => selectAreGameNotificationsEnabled(state, gameId))}
      onPress={openSettings}
    />
  );
};
