import { getVexaloCardLink } from '@/api/getVexaloCardLink';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SheetFoot } from '@/kit/sheets/SheetFoot';
import { goToExternalLink } from '@/platform/externalLinks';
import { pushInTab } from '@/platform/navigation';
import type { CardRecord, LiteCardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { getCardFields } from '@/utils/cards';

interface LinkToPlayerAndCardProps {
  card: CardRecord | LiteCardRecord;
  player?: PlayerRecord;
  /** Closes the sheet, before a button leads elsewhere. */
  onPress: () => void;
}

/** The foot of a card's sheet. */
export const LinkToPlayerAndCard = ({ card, player, onPress }: LinkToPlayerAndCardProps) => {
  const write = useWrite();
  const { Season = 0, Scarcity, SerialNumber = 0 } = getCardFields(card);
  return (
    <SheetFoot>
      <FilledButton
        secondary
        title={write('buttons.viewPlayerInfo')}
        disabled={!player}
        onPress={() => {
          onPress();
          pushInTab('SelectedPlayer', { id: player?.PlayerId ?? '' });
        }}
      />
      <FilledButton
        primary
        title={write('buttons.viewCardOnVexalo')}
        disabled={!player?.Slug || !Scarcity}
        onPress={() => {
          onPress();
          void goToExternalLink(getVexaloCardLink(player?.Slug ?? '', Season, Scarcity, SerialNumber, player?.Sport));
        }}
      />
    </SheetFoot>
  );
};
