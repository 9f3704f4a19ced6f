import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { SUPPORTED_LOCALES_OPTIONS } from '@/constants/locales';
import { useWrite } from '@/hooks/useWrite';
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
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <SettingCard title={write('settings.language.title')} description={write('settings.language.desc')}>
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
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <SettingCard title={write('settings.theme.theme')} description={write('settings.theme.desc')}>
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
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <SettingCard title={write('settings.scarcity.title')} description={write('settings.scarcity.desc')}>
      <SegmentedButtonScarcitySelector
        onSurfaceContainer
        selectedItemsSelector={selectFavoriteScarcity}
        onPressItem={(scarcity) => void dispatch(updateFavoriteScarcity(scarcity))}
      />
    </SettingCard>
  );
};
