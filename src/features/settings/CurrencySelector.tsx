import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { Currencies } from '@/constants/currencies';
import { useT } from '@/hooks/useT';
import { getCurrenciesOptionsWithNone, getCurrencyOptionsWithNoneOrEth } from '@/i18n/currencyOptions';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { updateMainCurrency, updateSecondaryCurrency } from '@/store/user/account';
import { selectMainCurrency, selectSecondaryCurrency } from '@/store/user/selectors';
import { SPACING } from '@/theme/sizes';
import { SettingCard } from './SettingCard';

const CurrencySetting = ({ name, children }: { name: 'main' | 'secondary'; children: ReactNode }) => {
  const t = useT();
  return (
    <View style={styles.choice}>
      <Label size="large" colorRef="onSurfaceVariant">
        {t(`settings.currency.${name}CurrencyTitle`)}
      </Label>
      <Body colorRef="onSurfaceVariant">{t(`settings.currency.${name}CurrencyDesc`)}</Body>
      {children}
    </View>
  );
};

const MainCurrencySelector = () => {
  const dispatch = useAppDispatch();
  return (
    <CurrencySetting name="main">
      <BottomSheetCurrencyFilter
        onSurfaceContainer
        currencySelectorFunction={selectMainCurrency}
        onSelectCurrency={(currency) => void dispatch(updateMainCurrency(currency))}
      />
    </CurrencySetting>
  );
};

const SecondaryCurrencySelector = () => {
  const dispatch = useAppDispatch();
  const isMainCurrencyEth = useAppSelector(selectMainCurrency) === Currencies.eth;
  return (
    <CurrencySetting name="secondary">
      <BottomSheetCurrencyFilter<Currencies | null>
        onSurfaceContainer
        preselectedData={isMainCurrencyEth ? getCurrenciesOptionsWithNone() : getCurrencyOptionsWithNoneOrEth()}
        currencySelectorFunction={selectSecondaryCurrency}
        onSelectCurrency={(currency) => void dispatch(updateSecondaryCurrency(currency))}
      />
    </CurrencySetting>
  );
};

export const CurrencySelector = () => {
  const t = useT();
  return (
    <SettingCard title={t('settings.currency.title')}>
      <MainCurrencySelector />
      <SecondaryCurrencySelector />
    </SettingCard>
  );
};

const styles = StyleSheet.create({ choice: { gap: SPACING.s, marginTop: SPACING.xs } });
