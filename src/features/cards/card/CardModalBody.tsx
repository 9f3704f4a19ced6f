import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import type { CardInfoRecord } from '@/records/cards';
import { getCardPowerFromAdjustedPowerAfterBuy } from '@/utils/cards';
import { CardHistory } from './CardHistory';
import { CardPowerDetails } from './CardPowerDetails';
import { CardSpecialAttribute } from './CardSpecialAttribute';

interface CardModalBodyProps {
  cardId: string;
  cardInfo: CardInfoRecord;
}

export const CardModalBody = ({ cardId, cardInfo: { info } }: CardModalBodyProps) => {
  const t = useT();
  return (
    <>
      <CardSpecialAttribute cardInfo={info} />
      <ScreenSectionTitle label={t('card.transactionHistory')} />
      <CardHistory cardId={cardId} />
      {info.player?.Sport === Sports.VexaloFootball && (
        <CardPowerDetails cardPower={getCardPowerFromAdjustedPowerAfterBuy(info.powerBreakdown)} />
      )}
    </>
  );
};
