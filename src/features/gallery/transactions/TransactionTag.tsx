import { TransactionTypes } from '@/constants/market';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import type { ColorToken } from '@/theme/themeColors';

interface Look {
  label: TextKey;
  graphicColorRef: ColorToken;
  graphicBackgroundColorRef: ColorToken;
}
const ACQUISITION: Look = {
  label: 'gallery.transactions.purchase',
  graphicColorRef: 'qualityScaleExcellentOnDimQualityContainerFixed',
  graphicBackgroundColorRef: 'qualityScaleExcellentQualityContainerDimFixed',
};
const LOOKS: Partial<Record<TransactionTypes, Look>> = {
  [TransactionTypes.Purchase]: ACQUISITION,
  [TransactionTypes.Auction]: ACQUISITION,
  [TransactionTypes.Reward]: ACQUISITION,
  [TransactionTypes.Trade]: {
    label: 'gallery.transactions.trade',
    graphicColorRef: 'qualityScaleGoodOnDimQualityContainerFixed',
    graphicBackgroundColorRef: 'qualityScaleGoodQualityContainerDimFixed',
  },
  [TransactionTypes.Sale]: {
    label: 'gallery.transactions.sale',
    graphicColorRef: 'qualityScaleAverageGoodOnDimQualityContainerFixed',
    graphicBackgroundColorRef: 'qualityScaleAverageGoodQualityContainerDimFixed',
  },
};

/** What the transaction was for the manager. */
export const TransactionTag = ({ type }: { type: TransactionTypes }) => {
  const write = useWrite();
  const look = LOOKS[type];
  if (!look) return null;
  const { label, ...colors } = look;
  return <DefaultTag small label={write(label)} {...colors} />;
};
