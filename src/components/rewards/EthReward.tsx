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
import { RewardTag, type RewardTagLook } from './RewardTag';

export const MAX_ETH_DECIMALS = 4;

export interface EthRewardProps extends RewardTagLook {
  eth?: number | string | null;
  /** The same money; only some answers tell it. */
  fiat?: Partial<Record<FiatCurrencies, number>> | null;
}

/** Money that a lineup wins, in the main currency; it stays in ETH while nobody tells what that is worth. */
export const EthReward = ({ eth, fiat, onSurface }: EthRewardProps) => {
  const localizeNumber = useLocalizeNumber();
  const currency = useAppSelector(selectMainCurrency);
  const priceInfo = useAppSelector(selectPriceInfo);
  const amount = Number(eth ?? 0);
  if (currency !== Currencies.eth) {
    const told = fiat?.[currency];
    if (told || canConvert(currency, Currencies.eth, priceInfo)) {
      const worth = told || convertEthPrice(amount, currency, priceInfo);
      return <FiatReward reward={worth} currency={currency} onSurface={onSurface} />;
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
