import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';

export interface HideButtonProps {
  isHidden: boolean;
  hideAction: () => void;
  unHideAction: () => void;
}

/** A button that hides a lineup, or shows it again if it is hidden. */
export const HideButton = ({ isHidden, hideAction, unHideAction }: HideButtonProps) => {
  const t = useT();
  return (
    <IconButton
      filled
      neutralOpaqueBackground
      icon={isHidden ? 'Visibility' : 'VisibilityOff'}
      label={t(isHidden ? 'gwCenter.lineups.unhide' : 'gwCenter.lineups.hide')}
      onPress={isHidden ? unHideAction : hideAction}
    />
  );
};
