import { Label } from '@/kit/text/Label';
import type { CardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { singleLineCropped } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { getSerialNumberText } from '@/utils/scarcities';

/** A card's serial number and season, such as "12/1000 (2026)". */
export const CardSerial = ({ card, sport }: { card: CardRecord; sport?: PlayerRecord['Sport'] }) =>
  card.SerialNumber ? (
    <Label colorRef={getScarcityColorRef(card.Scarcity)} {...singleLineCropped}>
      {[getSerialNumberText(card, sport || undefined), card.Season && `(${card.Season})`].filter(Boolean).join(' ')}
    </Label>
  ) : null;
