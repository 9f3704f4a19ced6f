import { EthPicture } from '@/features/gallery/transactions/EthPicture';
import { useFormatEthPrice } from '@/hooks/useFormatEthPrice';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import type { TransactionValuesRecord } from '@/records/cards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { upperFirst } from '@/utils/upperFirst';
import { DETAIL_PICTURE_HEIGHT, DetailTile } from './DetailTile';

interface ETHCardProps {
  /** Name of the party on this side of the transaction. */
  name?: string;
  /** Values of what this party gave in an offer. Only the amount of money is shown. */
  offersValues?: TransactionValuesRecord;
  /** Price in ETH. It isn't converted to the user's currency. */
  price?: number;
}

/** The money on one side of a transaction. */
export const ETHCard = ({ name = '', offersValues, price }: ETHCardProps) => {
  const formatPrice = useFormatPrice();
  const formatEthPrice = useFormatEthPrice();
  const currency = useAppSelector(selectMainCurrency);
  const amount = offersValues
    ? formatPrice(offersValues[`value_${currency}`]?.eth, currency)
    : price && formatEthPrice(price);
  return (
    <DetailTile picture={<EthPicture width={73} height={DETAIL_PICTURE_HEIGHT} />}>
      <Body colorRef="onSurfaceVariant" {...singleLineCropped}>
        {upperFirst(name)}
      </Body>
      {!!amount && <Title {...singleLine}>{displayPriceOrDashes(amount)}</Title>}
    </DetailTile>
  );
};
