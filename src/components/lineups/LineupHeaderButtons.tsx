import { useNavigationPush } from '@/hooks/useNavigationPush';
import { IconButton } from '@/kit/buttons/IconButton';

export interface LineupHeaderButtonsProps {
  lineupId?: string;
  /** Where it stands in the list that shares it. */
  lineupIndex?: number;
  tournamentId?: string;
  tournamentName?: string;
  /** The manager has hidden it. */
  isHidden?: boolean;
  /** The lineup is shown in a sheet of its own. */
  fromDetailedModal?: boolean;
  /** The card is being made a picture: no button belongs on it. */
  sharing?: boolean;
  /** False for a button that shares at once, in place of the menu. */
  showHideBtn?: boolean;
  onPressShareButton?: () => void;
}

export const LineupHeaderButtons = ({
  lineupId,
  lineupIndex,
  tournamentId,
  tournamentName,
  isHidden,
  fromDetailedModal = false,
  sharing = false,
  showHideBtn = true,
  onPressShareButton,
}: LineupHeaderButtonsProps) => {
  const push = useNavigationPush();
  if (sharing) return null;
  if (!showHideBtn) return <IconButton small dim icon="IosShare" onPress={onPressShareButton} />;
  const openMenu = () =>
    push('ShareLineupMenuModal', {
      fromDetailedModal,
      isHidden,
      lineupId,
      lineupIndex,
      title: tournamentName,
      tournamentId,
    });
  return <IconButton small filled dim icon="MoreHoriz" onPress={openMenu} />;
};
