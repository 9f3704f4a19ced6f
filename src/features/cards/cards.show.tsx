import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TraderPicture } from '@/components/cards/TraderPicture';
import { UnknownPlayerSmall } from '@/components/cards/UnknownPlayerSmall';
import { LowercaseCardStatuses } from '@/constants/cards';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { AskingPrice } from '@/features/cards/sales/AskingPrice';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { CardMoveLine } from './card/CardMoveLine';
import { CardPowerDetails } from './card/CardPowerDetails';
import { CardSpecialAttribute } from './card/CardSpecialAttribute';
import { CardDetails } from './frame/CardDetails';
import { CardModalSkeleton } from './frame/CardModalSkeleton';
import { CardUsedTag } from './owned/CardUsedTag';
import { NoPriceSetTag } from './owned/NoPriceSetTag';
import { NotForSaleTag } from './owned/NotForSaleTag';
import { OnSaleTag } from './owned/OnSaleTag';
import { PriceTag } from './owned/PriceTag';

const card = { TokenId: 'card', Scarcity: UppercaseScarcities.SuperRare, SerialNumber: 100, Position: 'SG' };
const LONG_NAME = 'A manager whose name needs much more room than there is';
const MOVE_TYPES = Object.values(LowercaseCardStatuses).slice(0, 12);

const renderAtSheetWidth = (...elements: ReactNode[]) => (
  <View style={{ gap: 8, width: WIDTH_WITH_PADDING }}>{elements}</View>
);

export default {
  'price tags': (
    <>
      <OnSaleTag />
      <NoPriceSetTag />
      <NotForSaleTag />
      <CardUsedTag />
      <PriceTag icon="Sell" price="€1,234" />
      <PriceTag icon="VitalSigns" label="-10%" price="Ξ 0.0500" />
    </>
  ),
  'small tags': (
    <>
      <OnSaleTag small />
      <NoPriceSetTag small />
      <NotForSaleTag small />
      <CardUsedTag small />
    </>
  ),
  'placeholder pictures': (
    <>
      <TraderPicture />
      <TraderPicture Placeholder={UnknownPlayerSmall} />
    </>
  ),
  'card details': renderAtSheetWidth(
    <CardDetails
      key="basketball"
      inSeason
      card={card}
      player={{ PlayerId: 'p', Sport: Sports.VexaloBasketball }}
      power="1.075"
    />,
    <CardDetails
      key="common"
      inSeason={false}
      card={{ scarcity: UppercaseScarcities.Common, position: 'Forward', serialNumber: 12 }}
      power="0"
    />,
  ),
  'asking prices': renderAtSheetWidth(
    <AskingPrice key="bid" label="Next bid" end={Date.now() + 5 * 3_600_000} price="Ξ 0.0500" />,
    <AskingPrice key="seller" picture={<TraderPicture />} label={`By ${LONG_NAME}`} price="€12,345" />,
  ),
  power: renderAtSheetWidth(
    <CardPowerDetails key="power" cardPower={{ power: '1.075', season: '0.05', xp: '0', collection: '0.025' }} />,
  ),
  'special attributes': renderAtSheetWidth(
    <CardSpecialAttribute
      key="all"
      cardInfo={{
        card: { ...card, CardEdition: 'golden_boy' },
        collection_metadata: { firstSerialNumber: 1, shirtMatchingSerialNumber: 1, specialEdition: 1 },
      }}
    />,
  ),
  history: renderAtSheetWidth(
    MOVE_TYPES.map((type, index) => (
      <CardMoveLine
        key={type}
        fullCardMove={{
          move: { type, date: '2026-11-01T12:00:00Z', price: 0.05 * index, eur: 100, usd: 110, gbp: 90 },
          manager_receiving: { Nickname: LONG_NAME.slice(0, 8 * (index + 1)) },
        }}
        isFirst={index === 0}
        isLast={index === MOVE_TYPES.length - 1}
      />
    )),
  ),
  'loading skeleton': <CardModalSkeleton />,
};
