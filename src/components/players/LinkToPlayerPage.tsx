import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SHEET_FOOT_HEIGHT, SheetFoot } from '@/kit/sheets/SheetFoot';
import { pushInTab } from '@/platform/navigation';

export const LINK_TO_PLAYER_HEIGHT = SHEET_FOOT_HEIGHT;

interface LinkToPlayerPageProps {
  playerId: string;
  /** Closes the sheet, before the player's page opens. */
  onPress: () => void;
}

/** The foot of a sheet about a player. */
export const LinkToPlayerPage = ({ playerId, onPress }: LinkToPlayerPageProps) => {
  const write = useWrite();
  return (
    <SheetFoot>
      <FilledButton
        secondary
        title={write('buttons.viewPlayerInfo')}
        onPress={() => {
          onPress();
          pushInTab('SelectedPlayer', { id: playerId });
        }}
      />
    </SheetFoot>
  );
};
