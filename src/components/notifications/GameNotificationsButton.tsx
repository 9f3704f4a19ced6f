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
  /** Both teams. */
  matchName: string;
}

/** The bell of a game: whether it rings for anything, and the way to what for. */
export const GameNotificationsButton = ({ gameId, matchName, ...look }: GameNotificationsButtonProps) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const open = () => {
    void dispatch(checkAndPromptNotificationsPermissions());
    void dispatch(getGameNotifications(gameId));
    push('GameNotifications', { gameId, matchName });
  };
  return (
    <ToggleIconButton
      of={matchName}
      {...look}
      icon={ToggleButtonIcons.Notifications}
      active={useAppSelector((state) => selectAreGameNotificationsEnabled(state, gameId))}
      onPress={open}
    />
  );
};
