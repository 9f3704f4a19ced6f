import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getThemes } from '@/i18n/themeOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { useAppDispatch } from '@/store/store';
import { chooseTheme } from '@/store/utils/operations';
import { selectTheme } from '@/store/utils/selectors';
import { upperFirst } from '@/utils/upperFirst';

export const ThemePicker = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('settings.theme.theme'))}
      items={getThemes()}
      selectedItemSelector={selectTheme}
      onPressItem={(theme) => dispatch(chooseTheme(theme))}
      onClose={() => goBack('ThemePickerModal')}
    />
  );
};
