import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { FLOATING_FOOTER_HEIGHT, FloatingSheetFooter } from '@/kit/sheets/FloatingSheetFooter';
import { pushInTab } from '@/platform/navigation';

export const LINK_TO_PLAYER_HEIGHT = FLOATING_FOOTER_HEIGHT;

interface LinkToPlayerPageProps {
  playerId: string;
  /** Called before the player's page opens, to close the bottom sheet. */
  onPress: () => void;
}

/** A footer for bottom sheets about a player, with a button that opens the player's page. */
export const LinkToPlayerPage = ({ playerId, onPress }: LinkToPlayerPageProps) => {
  const t = useT();
  return (
    <FloatingSheetFooter>
      <FilledButton
        secondary
        title={t('buttons.viewPlayerInfo')}
        onPress={() => {
          onPress();
          pushInTab('SelectedPlayer', { id: playerId });
        }}
      />
    </FloatingSheetFooter>
  );
};
