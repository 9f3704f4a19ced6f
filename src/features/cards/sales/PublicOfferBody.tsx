import { DealerPicture } from '@/components/cards/DealerPicture';
import { Sports } from '@/constants/sports';
import { CardHistory } from '@/features/cards/card/CardHistory';
import { CardPowerDetails } from '@/features/cards/card/CardPowerDetails';
import { CardSpecialAttribute } from '@/features/cards/card/CardSpecialAttribute';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import type { CardInfoRecord, OfferDetailsRecord } from '@/records/cards';
import { selectCardInfoLoading } from '@/store/cards/selectors';
import { useAppSelector } from '@/store/store';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { getCardPowerFromAdjustedPowerAfterBuy, getPowerIsInSeason } from '@/utils/cards';
import { AskedPrice } from './AskedPrice';
import { CurrentCardValuation } from './CurrentCardValuation';

interface PublicOfferBodyProps {
  data: OfferDetailsRecord;
  /** Nothing while it loads, or when that failed. */
  cardInfo?: CardInfoRecord['info'];
  /** Asks for it again. */
  onRetry: () => void;
}

export const PublicOfferBody = ({ data, cardInfo, onRetry }: PublicOfferBodyProps) => {
  const { offer, manager_sending: seller, players_sent } = data;
  const entry = players_sent?.[0];
  const cardId = entry?.card.TokenId ?? '';
  const write = useWrite();
  const formatEthPrice = useGlobalEthToCurrencyFormatter();
  const isLoading = useAppSelector((state) => selectCardInfoLoading(state, cardId));
  const cardPower = getCardPowerFromAdjustedPowerAfterBuy(entry?.adjustedPowerAfterBuy);
  return (
    <>
      <CardSpecialAttribute cardInfo={cardInfo} />
      <ScreenSectionTitle label={write('market.offerDetails')} />
      <AskedPrice
        picture={<DealerPicture uri={seller?.PictureUrl} />}
        label={write('utils.byX', { name: seller?.Nickname ?? '' })}
        end={offer.EndingAt}
        price={displayPriceOrDashes(formatEthPrice(offer.ReceiveAmountInWei))}
      />
      <CurrentCardValuation
        inSeason={getPowerIsInSeason(cardPower)}
        playerId={entry?.player?.PlayerId ?? ''}
        scarcity={entry?.card.Scarcity}
      />
      {entry?.player?.Sport === Sports.VexaloFootball && <CardPowerDetails cardPower={cardPower} />}
      <ScreenSectionTitle label={write('card.transactionHistory')} />
      {cardInfo ? (
        <CardHistory cardId={cardId} />
      ) : isLoading === false ? (
        <RequestFailure onRetry={onRetry} />
      ) : (
        <ContainerSkeleton width={WIDTH_WITH_PADDING} height={200} />
      )}
    </>
  );
};
