import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { SUPPORTED_LOCALES_OPTIONS } from '@/constants/locales';
import { useT } from '@/hooks/useT';
import { getThemes } from '@/i18n/themeOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { useAppDispatch } from '@/store/store';
import { updateFavoriteScarcity } from '@/store/user/account';
import { updateLocale } from '@/store/user/locale';
import { selectFavoriteScarcity, selectLocale } from '@/store/user/selectors';
import { chooseTheme } from '@/store/utils/operations';
import { selectTheme } from '@/store/utils/selectors';
import { SettingCard } from './SettingCard';

export const LanguagePreference = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <SettingCard title={t('settings.language.title')} description={t('settings.language.desc')}>
      <SegmentedButton
        onSurfaceContainer
        data={SUPPORTED_LOCALES_OPTIONS}
        selector={selectLocale}
        onPressItem={(locale) => void dispatch(updateLocale(locale))}
      />
    </SettingCard>
  );
};

export const ThemePickerLink = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <SettingCard title={t('settings.theme.theme')} description={t('settings.theme.desc')}>
      <SegmentedButton
        onSurfaceContainer
        data={getThemes()}
        selector={selectTheme}
        onPressItem={(theme) => dispatch(chooseTheme(theme))}
      />
    </SettingCard>
  );
};

export const GlobalScarcitySelector = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <SettingCard title={t('settings.scarcity.title')} description={t('settings.scarcity.desc')}>
      <SegmentedButtonScarcitySelector
        onSurfaceContainer
        selectedItemsSelector={selectFavoriteScarcity}
        onPressItem={(scarcity) => void dispatch(updateFavoriteScarcity(scarcity))}
      />
    </SettingCard>
  );
};
