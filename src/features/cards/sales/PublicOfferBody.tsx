import { TraderPicture } from '@/components/cards/TraderPicture';
import { Sports } from '@/constants/sports';
import { CardHistory } from '@/features/cards/card/CardHistory';
import { CardPowerDetails } from '@/features/cards/card/CardPowerDetails';
import { CardSpecialAttribute } from '@/features/cards/card/CardSpecialAttribute';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useT } from '@/hooks/useT';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import type { CardInfoRecord, OfferDetailsRecord } from '@/records/cards';
import { selectCardInfoLoading } from '@/store/cards/selectors';
import { useAppSelector } from '@/store/store';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { getCardPowerFromAdjustedPowerAfterBuy, hasSeasonBonus } from '@/utils/cards';
import { AskingPrice } from './AskingPrice';
import { CurrentCardValuation } from './CurrentCardValuation';

interface PublicOfferBodyProps {
  data: OfferDetailsRecord;
  /** `undefined` until the info has loaded. */
  cardInfo?: CardInfoRecord['info'];
  /** Refetches the card's info. */
  onRetry: () => void;
}

export const PublicOfferBody = ({ data, cardInfo, onRetry }: PublicOfferBodyProps) => {
  const { offer, manager_sending: seller, players_sent } = data;
  const offeredCard = players_sent?.[0];
  const cardId = offeredCard?.card.TokenId ?? '';
  const t = useT();
  const formatEthPrice = useGlobalEthToCurrencyFormatter();
  const isLoading = useAppSelector((state) => selectCardInfoLoading(state, cardId));
  const cardPower = getCardPowerFromAdjustedPowerAfterBuy(offeredCard?.adjustedPowerAfterBuy);
  return (
    <>
      <CardSpecialAttribute cardInfo={cardInfo} />
      <ScreenSectionTitle label={t('market.offerDetails')} />
      <AskingPrice
        picture={<TraderPicture uri={seller?.PictureUrl} />}
        label={t('utils.byX', { name: seller?.Nickname ?? '' })}
        end={offer.EndingAt}
        price={displayPriceOrDashes(formatEthPrice(offer.ReceiveAmountInWei))}
      />
      <CurrentCardValuation
        inSeason={hasSeasonBonus(cardPower)}
        playerId={offeredCard?.player?.PlayerId ?? ''}
        scarcity={offeredCard?.card.Scarcity}
      />
      {offeredCard?.player?.Sport === Sports.VexaloFootball && <CardPowerDetails cardPower={cardPower} />}
      <ScreenSectionTitle label={t('card.transactionHistory')} />
      {cardInfo ? (
        <CardHistory cardId={cardId} />
      ) : isLoading === false ? (
        <RequestErrorMessage onRetry={onRetry} />
      ) : (
        <ContainerSkeleton width={WIDTH_WITH_PADDING} height={200} />
      )}
    </>
  );
};
