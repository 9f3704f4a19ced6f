import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import type { CardInfoRecord } from '@/records/cards';
import { getCardPowerFromAdjustedPowerAfterBuy } from '@/utils/cards';
import { upperFirst } from '@/utils/upperFirst';
import { CardHistory } from './CardHistory';
import { CardPowerDetails } from './CardPowerDetails';
import { CardSpecialAttribute } from './CardSpecialAttribute';

interface CardModalBodyProps {
  cardId: string;
  cardInfo: CardInfoRecord;
}

export const CardModalBody = ({ cardId, cardInfo: { info } }: CardModalBodyProps) => {
  const translate = useTranslate();
  return (
    <>
      <CardSpecialAttribute cardInfo={info} />
      <ScreenSectionTitle label={upperFirst(translate('card.transactionHistory'))} />
      <CardHistory cardId={cardId} />
      {info.player?.Sport === Sports.VexaloFootball && (
        <CardPowerDetails cardPower={getCardPowerFromAdjustedPowerAfterBuy(info.powerBreakdown)} />
      )}
    </>
  );
};
