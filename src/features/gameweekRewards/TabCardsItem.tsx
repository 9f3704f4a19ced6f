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

/** The cards that a manager has won, and what they are worth together. */
export const TabCardsItem = ({ item: { winner, cards } }: { item: WinnerCardsRecord }) => {
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const total = getCurrencyValuation(currency, ...cards.map(({ valuation }) => valuation));
  return (
    <WinnerBlock
      rank={cards[0]?.lineup?.Rank}
      winner={winner}
      figures={<Label size="large">{formatPrice(total, currency)}</Label>}
    >
      {cards.map((won) => (
        <Fragment key={won.card.TokenId}>
          <Divider />
          <WonCard won={won} valuation={won.valuation} tier={won.tier} />
        </Fragment>
      ))}
    </WinnerBlock>
  );
};
