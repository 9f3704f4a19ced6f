import { useTranslate } from '@/hooks/useTranslate';
import { IconButton } from '@/kit/buttons/IconButton';
import { upperFirst } from '@/utils/upperFirst';

export interface HideButtonProps {
  isHidden: boolean;
  hideAction: () => void;
  unHideAction: () => void;
}

/** Hides a lineup, or brings back a hidden one. */
export const HideButton = ({ isHidden, hideAction, unHideAction }: HideButtonProps) => {
  const translate = useTranslate();
  return (
    <IconButton
      filled
      neutralOpaqueBackground
      icon={isHidden ? 'Visibility' : 'VisibilityOff'}
      label={upperFirst(translate(isHidden ? 'gwCenter.lineups.unhide' : 'gwCenter.lineups.hide'))}
      onPress={isHidden ? unHideAction : hideAction}
    />
  );
};
