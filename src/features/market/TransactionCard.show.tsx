import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CardSeasonTypes } from '@/constants/cards';
import { NO_PRICE } from '@/constants/noValue';
import { AvailabilityStatuses, PlayingStatus } from '@/constants/playerStatuses';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { layout, MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { TransactionCard, type TransactionCardProps } from './TransactionCard';
import { TransactionCardsLoading } from './TransactionCardsLoading';

const pictureUrl = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 145"><rect width="90" height="145" rx="6" fill="#DAA658"/><circle cx="45" cy="60" r="26" fill="#C98A5E"/></svg>',
)}`;

const defaultProps: TransactionCardProps = {
  auctionId: '1',
  card: { TokenId: '0x1', Scarcity: UppercaseScarcities.Limited, PictureUrl: pictureUrl },
  player: {
    PlayerId: 'p1',
    DisplayName: 'Milo Dervane',
    Position: 'Midfielder',
    PlayingStatus: PlayingStatus.Starter,
    Sport: Sports.VexaloFootball,
  },
  playerAvailability: { status: AvailabilityStatuses.Available },
  endingDate: new Date(Date.now() + 100 * 3_600_000).toISOString(),
  price: '€1,235',
  floorPrice: '€1,310',
  recentAverage: '€1,402',
  valuationOrigin: '7d',
  split: CardSeasonTypes.InSeason,
  scarcity: UppercaseScarcities.Limited,
  power: '1.05',
  averages: { average5: 62, average20: 51, gamesPlayedLast5: 5, gamesPlayedLast20: 11 },
  avg5: 32,
  minutesPlayed: 28,
};
const { player } = defaultProps;

/** Renders its children at full screen width, as in the market's lists. */
const FullWidthContainer = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -MAIN_CONTAINER_PADDING, width: layout.width }}>{children}</View>
);
const Card = (props: Partial<TransactionCardProps>) => (
  <FullWidthContainer>
    <TransactionCard {...defaultProps} {...props} />
  </FullWidthContainer>
);

export default {
  football: (
    <>
      <Card />
      <Card
        auctionId=""
        player={{ ...player, DisplayName: 'Maximiliano Featherstonehaugh-Vanterpool' }}
        endingDate=""
        price="-"
        floorPrice="-"
        recentAverage={NO_PRICE}
        valuationOrigin={undefined}
        split={undefined}
        power="0"
        averages={{}}
      />
    </>
  ),
  'basketball and baseball': (
    <>
      <Card player={{ ...player, Position: 'PG', Sport: Sports.VexaloBasketball }} />
      <Card player={{ ...player, Position: 'SP', Sport: Sports.VexaloBaseball }} />
    </>
  ),
  loading: (
    <FullWidthContainer>
      <TransactionCardsLoading />
    </FullWidthContainer>
  ),
};
