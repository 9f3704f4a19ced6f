import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';

export interface HideButtonProps {
  isHidden: boolean;
  hideAction: () => void;
  unHideAction: () => void;
}

/** Hides a lineup or, if it is already hidden, shows it again. */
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
