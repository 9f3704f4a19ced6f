import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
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
  const write = useWrite();
  return (
    <>
      <CardSpecialAttribute cardInfo={info} />
      <ScreenSectionTitle label={write('card.transactionHistory')} />
      <CardHistory cardId={cardId} />
      {info.player?.Sport === Sports.VexaloFootball && (
        <CardPowerDetails cardPower={getCardPowerFromAdjustedPowerAfterBuy(info.powerBreakdown)} />
      )}
    </>
  );
};
