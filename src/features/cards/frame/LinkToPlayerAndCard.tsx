import { getVexaloCardLink } from '@/api/getVexaloCardLink';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { FloatingSheetFooter } from '@/kit/sheets/FloatingSheetFooter';
import { goToExternalLink } from '@/platform/externalLinks';
import { pushInTab } from '@/platform/navigation';
import type { CardRecord, LiteCardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { toFullCardFields } from '@/utils/cards';

interface LinkToPlayerAndCardProps {
  card: CardRecord | LiteCardRecord;
  player?: PlayerRecord;
  /** Closes the bottom sheet before a link is opened. */
  onPress: () => void;
}

/** Footer of a card's bottom sheet, with links to the player and to the card on Vexalo. */
export const LinkToPlayerAndCard = ({ card, player, onPress }: LinkToPlayerAndCardProps) => {
  const t = useT();
  const { Season = 0, Scarcity, SerialNumber = 0 } = toFullCardFields(card);
  return (
    <FloatingSheetFooter>
      <FilledButton
        secondary
        title={t('buttons.viewPlayerInfo')}
        disabled={!player}
        onPress={() => {
          onPress();
          pushInTab('SelectedPlayer', { id: player?.PlayerId ?? '' });
        }}
      />
      <FilledButton
        primary
        title={t('buttons.viewCardOnVexalo')}
        disabled={!player?.Slug || !Scarcity}
        onPress={() => {
          onPress();
          void goToExternalLink(getVexaloCardLink(player?.Slug ?? '', Season, Scarcity, SerialNumber, player?.Sport));
        }}
      />
    </FloatingSheetFooter>
  );
};
