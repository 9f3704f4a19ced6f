import { SUPPORTED_LOCALES_OPTIONS } from '@/constants/locales';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { useAppDispatch } from '@/store/store';
import { updateLocale } from '@/store/user/locale';
import { selectLocale } from '@/store/user/selectors';

export const LanguagePicker = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={write('settings.language.title')}
      items={SUPPORTED_LOCALES_OPTIONS}
      selectedItemSelector={selectLocale}
      onPressItem={(locale) => void dispatch(updateLocale(locale))}
    />
  );
};
