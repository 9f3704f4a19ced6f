import { CardPowerDetails } from '@/features/cards/card/CardPowerDetails';
import { useHasEnded } from '@/hooks/useCountdown';
import { useMainCurrencyPrice } from '@/hooks/useMainCurrencyPrice';
import { usePriceForCurrencyValues } from '@/hooks/usePriceForCurrencyValues';
import { useT } from '@/hooks/useT';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import type { InstantBuyRecord } from '@/records/cards';
import { hasSeasonBonus } from '@/utils/cards';
import { AskingPrice } from './AskingPrice';
import { CurrentCardValuation } from './CurrentCardValuation';

export const CardModalBodyInstantBuy = ({ instantBuyInfo }: { instantBuyInfo: InstantBuyRecord }) => {
  const { instantBuy, card, player, adjustedPowerAfterBuy } = instantBuyInfo;
  const cardPower = adjustedPowerAfterBuy ?? {};
  const t = useT();
  const price = useMainCurrencyPrice(usePriceForCurrencyValues(instantBuy));
  const end = useHasEnded(instantBuy.endDate) ? undefined : instantBuy.endDate;
  return (
    <>
      <ScreenSectionTitle label={t('market.instantBuy')} />
      <AskingPrice label={t('market.price')} end={end} price={displayPriceOrDashes(price)} />
      <CurrentCardValuation
        inSeason={hasSeasonBonus(cardPower)}
        playerId={player?.playerId ?? ''}
        scarcity={card?.scarcity}
      />
      <CardPowerDetails cardPower={cardPower} />
    </>
  );
};
