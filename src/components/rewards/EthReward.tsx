import { StyleSheet, View } from 'react-native';
import { Currencies, type FiatCurrencies } from '@/constants/currencies';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { SPACING } from '@/theme/sizes';
import { canConvert, convertEthPrice } from '@/utils/prices';
import { Ethereum } from './Ethereum';
import { FiatReward } from './FiatReward';
import { RewardTag, type RewardTagStyleProps } from './RewardTag';

export const MAX_ETH_DECIMALS = 4;

export interface EthRewardProps extends RewardTagStyleProps {
  eth?: number | string | null;
  /** The same amount in fiat currencies. Not all responses contain it. */
  fiat?: Partial<Record<FiatCurrencies, number>> | null;
}

/** A money reward in the user's main currency. Shown in ETH if it can't be converted. */
export const EthReward = ({ eth, fiat, onSurface }: EthRewardProps) => {
  const localizeNumber = useLocalizeNumber();
  const currency = useAppSelector(selectMainCurrency);
  const priceInfo = useAppSelector(selectPriceInfo);
  const amount = Number(eth ?? 0);
  if (currency !== Currencies.eth) {
    const fiatAmount = fiat?.[currency];
    if (fiatAmount || canConvert(currency, Currencies.eth, priceInfo)) {
      const convertedAmount = fiatAmount || convertEthPrice(amount, currency, priceInfo);
      return <FiatReward reward={convertedAmount} currency={currency} onSurface={onSurface} />;
    }
  }
  return amount ? (
    <RewardTag
      onSurface={onSurface}
      Icon={
        <View style={styles.icon}>
          <Ethereum length={15} />
        </View>
      }
      text={localizeNumber(amount, MAX_ETH_DECIMALS)}
      label={`${localizeNumber(amount, MAX_ETH_DECIMALS)} ETH`}
    />
  ) : null;
};

const styles = StyleSheet.create({ icon: { marginHorizontal: -SPACING.xxxs } });
