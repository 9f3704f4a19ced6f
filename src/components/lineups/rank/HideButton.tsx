import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';

export interface HideButtonProps {
  isHidden: boolean;
  hideAction: () => void;
  unHideAction: () => void;
}

/** Hides a lineup, or brings back a hidden one. */
export const HideButton = ({ isHidden, hideAction, unHideAction }: HideButtonProps) => {
  const write = useWrite();
  return (
    <IconButton
      filled
      neutralOpaqueBackground
      icon={isHidden ? 'Visibility' : 'VisibilityOff'}
      label={write(isHidden ? 'gwCenter.lineups.unhide' : 'gwCenter.lineups.hide')}
      onPress={isHidden ? unHideAction : hideAction}
    />
  );
};
