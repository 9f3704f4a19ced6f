import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { Currencies } from '@/constants/currencies';
import { useWrite } from '@/hooks/useWrite';
import { getCurrenciesOptionsWithNone, getCurrencyOptionsWithNoneOrEth } from '@/i18n/currencyOptions';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { updateMainCurrency, updateSecondaryCurrency } from '@/store/user/account';
import { selectMainCurrency, selectSecondaryCurrency } from '@/store/user/selectors';
import { SPACING } from '@/theme/sizes';
import { SettingCard } from './SettingCard';

const Choice = ({ name, children }: { name: 'main' | 'secondary'; children: ReactNode }) => {
  const write = useWrite();
  return (
    <View style={styles.choice}>
      <Label size="large" colorRef="onSurfaceVariant">
        {write(`settings.currency.${name}CurrencyTitle`)}
      </Label>
      <Body colorRef="onSurfaceVariant">{write(`settings.currency.${name}CurrencyDesc`)}</Body>
      {children}
    </View>
  );
};

const MainCurrencySelector = () => {
  const dispatch = useAppDispatch();
  return (
    <Choice name="main">
      <BottomSheetCurrencyFilter
        onSurfaceContainer
        currencySelectorFunction={selectMainCurrency}
        onSelectCurrency={(currency) => void dispatch(updateMainCurrency(currency))}
      />
    </Choice>
  );
};

const SecondaryCurrencySelector = () => {
  const dispatch = useAppDispatch();
  const isEthMain = useAppSelector(selectMainCurrency) === Currencies.eth;
  return (
    <Choice name="secondary">
      <BottomSheetCurrencyFilter<Currencies | null>
        onSurfaceContainer
        preselectedData={isEthMain ? getCurrenciesOptionsWithNone() : getCurrencyOptionsWithNoneOrEth()}
        currencySelectorFunction={selectSecondaryCurrency}
        onSelectCurrency={(currency) => void dispatch(updateSecondaryCurrency(currency))}
      />
    </Choice>
  );
};

export const CurrencySelector = () => {
  const write = useWrite();
  return (
    <SettingCard title={write('settings.currency.title')}>
      <MainCurrencySelector />
      <SecondaryCurrencySelector />
    </SettingCard>
  );
};

const styles = StyleSheet.create({ choice: { gap: SPACING.s, marginTop: SPACING.xs } });
