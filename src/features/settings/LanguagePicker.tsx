import { SUPPORTED_LOCALES_OPTIONS } from '@/constants/locales';
import { useT } from '@/hooks/useT';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { useAppDispatch } from '@/store/store';
import { updateLocale } from '@/store/user/locale';
import { selectLocale } from '@/store/user/selectors';

export const LanguagePicker = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('settings.language.title')}
      items={SUPPORTED_LOCALES_OPTIONS}
      selectedItemSelector={selectLocale}
      onPressItem={(locale) => void dispatch(updateLocale(locale))}
    />
  );
};
