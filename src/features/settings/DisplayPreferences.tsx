import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { SUPPORTED_LOCALES_OPTIONS } from '@/constants/locales';
import { useTranslate } from '@/hooks/useTranslate';
import { getThemes } from '@/i18n/themeOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { useAppDispatch } from '@/store/store';
import { updateFavoriteScarcity } from '@/store/user/account';
import { updateLocale } from '@/store/user/locale';
import { selectFavoriteScarcity, selectLocale } from '@/store/user/selectors';
import { chooseTheme } from '@/store/utils/operations';
import { selectTheme } from '@/store/utils/selectors';
import { upperFirst } from '@/utils/upperFirst';
import { SettingCard } from './SettingCard';

export const LanguagePreference = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  return (
    <SettingCard
      title={upperFirst(translate('settings.language.title'))}
      description={upperFirst(translate('settings.language.desc'))}
    >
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
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  return (
    <SettingCard
      title={upperFirst(translate('settings.theme.theme'))}
      description={upperFirst(translate('settings.theme.desc'))}
    >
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
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  return (
    <SettingCard
      title={upperFirst(translate('settings.scarcity.title'))}
      description={upperFirst(translate('settings.scarcity.desc'))}
    >
      <SegmentedButtonScarcitySelector
        onSurfaceContainer
        selectedItemsSelector={selectFavoriteScarcity}
        onPressItem={(scarcity) => void dispatch(updateFavoriteScarcity(scarcity))}
      />
    </SettingCard>
  );
};
