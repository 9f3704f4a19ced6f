import { StyleSheet, View } from 'react-native';
import { Currencies } from '@/constants/currencies';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { SPACING } from '@/theme/sizes';
import { Ethereum } from './Ethereum';
import { FiatReward } from './FiatReward';
import { RewardTag, type RewardTagLook } from './RewardTag';

export const MAX_ETH_DECIMALS = 4;

export interface EthRewardProps extends RewardTagLook {
  /** In the manager's main currency, whichever it is. */
  reward?: number | string | null;
}

/** Money that a lineup wins. */
export const EthReward = ({ reward, onSurface }: EthRewardProps) => {
  const localizeNumber = useLocalizeNumber();
  const currency = useAppSelector(selectMainCurrency);
  const amount = Number(reward);
  if (currency !== Currencies.eth) return <FiatReward reward={amount} currency={currency} onSurface={onSurface} />;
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
