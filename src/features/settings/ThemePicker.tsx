import { useT } from '@/hooks/useT';
import { getThemes } from '@/i18n/themeOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { useAppDispatch } from '@/store/store';
import { chooseTheme } from '@/store/utils/operations';
import { selectTheme } from '@/store/utils/selectors';

export const ThemePicker = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('settings.theme.theme')}
      items={getThemes()}
      selectedItemSelector={selectTheme}
      onPressItem={(theme) => dispatch(chooseTheme(theme))}
    />
  );
};
