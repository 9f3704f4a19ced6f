import { Fragment } from 'react';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type { WinnerCardsRecord } from '@/records/gameweekRewards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getCurrencyValuation } from './valuations';
import { WinnerBlock } from './WinnerBlock';
import { WonCard } from './WonCard';

/** The cards that a manager has won, with their total value. */
export const TabCardsItem = ({ item: { winner, cards } }: { item: WinnerCardsRecord }) => {
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const totalValue = getCurrencyValuation(currency, ...cards.map(({ valuation }) => valuation));
  return (
    <WinnerBlock
      rank={cards[0]?.lineup?.Rank}
      winner={winner}
      figures={<Label size="large">{formatPrice(totalValue, currency)}</Label>}
    >
      {cards.map((wonCard) => (
        <Fragment key={wonCard.card.TokenId}>
          <Divider />
          <WonCard wonCard={wonCard} valuation={wonCard.valuation} tier={wonCard.tier} />
        </Fragment>
      ))}
    </WinnerBlock>
  );
};
